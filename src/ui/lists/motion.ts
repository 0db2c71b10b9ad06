import { createPause } from './pause'

/** So long nothing moves before a list counts as resting when the device does not say so itself. */
const QUIET_MS = 150

export type Motion = ReturnType<typeof createMotion>

/**
 * Tells once for each movement that it has ended, and whether a person caused it; before that, that a person began it.
 * Devices report both in different ways, some not at all and some twice.
 */
export function createMotion(onRest: (isByHand: boolean) => void, onStartByHand?: () => void) {
  let isHeld = false
  let isMoving = false
  let isByHand = true
  let isStartTold = false

  const rest = () => {
    quiet.stop()
    if (!isMoving || isHeld) return
    const wasByHand = isByHand
    isMoving = false
    isByHand = true
    isStartTold = false
    onRest(wasByHand)
  }
  const quiet = createPause(rest)
  const waitForQuiet = () => {
    if (!isHeld) quiet.wait(QUIET_MS)
  }

  return {
    hold() {
      isHeld = true
      isByHand = true
      quiet.stop()
    },
    release() {
      isHeld = false
      waitForQuiet()
    },
    moved() {
      isMoving = true
      // A finger that only touches the list moves nothing, and would never be told to rest.
      if (isByHand && !isStartTold) {
        isStartTold = true
        onStartByHand?.()
      }
      waitForQuiet()
    },
    rest,
    startByCode() {
      isByHand = false
    },
    startByHand() {
      isByHand = true
    },
    stop: quiet.stop,
  }
}
