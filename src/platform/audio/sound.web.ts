import { Asset } from 'expo-asset'
import type { Sound } from './types'

/**
 * Not with `expo-audio`, which hides whether a browser refuses to play. Safari does so unless the page was touched in the
 * last seconds.
 */
export function createSound(source: number | string, onPrepared: (isReady: boolean) => void): Sound {
  const audio = new Audio(typeof source === 'number' ? Asset.fromModule(source).uri : source)
  const tell = (isReady: boolean) => {
    stopWaiting()
    onPrepared(isReady)
  }
  const stopWaiting = () => {
    clearTimeout(timer)
    audio.onloadeddata = audio.onerror = null
  }
  audio.onloadeddata = () => tell(true)
  audio.onerror = () => tell(false)
  // Safari on phones loads nothing before `play` is called.
  const timer = setTimeout(tell, 2000, true)

  return {
    play() {
      audio.currentTime = 0
      audio.play().catch(() => undefined)
    },
    stop: () => audio.pause(),
    isPlaying: () => !audio.paused,
    setMuted(isMuted) {
      // Not by the volume, which browsers on iPhones do not change.
      audio.muted = isMuted
    },
    destroy() {
      stopWaiting()
      audio.pause()
    },
  }
}
