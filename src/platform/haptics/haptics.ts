import {
  AndroidHaptics,
  impactAsync,
  ImpactFeedbackStyle,
  notificationAsync,
  NotificationFeedbackType,
  performAndroidHapticsAsync,
  selectionAsync,
} from 'expo-haptics'
import { Platform, Vibration } from 'react-native'
import type { HapticOptions, HapticType } from './types'

type Tick = { play: () => Promise<void>; android: AndroidHaptics }

/** "Confirm" and "Reject" exist since Android 11. */
const isOldAndroid = Platform.OS === 'android' && Platform.Version < 30
const CONFIRM = isOldAndroid ? AndroidHaptics.Long_Press : AndroidHaptics.Confirm
const REJECT = isOldAndroid ? AndroidHaptics.Long_Press : AndroidHaptics.Reject

const TICKS: Record<HapticType, Tick> = {
  selection: { play: selectionAsync, android: AndroidHaptics.Clock_Tick },
  impactLight: { play: () => impactAsync(ImpactFeedbackStyle.Light), android: AndroidHaptics.Keyboard_Tap },
  impactMedium: { play: () => impactAsync(ImpactFeedbackStyle.Medium), android: AndroidHaptics.Context_Click },
  impactHeavy: { play: () => impactAsync(ImpactFeedbackStyle.Heavy), android: AndroidHaptics.Long_Press },
  notificationSuccess: {
    play: () => notificationAsync(NotificationFeedbackType.Success),
    android: CONFIRM,
  },
  notificationWarning: {
    play: () => notificationAsync(NotificationFeedbackType.Warning),
    android: REJECT,
  },
  notificationError: { play: () => notificationAsync(NotificationFeedbackType.Error), android: REJECT },
}

/**
 * Haptic feedback. It follows the system's setting for touch feedback; on Android `obeysSystem: false` ignores the
 * setting.
 */
export function tick(type: HapticType, { obeysSystem = true }: HapticOptions = {}): void {
  const { play, android } = TICKS[type]
  const pulse = Platform.OS === 'android' && obeysSystem ? performAndroidHapticsAsync(android) : play()
  pulse.catch(() => undefined) // a device without a vibration motor
}

/** A plain vibration. iPhones always take 400 ms for it. */
export function vibrateFor(milliseconds: number): void {
  Vibration.vibrate(milliseconds)
}
