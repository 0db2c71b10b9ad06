import { createAudioPlayer } from 'expo-audio'
import { ensureAudioMode } from './audio-mode'
import { removePlayer } from './remove-player'
import type { Sound } from './types'

/**
 * `source` is a bundled file (`require`), an address or a path. `onPrepared` is called once, with false after an error.
 */
export function createSound(source: number | string, onPrepared: (isReady: boolean) => void): Sound {
  ensureAudioMode()
  // Without `keepAudioSessionActive` the end of this sound would also mute a playing video on iOS.
  const player = createAudioPlayer(source, { keepAudioSessionActive: true })
  const subscription = player.addListener('playbackStatusUpdate', ({ isLoaded, error }) => {
    if (!isLoaded && !error) return
    subscription.remove()
    onPrepared(!error)
  })

  return {
    play() {
      if (player.currentTime > 0) player.seekTo(0).catch(() => undefined)
      try {
        player.play()
      } catch {
        // iOS throws during a phone call.
      }
    },
    stop: () => player.pause(),
    isPlaying: () => player.playing,
    setMuted(isMuted) {
      player.muted = isMuted
    },
    destroy() {
      subscription.remove()
      removePlayer(player)
    },
  }
}
