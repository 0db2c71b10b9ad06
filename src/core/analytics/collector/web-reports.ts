import { storage } from '@/platform/storage/storage'
import { getDeviceIds } from '../device/ids'
import { readRecord } from '../device/stored-record'
import { hasCollector, tallyoApi } from './api'

const ATTRIBUTION = '@TALLYO/WEB_ATTRIBUTION'
const MEASUREMENTS = '@TALLYO/WEB_MEASUREMENTS'
const POST_DELAY = 500

type Fields = Record<string, unknown>

/** Reports the campaign that led to the web page: the first one always, a later one when it names its source. */
export async function trackWebAttribution(attribution: Fields) {
  if (!hasCollector) return
  const text = JSON.stringify({ ...attribution, http_referer: undefined })
  const [ids, stored] = await Promise.all([getDeviceIds(), storage.getItem(ATTRIBUTION).catch(() => null)])
  if (stored !== null && (stored === text || !attribution.utm_source)) return
  await storage.setItem(ATTRIBUTION, text).catch(() => undefined)
  await post('/collector/web-installs', { ...attribution, ...ids, is_reattribution: stored !== null })
}

let measurements: Promise<Fields> | null = null
let timer: ReturnType<typeof setTimeout> | undefined

/** Adds to what is known of the visit, and reports it when that has changed. */
export async function trackWebMeasurements(added: Fields) {
  if (!hasCollector) return
  const before = measurements ?? readRecord<unknown>(MEASUREMENTS)
  measurements = before.then(known => ({ ...known, ...added }))
  const [old, params] = await Promise.all([before, measurements])
  if (JSON.stringify(old) === JSON.stringify(params)) return
  storage.setItem(MEASUREMENTS, JSON.stringify(params)).catch(() => undefined)
  clearTimeout(timer)
  timer = setTimeout(async () => {
    await post('/collector/web-measurements', { ...(await getDeviceIds()), timestamp_ms: Date.now(), params })
  }, POST_DELAY)
}

/** A lost report is not sent again: the next one says as much. */
const post = (path: string, body: object) => tallyoApi.request(path, body).catch(() => undefined)
