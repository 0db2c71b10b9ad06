import { watchPushToken } from '@/platform/notifications/push-token'
import { tellTrackers } from './hub'

/** Trackers learn where messages reach this device, now and whenever that changes. */
export const startPushToken = () => watchPushToken(token => tellTrackers('pushFCMToken', token))
