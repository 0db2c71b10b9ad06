import { isLinked, quietly } from './linked'
import type { Tracker } from './types'

type Service = typeof import('@react-native-firebase/analytics')
type Analytics = ReturnType<Service['getAnalytics']>

let service: Service | null = null
const withService = (work: (service: Service, analytics: Analytics) => unknown) =>
  service && quietly(() => work(service!, service!.getAnalytics()))

export const appAnalytics: Tracker & { getInstanceId: () => Promise<string> } = {
  /** Its key lies in the services file of the build, so being linked is all it takes. */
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
      logEvent(analytics, 'screen_view', { firebase_screen: name, firebase_screen_class: name }),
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
