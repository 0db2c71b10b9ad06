import { isLinked, ignoreErrors } from './linked'
import type { Tracker } from './types'

type Service = typeof import('@react-native-firebase/analytics')
type Analytics = ReturnType<Service['getAnalytics']>

let service: Service | null = null
const withService = (work: (service: Service, analytics: Analytics) => unknown) =>
  service && ignoreErrors(() => work(service!, service!.getAnalytics()))

export const appAnalytics: Tracker & { getInstanceId: () => Promise<string> } = {
  /** Needs no key, because that is part of the build. */
  start() {
    if (!isLinked('NativeRNFBTurboApp')) return
    service = require('@react-native-firebase/analytics') as Service
    withService(({ setAnalyticsCollectionEnabled }, analytics) => setAnalyticsCollectionEnabled(analytics, true))
  },
  setUserId: id => void withService(({ setUserId }, analytics) => setUserId(analytics, id)),
  setUserProperty: (name, value) =>
    void withService(({ setUserProperties }, analytics) => setUserProperties(analytics, { [name]: String(value) })),
  trackScreen: name =>
    void withService(({ logEvent }, analytics) =>
      logEvent(analytics, 'screen_view', { screen_name: name, screen_class: name }),
    ),
  trackEvent: (name, params) =>
    void withService(({ logEvent }, analytics) => logEvent(analytics, name as string, params)),

  async getInstanceId() {
    try {
      return (service && (await service.getAppInstanceId(service.getAnalytics()))) ?? ''
    } catch {
      return ''
    }
  },
}
