import { Platform } from 'react-native'
import type { VolumeResult } from 'react-native-volume-manager'

const watchers = new Set<(level: number) => void>()
let subscription: { remove: () => void } | undefined

/** Tells the phone's volume for music at once, from 0 to 1, and then every change. */
export function watchVolume(tell: (level: number) => void): () => void {
  // The import alone takes hold of an iPhone's sound, which can silence a podcast.
  const { VolumeManager } = require('react-native-volume-manager') as typeof import('react-native-volume-manager')
  const watcher = (level: number) => tell(level)
  watchers.add(watcher)
  // iOS tells changes only while sound is on.
  if (Platform.OS === 'ios') VolumeManager.setActive(true).catch(() => undefined)
  VolumeManager.getVolume().then(
    ({ volume }) => watchers.has(watcher) && tell(volume),
    () => undefined,
  )
  // One for all: on Android whoever ends a subscription ends all of them.
  subscription ??= VolumeManager.addVolumeListener(report)
  return () => {
    watchers.delete(watcher)
    if (watchers.size) return
    subscription?.remove()
    subscription = undefined
  }
}

function report({ volume, type }: VolumeResult): void {
  // Android also tells when the volume of calls or alarms changes.
  if (Platform.OS === 'android' && type && type !== 'music') return
  watchers.forEach(tell => tell(volume))
}
