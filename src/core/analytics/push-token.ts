import { getPushToken, watchPushToken } from '@/platform/notifications/push-token'
import { tellTrackers } from './hub'

/** Trackers learn where messages reach this device, now and whenever that changes. */
export function startPushToken() {
  const push = (token: string) => tellTrackers('pushFCMToken', token)
  void getPushToken().then(push)
  watchPushToken(push)
}
