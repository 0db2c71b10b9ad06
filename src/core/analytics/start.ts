/*
 * Brings up analytics in a fixed order: trackers first, then the reports on app state and push
 * token, then the session, and last the attribution. The hub keeps nothing for trackers that
 * register later, so whatever is reported before registration is lost to them.
 */
import { BUILD_SETTINGS } from '@/core/settings/build-settings'
import { pivraStratification } from '@/core/remote-config/pivra/stratification'
import { watchAppState } from '@/platform/app-life/app-state'
import { getPushToken, watchPushToken } from '@/platform/notifications/push-token'
import { appAnalytics, facebookEvents, productAnalytics } from '@/platform/trackers/services'
import { tallyoClient } from './collector/client'
import { createDeferred } from './deferred'
import { bulkSetUserProperties } from './facade'
import { registerTracker, tellTrackers, type TrackerModule } from './hub'
import { startSession } from './session-start'
import { trackEvent } from './track-event'
import { requestTracking } from './tracking-consent'
import { Adjust, adjust } from './trackers/adjust'
import { mapAttributionToUserProperties, type Attribution } from './trackers/attribution'
import { amplitude, facebook, firebase, tallyo } from './trackers/modules'
import { awaitWebUser } from './web-user'

/**
 * Holds back the answer to the tracking request until trackers are registered and `sessionInfo` is
 * filled, even if the person answers earlier.
 */
const sessionStarted = createDeferred()

/**
 * On iOS asks for permission to track; resolves to null elsewhere. Trackers get a new answer once they have started.
 */
export const requestAtt = () => requestTracking(sessionStarted.promise)

/**
 * Starts the trackers; one that fails does not stop the others. Resolves once the session has been counted and its
 * attribution is known, after 8 seconds at most, because experiments choose their audience by both.
 */
export async function startAnalytics(linkTimeout = 8000) {
  startTracker('tallyo', tallyo, () => void tallyoClient.init())
  startTracker('adjust', adjust, () => awaitWebUser(linkTimeout))
  startTracker('facebook', facebook, () => facebookEvents.start(''))
  startTracker('firebase', firebase, () => appAnalytics.start(''))
  startTracker('amplitude', amplitude, () => productAnalytics.start(BUILD_SETTINGS.amplitudeKey))

  reportAppState()
  reportPushToken()
  await startSession()
  sessionStarted.resolve()
  // `linkTimeout` does not reach this call, which waits for its own default of 8000 ms.
  setAttributionUserProperties(await Adjust.getAttribution())
}

function startTracker(name: string, module: TrackerModule, start: () => void) {
  try {
    start()
    // Registered only after `start` has returned, so a tracker that throws there gets no calls
    // from the hub.
    registerTracker(name, module)
  } catch (error) {
    if (__DEV__) console.warn(`${name} did not start`, error)
  }
}

/**
 * "inactive" counts as open, so active → inactive → active reports nothing, and active → inactive
 * → background reports "background" once. The first state seen has no predecessor and reports
 * nothing either.
 */
const isOpen = (state?: string) => state === 'active' || state === 'inactive'

function reportAppState() {
  let last: string | undefined
  watchAppState(state => {
    if (last === 'background' && isOpen(state)) trackEvent('app', 'foreground')
    if (isOpen(last) && state === 'background') trackEvent('app', 'background')
    last = state
  })
}

function reportPushToken() {
  const tell = (token: string) => tellTrackers('pushFCMToken', token)
  void getPushToken().then(tell)
  watchPushToken(tell)
}

function setAttributionUserProperties(attribution: Attribution) {
  // After a timeout with nothing stored, both values are null.
  pivraStratification.setParams({ source: attribution.network ?? null, campaign_id: attribution.campaignId ?? null })
  bulkSetUserProperties(mapAttributionToUserProperties(attribution))
}
