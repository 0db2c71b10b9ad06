import { setAudioModeAsync } from 'expo-audio'
import { Platform } from 'react-native'

let isHeard = false
let isSet = false

/**
 * Whether sound is heard while the phone is set silent, goes on in the background and lets other apps pause. A podcast
 * wants all that, while the ticks of the app mix with the music that somebody hears.
 */
export function setHeardWhenSilent(next: boolean): Promise<void> {
  isHeard = next
  return restoreAudioMode()
}

/** Sets the chosen mode once more: a video sets one of its own, and leaves it behind. */
export async function restoreAudioMode(): Promise<void> {
  isSet = true
  await setAudioModeAsync({
    // Android has no such switch: there, a phone on vibrate would play nothing at all.
    playsInSilentMode: isHeard || Platform.OS === 'android',
    shouldPlayInBackground: isHeard,
    interruptionMode: isHeard ? 'doNotMix' : 'mixWithOthers',
    allowsRecording: false,
    shouldRouteThroughEarpiece: false,
  }).catch(() => undefined) // The system refuses during a call, say.
}

/** Before the first sound of the app; without any mode it would stop the music of other apps. */
export const ensureAudioMode = () => void (isSet || restoreAudioMode())
