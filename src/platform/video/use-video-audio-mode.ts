import { useEffect } from 'react'
import { restoreAudioMode } from '../audio/audio-mode'

/** The last video still changes the mode while it closes, and another one may follow at once. */
const PAUSE = 500

let videos = 0

/** Every video changes the audio mode. This restores it once the last one has closed. */
export function useVideoAudioMode(): void {
  useEffect(() => {
    videos++
    return () => {
      videos--
      setTimeout(() => videos || void restoreAudioMode(), PAUSE)
    }
  }, [])
}
