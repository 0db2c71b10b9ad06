import { TurboModuleRegistry } from 'react-native'

/**
 * The packages of outside services stay out of the build until they have a key (`expo.autolinking.exclude` in
 * package.json), and throw as soon as they are imported then. So ask before `require`.
 */
export function isLinked(nativeModule: string): boolean {
  return TurboModuleRegistry.get(nativeModule) !== null
}

/** A tracker that fails must not disturb what it counts. */
export function quietly(work: () => unknown): void {
  try {
    Promise.resolve(work()).catch(() => undefined)
  } catch {
    // Nobody but the tracker misses the event.
  }
}
