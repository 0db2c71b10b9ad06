/*
 * Adapts the tracking services to the operations that `tellTrackers` calls. An operation left out
 * is skipped for that tracker, as `trackScreenView` is for `amplitude`. The hub calls operations
 * without a `this`, so one added here must not depend on it.
 */
import { appAnalytics, facebookEvents, productAnalytics } from '@/platform/trackers/services'
import { tallyoClient } from '../collector/client'
import type { EventOptions, EventParams, TrackerModule } from '../hub'
import { splitToken, toFirebaseName, toFirebaseParams, toFirebaseValue } from './firebase-form'

/** Joins category and event to one name, and leaves out events that are to skip this tracker. */
const forTracker =
  (tracker: string, track: (name: string, params: EventParams) => void) =>
  (category: string, event: string, params: EventParams, options?: EventOptions) => {
    // `{ skip: ['facebook'] }` keeps an event from `facebook` alone; the text must equal the name
    // passed to `forTracker`.
    if (!options?.skip?.includes(tracker)) track(`${category}_${event}`, params)
  }

export const tallyo: TrackerModule = {
  // The user id travels as an ordinary property, and is empty when nobody is signed in.
  setUserId: id => tallyoClient.setUserProperty('user_id', id),
  setUserProperty: tallyoClient.setUserProperty,
  trackScreenView: screenName => tallyoClient.trackEvent('navigation', { screenName }),
  trackEvent: forTracker('tallyo', tallyoClient.trackEvent),
  pushFCMToken: tallyoClient.pushFCMToken,
}

export const facebook: TrackerModule = {
  trackScreenView: facebookEvents.trackScreen,
  trackEvent: forTracker('facebook', facebookEvents.trackEvent),
  setATTStatus: facebookEvents.setTrackingConsent,
}

export const firebase: TrackerModule = {
  setUserId: appAnalytics.setUserId,
  // The value becomes a text of at most 36 characters; longer ones lose their end.
  setUserProperty: (name, value) => appAnalytics.setUserProperty(name, toFirebaseValue(value)),
  trackScreenView: appAnalytics.trackScreen,
  trackEvent: forTracker('firebase', (name, params) =>
    appAnalytics.trackEvent(toFirebaseName(name), toFirebaseParams(params)),
  ),
  // Goes out as an event with the token in two parts, characters 0–99 and 100–299.
  pushFCMToken: token => appAnalytics.trackEvent('fcm_token_updated', splitToken(token)),
}

export const amplitude: TrackerModule = {
  setUserId: productAnalytics.setUserId,
  setUserProperty: productAnalytics.setUserProperty,
  trackEvent: forTracker('amplitude', productAnalytics.trackEvent),
}
