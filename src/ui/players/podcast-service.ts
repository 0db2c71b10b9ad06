import { setHeardWhenSilent } from '@/platform/audio/audio-mode'
import {
  destroyPodcast,
  getPodcastStatus,
  loadPodcast,
  pausePodcast,
  playPodcast,
  seekPodcast,
  watchPodcast,
  type PodcastStatus,
} from '@/platform/audio/podcast'

export type Podcast = {
  id: number | string
  type: string
  title?: string
  /** Address of the sound. */
  file?: string
  /** Seconds. */
  duration?: number
}

const SILENCE: PodcastStatus = { state: 'none', position: 0, duration: 0 }

/** The address of the podcast that is loaded into the player. There is only one player. */
let loaded: string | null = null
let openPages = 0

/** Plays one podcast at a time, also in the background, where it can be controlled on the lock screen. */
export const audioPlaybackService = {
  /** Call it when the page of a podcast opens, and the returned function when it closes. */
  setup({ file }: Podcast) {
    if (++openPages === 1) void setHeardWhenSilent(true)
    return () => {
      // Only this podcast, because the next page may already play its own.
      destroyPodcast(file ?? '')
      if (loaded === file) loaded = null
      if (--openPages === 0) void setHeardWhenSilent(false)
    }
  },
  play: playPodcast,
  pause: pausePodcast,
  seekTo: seekPodcast,
  /** From the beginning. */
  reset({ file, title = '' }: Podcast) {
    if (!file) return
    loaded = file
    loadPodcast({ url: file, title })
    playPodcast()
  },
  togglePlayback(podcast: Podcast) {
    const { state } = audioPlaybackService.getStatus(podcast)
    if (state === 'none') audioPlaybackService.reset(podcast)
    else if (state === 'playing' || state === 'buffering') pausePodcast()
    else playPodcast()
  },
  watch: watchPodcast,
  /** The status of this podcast. */
  getStatus: ({ file }: Podcast) => (loaded === file ? getPodcastStatus() : SILENCE),
}
