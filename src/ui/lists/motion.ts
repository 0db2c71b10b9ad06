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
  let timer: ReturnType<typeof setTimeout> | undefined

  const rest = () => {
    clearTimeout(timer)
    if (!isMoving || isHeld) return
    const wasByHand = isByHand
    isMoving = false
    isByHand = true
    isStartTold = false
    onRest(wasByHand)
  }
  const waitForQuiet = () => {
    clearTimeout(timer)
    if (!isHeld) timer = setTimeout(rest, QUIET_MS)
  }

  return {
    hold() {
      isHeld = true
      isByHand = true
      clearTimeout(timer)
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
    stop: () => clearTimeout(timer),
  }
}
