import { Platform } from 'react-native'
import { VolumeManager, type VolumeResult } from 'react-native-volume-manager'

/** Tells the phone's volume for music at once, from 0 to 1, and then every change. */
export function watchVolume(tell: (level: number) => void): () => void {
  let isWatched = true
  const report = ({ volume, type }: VolumeResult) => {
    // Android also tells when the volume of calls or alarms changes.
    const isMusic = Platform.OS !== 'android' || !type || type === 'music'
    if (isWatched && isMusic) tell(volume)
  }
  VolumeManager.getVolume().then(report, () => undefined)
  const subscription = VolumeManager.addVolumeListener(report)
  return () => {
    isWatched = false
    subscription.remove()
  }
}
