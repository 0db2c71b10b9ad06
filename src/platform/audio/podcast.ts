import { createAudioPlayer, setAudioModeAsync, type AudioPlayer, type AudioStatus } from 'expo-audio'
import { mayPlay } from './may-play'

// One track at a time. It goes on in the background, and the lock screen can play and pause it.

export type PodcastTrack = { url: string; title: string }

export type PodcastState = 'none' | 'ready' | 'buffering' | 'playing' | 'paused' | 'stopped' | 'failed'

/** Position and length in seconds; the length is 0 until it is known. */
export type PodcastStatus = { state: PodcastState; position: number; duration: number }

const NOTHING: PodcastStatus = { state: 'none', position: 0, duration: 0 }

let player: AudioPlayer | null = null
let hasPlayed = false
let status = NOTHING
const listeners = new Set<(status: PodcastStatus) => void>()

/** Tells the present status at once, and then every 250 ms while it plays. */
export function watchPodcast(tell: (status: PodcastStatus) => void): () => void {
  const listener = (next: PodcastStatus) => tell(next)
  listeners.add(listener)
  tell(status)
  return () => void listeners.delete(listener)
}

export const getPodcastStatus = (): PodcastStatus => status

/** Takes the place of the track before; `playPodcast` starts it. */
export function loadPodcast({ url, title }: PodcastTrack): void {
  release()
  const next = createAudioPlayer(url, { updateInterval: 250 })
  player = next
  next.addListener('playbackStatusUpdate', update => {
    if (player === next)
      report({ state: toState(update), position: update.currentTime, duration: update.duration || 0 })
  })
  // Without this Android ends the sound after some minutes in the background.
  next.setActiveForLockScreen(true, { title, artist: title }, { showSeekForward: false, showSeekBackward: false })
  report({ ...NOTHING, state: 'ready' })
}

export function playPodcast(): void {
  if (!player || !mayPlay()) return
  hasPlayed = true
  if (status.state === 'stopped') void player.seekTo(0)
  player.play()
  if (!player.isLoaded) report({ ...status, state: 'buffering' })
}

export const pausePodcast = (): void => player?.pause()

export async function seekPodcast(seconds: number): Promise<void> {
  await player?.seekTo(seconds)
}

export function destroyPodcast(): void {
  release()
  report(NOTHING)
}

/** Whether sound is heard while the phone is set silent. The lock screen needs `true`. */
export async function setHeardWhenSilent(isHeard: boolean): Promise<void> {
  await setAudioModeAsync({
    playsInSilentMode: isHeard,
    shouldPlayInBackground: isHeard,
    interruptionMode: isHeard ? 'doNotMix' : 'mixWithOthers',
    allowsRecording: false,
    shouldRouteThroughEarpiece: false,
  })
}

function release(): void {
  player?.clearLockScreenControls()
  player?.remove()
  player = null
  hasPlayed = false
}

function report(next: PodcastStatus): void {
  status = next
  listeners.forEach(tell => tell(next))
}

function toState({ error, didJustFinish, duration, currentTime, playing, isLoaded, isBuffering }: AudioStatus) {
  if (error) return 'failed'
  const isAtEnd = duration > 0 && duration - currentTime < 0.1
  if (didJustFinish || (!playing && isAtEnd)) return 'stopped'
  if (hasPlayed && (!isLoaded || isBuffering)) return 'buffering'
  if (playing) return 'playing'
  return hasPlayed ? 'paused' : 'ready'
}
