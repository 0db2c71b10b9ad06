import { recordCall } from './recent-calls'
import type { Tracker } from './types'

/** A browser loads no outside service. What they would have heard is kept for the developer screen. */
function createRecorder(service: string): Tracker {
  return {
    start: () => undefined,
    setUserId: id => recordCall(service, 'setUserId', id),
    setUserProperty: (name, value) => recordCall(service, 'setUserProperty', name, value),
    trackScreen: name => recordCall(service, 'trackScreen', name),
    trackEvent: (name, params) => recordCall(service, 'trackEvent', name, params),
  }
}

export const productAnalytics = createRecorder('productAnalytics')
export const appAnalytics = { ...createRecorder('appAnalytics'), getInstanceId: async () => '' }
export const facebookEvents = {
  ...createRecorder('facebookEvents'),
  setTrackingConsent: (isGranted: boolean) => recordCall('facebookEvents', 'setTrackingConsent', isGranted),
}
