import { createAudioPlayer, type AudioPlayer, type AudioStatus } from 'expo-audio'
import { mayPlay } from './may-play'
import { removePlayer } from './remove-player'

// One track at a time. With `setHeardWhenSilent(true)` it goes on in the background, and the lock screen can play and
// pause it.

type PodcastTrack = { url: string; title: string }

type PodcastState = 'none' | 'ready' | 'buffering' | 'playing' | 'paused' | 'stopped' | 'failed'

/** Position and length in seconds; the length is 0 until it is known. */
export type PodcastStatus = { state: PodcastState; position: number; duration: number }

const NOTHING: PodcastStatus = { state: 'none', position: 0, duration: 0 }

let player: AudioPlayer | null = null
let track: PodcastTrack | null = null
let hasPlayed = false
let status = NOTHING
/** Where the track begins once it is loaded. */
let startAt = 0
const listeners = new Set<() => void>()

/** Calls `tell` at every change of the status, and every 250 ms while the podcast plays. */
export function watchPodcast(tell: () => void): () => void {
  listeners.add(tell)
  return () => void listeners.delete(tell)
}

export const getPodcastStatus = (): PodcastStatus => status

/** Replaces the current track. `playPodcast` starts it, at `position`. */
export function loadPodcast(next: PodcastTrack, position = 0): void {
  release()
  const created = createAudioPlayer(next.url, { updateInterval: 250 })
  player = created
  track = next
  startAt = position
  created.addListener('playbackStatusUpdate', update => {
    // After an error Android sends further updates that do not mention it.
    if (player !== created || status.state === 'failed') return
    if (update.error) return report({ ...status, state: 'failed' })
    report({ state: toState(update), position: startAt || update.currentTime, duration: update.duration || 0 })
    if (startAt && update.isLoaded) void seekPodcast(startAt)
    // Without this, Android starts playing again when somebody seeks.
    if (update.didJustFinish) created.pause()
  })
  report({ ...NOTHING, state: 'ready', position })
}

/** Loads a track that has failed again, and goes on where it broke off. */
export function playPodcast(): void {
  if (track && status.state === 'failed') loadPodcast(track, status.position)
  if (!player || !track || !mayPlay()) return
  if (!hasPlayed) showOnLockScreen(player, track)
  hasPlayed = true
  if (status.state === 'stopped') void seekPodcast(0)
  try {
    player.play()
  } catch {
    return // iOS throws during a phone call.
  }
  if (!player.isLoaded) report({ ...status, state: 'buffering' })
}

export const pausePodcast = (): void => player?.pause()

export async function seekPodcast(seconds: number): Promise<void> {
  startAt = 0
  // The zeros are tolerances: without them iOS may seek to a position some seconds away.
  await player?.seekTo(seconds, 0, 0).catch(() => undefined)
}

/** If `url` is given, only that track: a page that closes must not stop the podcast of the next one. */
export function destroyPodcast(url?: string): void {
  if (url !== undefined && url !== track?.url) return
  release()
  report(NOTHING)
}

/** Without these controls Android stops the sound after some minutes in the background. */
function showOnLockScreen(player: AudioPlayer, { title }: PodcastTrack): void {
  player.setActiveForLockScreen(true, { title, artist: title }, { showSeekForward: false, showSeekBackward: false })
}

function release(): void {
  player?.clearLockScreenControls()
  if (player) removePlayer(player)
  player = null
  track = null
  hasPlayed = false
}

function report(next: PodcastStatus): void {
  status = next
  listeners.forEach(tell => tell())
}

function toState({ didJustFinish, duration, currentTime, playing, isLoaded, isBuffering }: AudioStatus) {
  const isAtEnd = duration > 0 && duration - currentTime < 0.1
  if (didJustFinish || (!playing && isAtEnd)) return 'stopped'
  if (hasPlayed && (!isLoaded || isBuffering)) return 'buffering'
  if (playing) return 'playing'
  return hasPlayed ? 'paused' : 'ready'
}
