import { Platform } from 'react-native'

/**
 * Whose rules the app follows. In a browser `?os=ios` or `?os=android` in the address picks a phone's rules,
 * so that they can be tried there.
 */
function readOs(): 'ios' | 'android' | 'web' {
  const name = Platform.OS === 'web' ? new URLSearchParams(globalThis.location?.search).get('os') : Platform.OS
  return name === 'ios' || name === 'android' ? name : 'web'
}

export const OS_NAME = readOs()
export const IS_IOS = OS_NAME === 'ios'
export const IS_ANDROID = OS_NAME === 'android'

/** Stays true while a phone's rules are tried: the abilities are still the browser's. */
export const IS_WEB = Platform.OS === 'web'

/** Animations on transforms and opacity run beside the scripts on phones; a browser has no such driver. */
export const NATIVE_DRIVER = !IS_WEB
