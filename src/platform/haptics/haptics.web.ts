import type { HapticOptions, HapticType } from './types'

/** Milliseconds on, off, on … */
const PULSES: Record<HapticType, number[]> = {
  selection: [50],
  impactLight: [40],
  impactMedium: [50],
  impactHeavy: [60],
  notificationSuccess: [40, 100, 40],
  notificationWarning: [50, 100, 50],
  notificationError: [60, 100, 60, 100, 60],
}

/** Haptic feedback. Pages cannot read the system's setting for it. */
export const tick = (type: HapticType, _options?: HapticOptions) => vibrate(PULSES[type])

/** A plain vibration. */
export const vibrateFor = (milliseconds: number) => vibrate([milliseconds])

function vibrate(pulses: number[]): void {
  // Before the first tap on a page Chrome refuses, and complains in the console.
  if (navigator.userActivation?.hasBeenActive === false) return
  if (typeof navigator.vibrate === 'function') navigator.vibrate(pulses)
  else pulses.filter((_, i) => i % 2 === 0).forEach((_, i) => setTimeout(turnSwitch, 120 * i))
}

/** Safari has no `navigator.vibrate`, but iPhones give haptic feedback when a switch is turned, even a hidden one. */
function turnSwitch(): void {
  if (!matchMedia('(pointer: coarse)').matches) return
  const label = document.createElement('label')
  label.ariaHidden = 'true'
  label.style.display = 'none'
  label.innerHTML = '<input type="checkbox" switch>'
  document.head.append(label)
  label.click()
  label.remove()
}
