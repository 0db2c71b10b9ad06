import { getDeviceId } from '@/platform/device/device-id'
import { sha256 } from '@/platform/device/sha256'
import { storage } from '@/platform/storage/storage'
import { getAttributionId } from '@/platform/trackers/attribution'
import { appAnalytics } from '@/platform/trackers/services'
import { getAdvertisingId } from '@/platform/trackers/tracking-consent'
import { getIDFO } from './install-id'

const ADID_KEY = '@RNOV/ADID'
const ADID_WAIT = 8000

/** Caches the first result that is not empty. A failure counts as an empty one. */
function cacheResult(read: () => Promise<string>) {
  let cached = ''
  return async () => (cached ||= await read().catch(() => ''))
}

export const getIDFA = cacheResult(async () => getAdvertisingId())

/**
 * The device's id opens the account of a guest, so other services than our back end get a one-way hash of it, in the
 * same form.
 */
export const getIDFV = cacheResult(async () => {
  const id = await getDeviceId()
  const hash = await sha256(id)
  return id.replace(/[\da-f]/gi, (_, place: number) => hash[place])
})

export const getFirebaseId = () => appAnalytics.getInstanceId()

/**
 * At the first start the attribution service may take long to assign an id. Later the stored one is used if it does.
 */
const getAdjustId = cacheResult(async () => {
  const id = (await getAttributionId(ADID_WAIT)) || (await storage.getItem(ADID_KEY))
  if (id) storage.setItem(ADID_KEY, id).catch(() => undefined)
  return id ?? ''
})

/** The ids under which the collector and the experiments service know the device. */
export async function getDeviceIds() {
  const [idfo, idfa, idfv, adjust_uid] = await Promise.all([getIDFO(), getIDFA(), getIDFV(), getAdjustId()])
  return { idfo, idfa, idfv, adjust_uid }
}
