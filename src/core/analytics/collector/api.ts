import { BUILD_SETTINGS } from '@/core/settings/build-settings'
import { findService } from '@/core/settings/find-service'
import { requestService } from '../service-request'

const SERVICE = findService(BUILD_SETTINGS.collectorUrl, BUILD_SETTINGS.eventsToken)
/** Nobody waits for the collector, so a slow network may take its time. */
const TIMEOUT = 30_000

/** Without a token, or an address to send to, the collector hears nothing and nothing is kept for it. */
export const hasCollector = SERVICE !== null

export const tallyoApi = {
  request: (path: string, body: object) =>
    requestService({
      service: SERVICE,
      path,
      body,
      errorMessage: 'Tallyo API Error',
      timeout: TIMEOUT,
      read: () => undefined,
    }),
}
