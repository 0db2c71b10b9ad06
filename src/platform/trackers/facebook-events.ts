import { isLinked, ignoreErrors } from './linked'
import type { Tracker } from './types'

type Service = typeof import('react-native-fbsdk-next')

let service: Service | null = null
const withService = (work: (service: Service) => unknown) => service && ignoreErrors(() => work(service!))

export const facebookEvents: Tracker & { setTrackingConsent: (isGranted: boolean) => void } = {
  /** Needs no key, because the app id is part of the build. */
  start() {
    if (!isLinked('FBSettings')) return
    service = require('react-native-fbsdk-next') as Service
    withService(({ Settings }) => Settings.initializeSDK())
  },
  // For privacy this service learns nothing about the person.
  setUserId: () => undefined,
  setUserProperty: () => undefined,
  trackScreen: name =>
    void withService(({ AppEventsLogger }) => AppEventsLogger.logEvent('navigate', { screenName: name })),
  trackEvent: (name, params) =>
    void withService(({ AppEventsLogger }) => AppEventsLogger.logEvent(name, toTexts(params))),
  setTrackingConsent: isGranted => void withService(({ Settings }) => Settings.setAdvertiserTrackingEnabled(isGranted)),
}

/** The service accepts only numbers and texts, and drops an event with any other value. */
function toTexts(params: Record<string, unknown> = {}): Record<string, string | number> {
  const entries = Object.entries(params).map(([name, value]) => [
    name,
    typeof value === 'number' ? value : String(value),
  ])
  return Object.fromEntries(entries)
}
