import { appAnalytics, facebookEvents, productAnalytics } from '@/platform/trackers/services'
import { tallyoClient } from '../collector/client'
import type { EventOptions, EventParams, TrackerModule } from '../hub'
import { splitToken, toFirebaseName, toFirebaseParams, toFirebaseValue } from './firebase-form'

/** Every service gets category and event as one name, unless the event is to skip it. */
const listen =
  (tracker: string, hear: (name: string, params: EventParams) => void) =>
  (category: string, event: string, params: EventParams, options?: EventOptions) => {
    if (!options?.skip?.includes(tracker)) hear(`${category}_${event}`, params)
  }

export const tallyo: TrackerModule = {
  setUserId: id => tallyoClient.setUserProperty('user_id', id),
  setUserProperty: tallyoClient.setUserProperty,
  trackScreenView: screenName => tallyoClient.trackEvent('navigation', { screenName }),
  trackEvent: listen('tallyo', tallyoClient.trackEvent),
  pushFCMToken: tallyoClient.pushFCMToken,
}

export const facebook: TrackerModule = {
  trackScreenView: facebookEvents.trackScreen,
  trackEvent: listen('facebook', facebookEvents.trackEvent),
  setATTStatus: facebookEvents.setTrackingConsent,
}

export const firebase: TrackerModule = {
  setUserId: appAnalytics.setUserId,
  setUserProperty: (name, value) => appAnalytics.setUserProperty(name, toFirebaseValue(value)),
  trackScreenView: appAnalytics.trackScreen,
  trackEvent: listen('firebase', (name, params) =>
    appAnalytics.trackEvent(toFirebaseName(name), toFirebaseParams(params)),
  ),
  pushFCMToken: token => appAnalytics.trackEvent('fcm_token_updated', splitToken(token)),
}

export const amplitude: TrackerModule = {
  setUserId: productAnalytics.setUserId,
  setUserProperty: productAnalytics.setUserProperty,
  trackEvent: listen('amplitude', productAnalytics.trackEvent),
}
