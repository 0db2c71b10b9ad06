import { getAndroidId, getIosIdForVendorAsync } from 'expo-application'
import * as SecureStore from 'expo-secure-store'
import { Platform } from 'react-native'
import { randomHex } from './random'

const KEY = 'device-id'

/** After a new installation the phone has the same id as before, and so may still have an account. */
export const ID_OUTLIVES_DATA = true

/** An id that stays when the app is deleted and installed again. It signs a guest in, so nobody may guess it. */
export async function getDeviceId(): Promise<string> {
  return (Platform.OS === 'android' && getAndroidId()) || getKeptId()
}

/** iOS changes its own id when the app is deleted, but keeps what lies in the keychain. */
async function getKeptId(): Promise<string> {
  const kept = await SecureStore.getItemAsync(KEY)
  if (kept) return kept
  const id = (Platform.OS === 'ios' && (await getIosIdForVendorAsync())) || randomHex(16)
  await SecureStore.setItemAsync(KEY, id, { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY })
  return id
}
