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

/** The address of the podcast that the one player holds. */
let loaded: string | null = null
let openPages = 0

/** Plays one podcast at a time. It goes on in the background, where the lock screen can play and pause it. */
export const audioPlaybackService = {
  /** Call it when the page of a podcast opens, and the function that comes back when it closes. */
  setup({ file }: Podcast) {
    if (++openPages === 1) void setHeardWhenSilent(true)
    return () => {
      // The next page may play its own podcast by now.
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
  /** What the player does, as far as it plays this podcast. */
  getStatus: ({ file }: Podcast) => (loaded === file ? getPodcastStatus() : SILENCE),
}
