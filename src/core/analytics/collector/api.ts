import { BUILD_SETTINGS } from '@/core/settings/build-settings'
import { findService } from '@/core/settings/find-service'
import { requestService } from '../service-request'

const SERVICE = findService(BUILD_SETTINGS.collectorUrl, BUILD_SETTINGS.eventsToken)
/** Long, because nothing in the app waits for the collector. */
const TIMEOUT = 30_000

/** Without a token or an address nothing is sent to the collector, and nothing is queued. */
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
