import type { Store } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import { CACHED_LOCATIONS, downloadAndCacheUrl, getPlayableUri, isRemoteUri } from '@/core/files/cache-manager'
import { getIsSoundMute } from '@/core/settings/slice'
import { createSound } from '@/platform/audio/sound'
import type { Sound } from '@/platform/audio/types'
import { AUDIO } from '@/ui/theme/sounds'

const BUNDLED: Record<string, number | undefined> = {
  [AUDIO.GREEN_LOCK]: require('../../../assets/sounds/green_lock.wav'),
  [AUDIO.HABIT_DONE]: require('../../../assets/sounds/habit_done.wav'),
}

type Settings = Pick<Store<AppState>, 'getState' | 'subscribe'>

/**
 * Plays one short sound: a bundled file, by its name, or a remote one, if possible from its local copy. It is muted
 * while the person has switched sounds off. Call `destroy` when it is no longer needed.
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
    else this.create(BUNDLED[url] ?? url)
  }

  /** Plays from the start, as soon as the sound is loaded. */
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
    this.unsubscribe?.()
    this.sound?.destroy()
    this.sound = undefined
  }

  /** Downloads a sound in advance. Resolves to the path of the copy, or to the address after a failure. */
  static cacheSound = (url: string) => downloadAndCacheUrl(url, { cacheLocation: CACHED_LOCATIONS.AUDIO, inBg: false })

  private create = (source: number | string) => {
    if (this.isDestroyed) return
    this.sound = createSound(source, isReady => {
      this.isReady = isReady
      if (isReady && this.hasPlay) this.sound?.play()
    })
    const followSetting = () => this.sound?.setMuted(getIsSoundMute(this.store.getState()))
    followSetting()
    this.unsubscribe = this.store.subscribe(followSetting)
  }
}
