import { getAPISecretKey } from '@/core/backend/fetch-api'
import { getDeviceId } from '@/platform/device/device-id'
import { md5 } from '@/platform/device/md5'

type DeviceSignature = { idfv: string; timestamp: number; auth_string: string }

let deviceId: string | undefined

/**
 * The signed fields by which the server identifies the device. They give access to its guest account, so each request
 * gets a fresh signature.
 */
export async function signDevice(): Promise<DeviceSignature> {
  const idfv = (deviceId ??= await getDeviceId())
  const timestamp = Date.now()
  const auth_string = md5(md5(idfv) + md5(String(timestamp)) + md5(getAPISecretKey()))
  return { idfv, timestamp, auth_string }
}
