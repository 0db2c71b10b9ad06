import { createAudioPlayer } from 'expo-audio'
import { IS_WEB } from '../device/os'
import { ensureAudioMode } from './audio-mode'
import { mayPlay } from './may-play'
import { removePlayer } from './remove-player'

/** One short sound that can be played again and again. */
export type Sound = {
  /** Plays from the start, even if it is already playing. */
  play: () => void
  stop: () => void
  isPlaying: () => boolean
  /** Also while it plays. */
  setMuted: (isMuted: boolean) => void
  destroy: () => void
}

/**
 * `source` is a bundled file (`require`), an address or a path. `onPrepared` is called once, with false after an error.
 */
export function createSound(source: number | string, onPrepared: (isReady: boolean) => void): Sound {
  ensureAudioMode()
  // Without `keepAudioSessionActive` the end of this sound would also mute a playing video on iOS.
  const player = createAudioPlayer(source, { keepAudioSessionActive: true })
  let isDestroyed = false
  const tell = (isReady: boolean) => {
    clearTimeout(timer)
    subscription.remove()
    onPrepared(isReady)
  }
  const subscription = player.addListener('playbackStatusUpdate', ({ isLoaded, error }) => {
    if (isLoaded || error) tell(!error)
  })
  // Safari on phones loads nothing before `play` is called.
  const timer = IS_WEB ? setTimeout(() => tell(true), 2000) : undefined

  return {
    play() {
      if (isDestroyed || !mayPlay()) return
      if (player.currentTime > 0) player.seekTo(0).catch(() => undefined)
      try {
        player.play()
      } catch {
        // iOS throws during a phone call.
      }
    },
    stop() {
      if (!isDestroyed) player.pause()
    },
    isPlaying: () => !isDestroyed && player.playing,
    setMuted(isMuted) {
      // Not by the volume, which browsers on iPhones do not change.
      if (!isDestroyed) player.muted = isMuted
    },
    destroy() {
      if (isDestroyed) return
      isDestroyed = true
      clearTimeout(timer)
      subscription.remove()
      removePlayer(player)
    },
  }
}
