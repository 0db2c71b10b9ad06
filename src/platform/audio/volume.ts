import { Platform } from 'react-native'
import type { VolumeResult } from 'react-native-volume-manager'

const watchers = new Set<(level: number) => void>()
let subscription: { remove: () => void } | undefined

/** Calls `tell` with the phone's media volume, from 0 to 1, at once and then at every change. */
export function watchVolume(tell: (level: number) => void): () => void {
  // Required here, because the import alone takes over the audio session on iOS, which can mute a podcast.
  const { VolumeManager } = require('react-native-volume-manager') as typeof import('react-native-volume-manager')
  const watcher = (level: number) => tell(level)
  watchers.add(watcher)
  // iOS reports changes only while the audio session is active.
  if (Platform.OS === 'ios') VolumeManager.setActive(true).catch(() => undefined)
  VolumeManager.getVolume().then(
    ({ volume }) => watchers.has(watcher) && tell(volume),
    () => undefined,
  )
  // One subscription for all watchers, because on Android removing one removes all of them.
  subscription ??= VolumeManager.addVolumeListener(report)
  return () => {
    watchers.delete(watcher)
    if (watchers.size) return
    subscription?.remove()
    subscription = undefined
  }
}

function report({ volume, type }: VolumeResult): void {
  // Android also reports the volume of calls and alarms.
  if (Platform.OS === 'android' && type && type !== 'music') return
  watchers.forEach(tell => tell(volume))
}
