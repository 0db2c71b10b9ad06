import { TurboModuleRegistry } from 'react-native'

/**
 * The packages of outside services are not part of the build until they have a key (`expo.autolinking.exclude` in
 * package.json). Until then importing them throws, so check this before `require`.
 */
export function isLinked(nativeModule: string): boolean {
  return TurboModuleRegistry.get(nativeModule) !== null
}

/** Ignores errors of a tracker, so that they do not affect the app. */
export function ignoreErrors(work: () => unknown): void {
  try {
    Promise.resolve(work()).catch(() => undefined)
  } catch {
    // Only this event is lost.
  }
}
