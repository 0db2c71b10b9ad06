import { tick } from '@/platform/haptics/haptics'
import type { HapticType } from '@/platform/haptics/types'

export type { HapticType }

export const HAPTICS = {
  SELECTION: 'selection',
  IMPACT_LIGHT: 'impactLight',
  IMPACT_MEDIUM: 'impactMedium',
  IMPACT_HEAVY: 'impactHeavy',
  NOTIFICATION_SUCCESS: 'notificationSuccess',
  NOTIFICATION_WARNING: 'notificationWarning',
  NOTIFICATION_ERROR: 'notificationError',
} as const satisfies Record<string, HapticType>

/** Ignores the app's setting for vibration. In components use `useHaptic`, which respects it. */
export const vibrate = (type: HapticType = HAPTICS.SELECTION, options?: Parameters<typeof tick>[1]) =>
  tick(type, options)
