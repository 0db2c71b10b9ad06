import type { Store } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import { CACHED_LOCATIONS, downloadAndCacheUrl, getPlayableUri, isRemoteUri } from '@/core/files/cache-manager'
import { getIsSoundMute } from '@/core/settings/slice'
import { createSound, type Sound } from '@/platform/audio/sound'
import { AUDIO } from '@/ui/theme/sounds'

const SHIPPED: Record<string, number | undefined> = {
  [AUDIO.GREEN_LOCK]: require('../../../assets/sounds/green_lock.wav'),
  [AUDIO.HABIT_DONE]: require('../../../assets/sounds/habit_done.wav'),
}

type Settings = Pick<Store<AppState>, 'getState' | 'subscribe'>

/**
 * One short sound: the name of a shipped file, or an address, whose copy on the device is taken when there is one.
 * It is silent while the person has switched sounds off. Whoever makes it has to destroy it.
 */
export class AudioPlayer {
  private sound?: Sound
  private isReady = false
  private hasPlay = false
  private isDestroyed = false
  private unsubscribe?: () => void

  constructor(
    url: string,
    private store: Settings,
  ) {
    if (isRemoteUri(url)) void getPlayableUri(url, CACHED_LOCATIONS.AUDIO).then(this.create)
    else this.create(SHIPPED[url] ?? url)
  }

  /** From the start, as soon as the sound is ready. */
  play = () => {
    if (this.isReady) this.sound?.play()
    else this.hasPlay = true
  }

  stop = (onStopped?: () => void) => {
    if (!this.sound?.isPlaying()) return
    this.sound.stop()
    onStopped?.()
  }

  destroy = () => {
    this.isDestroyed = true
    this.sound?.destroy()
    this.unsubscribe?.()
  }

  /** Loads a sound ahead of time; answers with the location of the copy, or the address when that failed. */
  static cacheSound = (url: string) => downloadAndCacheUrl(url, { cacheLocation: CACHED_LOCATIONS.AUDIO, inBg: false })

  private create = (source: number | string) => {
    if (this.isDestroyed) return
    this.sound = createSound(source, isReady => {
      this.isReady = isReady
      if (isReady && this.hasPlay) this.sound?.play()
    })
    const followSetting = () => this.sound?.setVolume(getIsSoundMute(this.store.getState()) ? 0 : 1)
    followSetting()
    this.unsubscribe = this.store.subscribe(followSetting)
  }
}
