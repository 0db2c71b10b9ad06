import { getAndroidId, getIosIdForVendorAsync } from 'expo-application'
import { Platform } from 'react-native'
import { storage } from '../storage/storage'
import { randomHex } from './random'

const KEY = '@device/id'

/** After a new installation the phone has the same id as before, and so may still have an account. */
export const ID_OUTLIVES_DATA = true

/** An id that stays as long as the app is installed. It signs a guest in, so nobody may guess it. */
export async function getDeviceId(): Promise<string> {
  const systemId = Platform.OS === 'ios' ? await getIosIdForVendorAsync() : getAndroidId()
  return systemId || getOwnId()
}

/** iOS gives no id until the phone has been unlocked once after a restart. */
async function getOwnId(): Promise<string> {
  const kept = await storage.getItem(KEY)
  if (kept) return kept
  const id = randomHex(16)
  await storage.setItem(KEY, id)
  return id
}
