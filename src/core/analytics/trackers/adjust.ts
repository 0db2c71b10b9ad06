import { BUILD_SETTINGS } from '@/core/settings/build-settings'
import { parseJson } from '@/core/store/shapes'
import { watchAppState } from '@/platform/app-life/app-state'
import { IS_ANDROID, IS_IOS } from '@/platform/device/os'
import { askForNotifications } from '@/platform/notifications/permissions'
import { storage } from '@/platform/storage/storage'
import { getRawAttribution, startAttribution, trackAttributionEvent } from '@/platform/trackers/attribution'
import type { RawAttribution } from '@/platform/trackers/types'
import { tallyoClient } from '../collector/client'
import { createDeferred } from '../deferred'
import type { EventParams, TrackerModule } from '../hub'
import { sessionInfo } from '../session-info'
import { STATUSES, toAttribution, type Attribution } from './attribution'
import { parseBigNumberJson } from './big-number-json'

const KEY = 'PA_ADJUST_ATTRIBUTION'
const ACTIVITY = 'app_activity'
const ACTIVITY_PERIOD = 60_000

const firstAttribution = createDeferred<RawAttribution>()
const lateLink = createDeferred<string>()
let eventTokens: Record<string, string | undefined> = {}
let lastConversionValue: number | null = null

/**
 * The attribution service: tells which advertisement led to the installation, and gets the few events that have a
 * token.
 */
export const Adjust = {
  /** `onLateLink` is called with the link that led to the app store, or with an empty text if there is none. */
  init({ onLateLink }: { onLateLink: (link: string) => void }) {
    eventTokens = (parseJson(BUILD_SETTINGS.adjustEvents) ?? {}) as typeof eventTokens
    if (IS_IOS && BUILD_SETTINGS.adjustKey) reportActivity()
    startAttribution({
      key: BUILD_SETTINGS.adjustKey,
      onAttribution: receiveAttribution,
      onLateLink(link) {
        lateLink.resolve(link)
        onLateLink(link)
      },
      onConversionValue(value) {
        if (value !== lastConversionValue) tallyoClient.trackEvent('adjust_skan_upd_conv_val', { value })
        lastConversionValue = value
      },
    })
  },

  /**
   * Never rejects: after `wait` milliseconds it resolves to the stored attribution, or to one with the status
   * `TIMEOUT`.
   */
  async getAttribution(wait = 8000): Promise<Attribution> {
    const found = createDeferred<Attribution>()
    const accept = (raw: RawAttribution | null) => raw?.trackerName && found.resolve(toAttribution(raw))
    void firstAttribution.promise.then(accept)
    getRawAttribution(wait).then(
      raw => raw && !isHeldBack(raw) && accept(raw),
      () => undefined,
    )
    const timer = setTimeout(() => void readStored().then(found.resolve), wait)
    const attribution = await found.promise
    clearTimeout(timer)
    store(attribution)
    return attribution
  },

  /** The link that led to the app store, or null if none has arrived in time. */
  getDeferredDeeplink: (wait = 3000) =>
    Promise.race([
      lateLink.promise.then(link => link || null),
      new Promise<null>(resolve => setTimeout(resolve, wait, null)),
    ]),
}

export const adjust: TrackerModule = {
  trackScreenView: screenName => sendEvent('navigate', { screenName }),
  trackEvent: (category, event, params) => sendEvent(`${category}_${event}`, params),
}

function sendEvent(name: string, params?: EventParams) {
  const token = eventTokens[name]
  if (token) trackAttributionEvent(token, params)
}

/**
 * iOS rates an advertisement by what people do after the installation: whether they allow notifications and use the
 * app.
 */
function reportActivity() {
  askForNotifications({ isQuiet: true }).catch(() => undefined)
  if (!eventTokens[ACTIVITY]) return
  watchAppState(() => sendEvent(ACTIVITY))
  setInterval(sendEvent, ACTIVITY_PERIOD, ACTIVITY)
}

function receiveAttribution(raw: RawAttribution) {
  const attribution = toAttribution(raw)
  if (isHeldBack(raw)) store(attribution)
  else firstAttribution.resolve(raw)
  tallyoClient.trackEvent('adjust_attribution', attribution)
}

/** At the first start on Android the service reports "Organic" first and the actual source soon after. */
const isHeldBack = ({ trackerName }: RawAttribution) =>
  Boolean(BUILD_SETTINGS.adjustKey) && IS_ANDROID && sessionInfo.number === 0 && trackerName === 'Organic'

const store = (attribution: Attribution) =>
  void storage.setItem(KEY, JSON.stringify(attribution)).catch(() => undefined)

async function readStored(): Promise<Attribution> {
  try {
    const stored = parseBigNumberJson((await storage.getItem(KEY)) ?? '{}') as Attribution
    if (stored.status) return stored
  } catch {
    // A damaged record counts as none.
  }
  return { status: STATUSES.TIMEOUT }
}
