import { useState, useSyncExternalStore } from 'react'
import type { PodcastStatus } from '@/platform/audio/podcast'
import { audioPlaybackService, type Podcast } from './podcast-service'

/** Renders the component every 250 ms while the podcast plays. */
export const usePodcastStatus = (podcast: Podcast): PodcastStatus => {
  const read = () => audioPlaybackService.getStatus(podcast)
  return useSyncExternalStore(audioPlaybackService.watch, read, read)
}

export const isFinished = ({ state, position, duration }: PodcastStatus) =>
  duration > 0 && (state === 'stopped' || state === 'paused') && duration - position < 1

/** The latest of two: the given value, or the one set by the person until the given value changes. */
export function useLastUpdate<Value>(value: Value): [Value, (next: Value) => void] {
  const [own, setOwn] = useState<{ shown: Value; insteadOf: Value } | null>(null)
  if (own && own.insteadOf !== value) setOwn(null)
  return [own ? own.shown : value, next => setOwn({ shown: next, insteadOf: value })]
}
