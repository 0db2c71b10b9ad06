import { useEffect } from 'react'
import { restoreAudioMode } from '../audio/audio-mode'

/** The next video may follow at once, and the last one still changes the mode while it closes. */
const PAUSE = 500

let videos = 0

/** Puts the audio mode back that every video changes, once the last one has closed. */
export function useVideoAudioMode(): void {
  useEffect(() => {
    videos++
    return () => {
      videos--
      setTimeout(() => videos || void restoreAudioMode(), PAUSE)
    }
  }, [])
}
