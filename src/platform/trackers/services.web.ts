import type { Tracker } from './types'

/** Browsers load none of the outside services. */
const noTracker: Tracker = {
  start: () => undefined,
  setUserId: () => undefined,
  setUserProperty: () => undefined,
  trackScreen: () => undefined,
  trackEvent: () => undefined,
}

export const productAnalytics = noTracker
export const appAnalytics = { ...noTracker, getInstanceId: async () => '' }
export const facebookEvents = { ...noTracker, setTrackingConsent: (_isGranted: boolean) => undefined }
