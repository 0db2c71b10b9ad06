import { getDeviceId } from '@/platform/device/device-id'
import { storage } from '@/platform/storage/storage'
import { getAttributionId } from '@/platform/trackers/attribution'
import { appAnalytics } from '@/platform/trackers/services'
import { getAdvertisingId } from '@/platform/trackers/tracking-consent'
import { getIDFO } from './install-id'

const ADID_KEY = '@RNOV/ADID'
const ADID_WAIT = 8000

/** Keeps the first answer that is not empty. A failure counts as an empty one. */
function keepAnswer(ask: () => Promise<string>) {
  let kept = ''
  return async () => (kept ||= await ask().catch(() => ''))
}

export const getIDFA = keepAnswer(async () => getAdvertisingId())
export const getIDFV = keepAnswer(getDeviceId)
export const getFirebaseId = () => appAnalytics.getInstanceId()

/** At the first start the attribution service may take long to name the device; later the last known id will do. */
export const getAdjustId = keepAnswer(async () => {
  const id = (await getAttributionId(ADID_WAIT)) || (await storage.getItem(ADID_KEY))
  if (id) storage.setItem(ADID_KEY, id).catch(() => undefined)
  return id ?? ''
})

/** What the collector and the experiments service are told about the device. */
export async function getDeviceIds() {
  const [idfo, idfa, idfv, adjust_uid] = await Promise.all([getIDFO(), getIDFA(), getIDFV(), getAdjustId()])
  return { idfo, idfa, idfv, adjust_uid }
}
