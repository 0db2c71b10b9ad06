/**
 * The kinds of haptic feedback, by which each platform looks up its own.
 */
export type HapticType =
  | 'selection'
  | 'impactLight'
  | 'impactMedium'
  | 'impactHeavy'
  | 'notificationSuccess'
  | 'notificationWarning'
  | 'notificationError'

/**
 * Left out, `obeysSystem` counts as true.
 */
export type HapticOptions = { obeysSystem?: boolean }
