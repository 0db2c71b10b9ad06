/** So long nothing moves before a list counts as resting when the device does not say so itself. */
const QUIET_MS = 150

export type Motion = ReturnType<typeof createMotion>

/**
 * Tells once for each movement that it has ended, and whether a person caused it.
 * Devices report the end in different ways, some not at all and some twice.
 */
export function createMotion(onRest: (isByHand: boolean) => void) {
  let isHeld = false
  let isMoving = false
  let isByHand = true
  let timer: ReturnType<typeof setTimeout> | undefined

  const rest = () => {
    clearTimeout(timer)
    if (!isMoving || isHeld) return
    const wasByHand = isByHand
    isMoving = false
    isByHand = true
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
