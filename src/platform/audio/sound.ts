import { createAudioPlayer } from 'expo-audio'
import { IS_WEB } from '../device/os'
import { mayPlay } from './may-play'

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
  const player = createAudioPlayer(source)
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
      if (!mayPlay()) return
      if (player.currentTime > 0) void player.seekTo(0)
      player.play()
    },
    stop: () => player.pause(),
    isPlaying: () => player.playing,
    setVolume(volume) {
      player.volume = volume
    },
    destroy() {
      clearTimeout(timer)
      subscription.remove()
      player.remove()
    },
  }
}
