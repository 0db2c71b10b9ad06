import { Platform } from 'react-native'

/**
 * Whose rules the app follows. In a browser `?os=ios` or `?os=android` in the address picks a phone's rules,
 * so that they can be tried there; `IS_WEB` stays true then, because the abilities are still the browser's.
 */
function readOs(): string {
  if (Platform.OS !== 'web' || typeof location === 'undefined') return Platform.OS
  return new URLSearchParams(location.search).get('os') ?? 'web'
}

const os = readOs()

export const IS_IOS = os === 'ios'
export const IS_ANDROID = os === 'android'
export const IS_WEB = Platform.OS === 'web'

/** Animations on transforms and opacity run beside the scripts on phones; a browser has no such driver. */
export const NATIVE_DRIVER = !IS_WEB
