import { isLinked, quietly } from './linked'
import type { Tracker } from './types'

type Service = typeof import('react-native-fbsdk-next')

let service: Service | null = null
const withService = (work: (service: Service) => unknown) => service && quietly(() => work(service!))

export const facebookEvents: Tracker & { setTrackingConsent: (isGranted: boolean) => void } = {
  /** Its app id lies in the build, so being linked is all it takes. */
  start() {
    if (!isLinked('FBSettings')) return
    service = require('react-native-fbsdk-next') as Service
    withService(({ Settings }) => Settings.initializeSDK())
  },
  // Who the person is, is none of this service's business.
  setUserId: () => undefined,
  setUserProperty: () => undefined,
  trackScreen: name =>
    void withService(({ AppEventsLogger }) => AppEventsLogger.logEvent('navigate', { screenName: name })),
  trackEvent: (name, params) =>
    void withService(({ AppEventsLogger }) => AppEventsLogger.logEvent(name, toTexts(params))),
  setTrackingConsent: isGranted => void withService(({ Settings }) => Settings.setAdvertiserTrackingEnabled(isGranted)),
}

/** The service takes numbers and texts, and drops the whole event for anything else. */
function toTexts(params: Record<string, unknown> = {}): Record<string, string | number> {
  const entries = Object.entries(params).map(([name, value]) => [
    name,
    typeof value === 'number' ? value : String(value),
  ])
  return Object.fromEntries(entries)
}
