import { isLinked, ignoreErrors } from './linked'

type Service = typeof import('@react-native-firebase/crashlytics')

function withService(work: (service: Service, crashlytics: ReturnType<Service['getCrashlytics']>) => unknown): void {
  if (!isLinked('NativeRNFBTurboApp')) return
  ignoreErrors(() => {
    const service = require('@react-native-firebase/crashlytics') as Service
    return work(service, service.getCrashlytics())
  })
}

/** Attributes that are added to the next reports. */
export function setAttributes(attributes: Record<string, string>): void {
  withService((service, crashlytics) => service.setAttributes(crashlytics, attributes))
}

/** Reports an error that did not crash the app. */
export function recordError(error: Error): void {
  withService((service, crashlytics) => service.recordError(crashlytics, error))
}
