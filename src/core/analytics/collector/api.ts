import { BUILD_SETTINGS } from '@/core/settings/build-settings'
import { OWN_ORIGIN } from '@/platform/network/origin'
import { requestService } from '../service-request'

const ADDRESS = BUILD_SETTINGS.collectorUrl || OWN_ORIGIN
/** Nobody waits for the collector, so a slow network may take its time. */
const TIMEOUT = 30_000

/** Without a token, or an address to send to, the collector hears nothing and nothing is kept for it. */
export const hasCollector = Boolean(BUILD_SETTINGS.eventsToken && ADDRESS)

export const tallyoApi = {
  request: (path: string, body: object) =>
    requestService({
      url: `${ADDRESS}${path}`,
      token: BUILD_SETTINGS.eventsToken,
      body,
      errorMessage: 'Tallyo API Error',
      timeout: TIMEOUT,
      read: () => undefined,
    }),
}
