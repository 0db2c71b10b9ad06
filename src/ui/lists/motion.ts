import { createDebounce } from '@/ui/hooks/debounce'

/** Milliseconds without movement after which a list counts as resting, if the device does not report the end itself. */
const QUIET_MS = 150

export type Motion = ReturnType<typeof createMotion>

/**
 * Calls `onRest` once at the end of each movement of a list, and `onStartByHand` at the start of one by a person.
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
  const quiet = createDebounce(rest)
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
      // Not in `hold`: if a finger only touches the list, there is no movement that could end.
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
