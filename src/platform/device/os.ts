import { Platform } from 'react-native'

/**
 * The platform whose behaviour the app shows. In browsers `?os=ios` or `?os=android` in the address selects that of a
 * phone, so that it can be tried there.
 */
function readOs(): 'ios' | 'android' | 'web' {
  const name = Platform.OS === 'web' ? new URLSearchParams(globalThis.location?.search).get('os') : Platform.OS
  return name === 'ios' || name === 'android' ? name : 'web'
}

export const OS_NAME = readOs()
export const IS_IOS = OS_NAME === 'ios'
export const IS_ANDROID = OS_NAME === 'android'

/** True in browsers, also with `?os=…`: use it for what the device can do. */
export const IS_WEB = Platform.OS === 'web'

/** For `useNativeDriver` in animations of transform and opacity. Browsers have no native driver. */
export const NATIVE_DRIVER = !IS_WEB
