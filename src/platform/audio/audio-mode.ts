import { setAudioModeAsync } from 'expo-audio'
import { Platform } from 'react-native'

let isForListening = false
let isSet = false

/**
 * True for a podcast: it plays although the phone is set to silent, continues in the background and pauses other apps.
 * False for the sounds of buttons, which mix with the music of other apps.
 */
export function setHeardWhenSilent(next: boolean): Promise<void> {
  isForListening = next
  return restoreAudioMode()
}

/** Sets the chosen mode again, because a video changes it. */
export async function restoreAudioMode(): Promise<void> {
  isSet = true
  await setAudioModeAsync({
    // On Android false would mute all sounds of a phone that is set to vibrate.
    playsInSilentMode: isForListening || Platform.OS === 'android',
    shouldPlayInBackground: isForListening,
    interruptionMode: isForListening ? 'doNotMix' : 'mixWithOthers',
    allowsRecording: false,
    shouldRouteThroughEarpiece: false,
  }).catch(() => undefined) // It fails during a phone call, for example.
}

/** Call it before the first sound of the app, which would otherwise stop the music of other apps. */
export const ensureAudioMode = () => void (isSet || restoreAudioMode())
