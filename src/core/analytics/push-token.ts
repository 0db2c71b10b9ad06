import { getPushToken, watchPushToken } from '@/platform/notifications/push-token'
import { tellTrackers } from './hub'

/** Sends the push token to the trackers, now and whenever it changes. */
export function startPushToken() {
  const push = (token: string) => tellTrackers('pushFCMToken', token)
  void getPushToken().then(push)
  watchPushToken(push)
}
