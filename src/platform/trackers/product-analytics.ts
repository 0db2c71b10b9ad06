import { isLinked, ignoreErrors } from './linked'
import type { Tracker } from './types'

type Service = typeof import('@amplitude/analytics-react-native')

let service: Service | null = null
const withService = (work: (service: Service) => unknown) => service && ignoreErrors(() => work(service!))

export const productAnalytics: Tracker = {
  start(key) {
    if (!key || !isLinked('AmplitudeReactNative')) return
    service = require('@amplitude/analytics-react-native') as Service
    withService(({ init }) => init(key).promise)
  },
  setUserId: id => void withService(({ setUserId }) => setUserId(id)),
  setUserProperty: (name, value) =>
    void withService(({ identify, Identify }) => identify(new Identify().set(name, value as string)).promise),
  trackScreen: () => undefined, // screens are counted as events
  trackEvent: (name, params) => void withService(({ track }) => track(name, params).promise),
}
