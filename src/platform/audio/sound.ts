import { createAudioPlayer } from 'expo-audio'
import { IS_WEB } from '../device/os'
import { ensureAudioMode } from './audio-mode'
import { mayPlay } from './may-play'
import { removePlayer } from './remove-player'

/** One short sound that can be played again and again. */
export type Sound = {
  /** From its start, also when it is under way. */
  play: () => void
  stop: () => void
  isPlaying: () => boolean
  /** From 0 to 1. */
  setVolume: (volume: number) => void
  destroy: () => void
}

/** `source` is a shipped file (`require`), an address or a location. `onPrepared` tells once whether it can be played. */
export function createSound(source: number | string, onPrepared: (isReady: boolean) => void): Sound {
  ensureAudioMode()
  // Else the end of a tick would also silence a video that plays on an iPhone.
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
  // Safari on phones loads nothing before it is told to play.
  const timer = IS_WEB ? setTimeout(() => tell(true), 2000) : undefined

  return {
    play() {
      if (isDestroyed || !mayPlay()) return
      if (player.currentTime > 0) player.seekTo(0).catch(() => undefined)
      try {
        player.play()
      } catch {
        // An iPhone refuses during a call.
      }
    },
    stop() {
      if (!isDestroyed) player.pause()
    },
    isPlaying: () => !isDestroyed && player.playing,
    setVolume(volume) {
      if (!isDestroyed) player.volume = volume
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
