import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react'
import { APP_STATES } from '@/core/app-status/constants'
import { getAppState } from '@/core/app-status/selectors'
import { getIsVideoMute, setMuteVideo } from '@/core/settings/slice'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { watchVolume } from '@/platform/audio/volume'
import type { VideoHandle, VideoProps, VideoSize } from '@/platform/video/types'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { useSinglePlayback } from './use-single-playback'

type Then = (seconds: number) => void

export type MuteChange = { button_type: 'ui' | 'volume_button'; mute: boolean }

/** Callbacks of the player. Numbers are seconds from the start. */
export type VideoReports = {
  onPlay?: Then
  onPause?: Then
  onEnd?: () => void
  /** Called once for each address, when a video longer than a second is loaded. */
  onLoad?: () => void
  onMuted?: (change: MuteChange) => void
  /** Called while the player is not paused: when the app leaves the foreground, and when it opens or returns. */
  onBackground?: Then
  onForeground?: Then
}

/** State and functions for the controls. */
export type VideoControlParams = {
  /** Also true while the app is not active. */
  paused: boolean
  loading: boolean
  /** True from the end of the video until it is played again or seeks. */
  finished: boolean
  failed: boolean
  muted: boolean
  duration: number
  currentTime: number
  naturalSize: VideoSize
  play: (then?: Then) => void
  pause: (then?: Then) => void
  /** Mutes or unmutes all videos. */
  mute: () => void
  setCurrentTime: (seconds: number) => void
}

export type VideoPlayerHandle = Pick<VideoControlParams, 'play' | 'pause' | 'setCurrentTime'> & {
  /** Pauses at the start, without calling `onPause`. */
  stop: () => void
  getParams: () => VideoControlParams
}

type Input = VideoReports & { ref?: Ref<VideoPlayerHandle>; uri: string; autoplay?: boolean }

const INITIAL = {
  paused: false,
  loading: false,
  finished: false,
  failed: false,
  duration: 0,
  currentTime: 0,
  naturalSize: { width: 0, height: 0, orientation: 'landscape' } as VideoSize,
}

export function useVideoPlayer({ ref, uri, autoplay = true, ...owner }: Input) {
  const dispatch = useAppDispatch()
  const muted = useAppSelector(getIsVideoMute)
  const isActive = useAppSelector(getAppState) === APP_STATES.ACTIVE
  const video = useRef<VideoHandle>(null)
  const [attempt, setAttempt] = useState(0)
  /** Where to go on once a failed video is loaded again. */
  const resumeAt = useRef(0)
  const { state, read, update } = useLatestState({ ...INITIAL, paused: !autoplay })

  const setMute = (mute: boolean, button_type: MuteChange['button_type']) => {
    dispatch(setMuteVideo(mute))
    owner.onMuted?.({ button_type, mute })
  }
  const setPaused = (paused: boolean, tell?: Then, then?: Then) => {
    const { currentTime } = read()
    update(paused ? { paused } : { paused, failed: false })
    tell?.(currentTime)
    then?.(currentTime)
  }
  const seek = (seconds: number) => video.current?.seek(seconds)
  const describe = (now: typeof state): VideoControlParams => ({
    ...now,
    paused: now.paused || !isActive,
    muted,
    play(then) {
      const { failed, finished, currentTime } = read()
      if (failed) {
        resumeAt.current = finished ? 0 : currentTime
        setAttempt(number => number + 1)
      } else if (finished) seek(0)
      setPaused(false, owner.onPlay, then)
    },
    pause: then => setPaused(true, owner.onPause, then),
    mute: () => setMute(!muted, 'ui'),
    setCurrentTime(seconds) {
      const currentTime = Math.max(0, seconds)
      seek(currentTime)
      update({ currentTime, finished: false })
    },
  })
  const params = describe(state)

  useImperativeHandle(ref, () => ({
    ...params,
    getParams: () => describe(read()),
    stop() {
      update({ paused: true, currentTime: 0 })
      seek(0)
    },
  }))
  useSinglePlayback(!params.paused && !muted, () => params.pause())
  useVolumeButtons(() => muted && setMute(false, 'volume_button'))

  const tellPlace = useLatestCallback(() => (isActive ? owner.onForeground : owner.onBackground)?.(read().currentTime))
  useEffect(() => {
    if (!state.paused) tellPlace()
  }, [isActive, state.paused, tellPlace])

  const isLoadTold = useRef(false)
  const startAnew = useLatestCallback(() => {
    isLoadTold.current = false
    resumeAt.current = 0
    if (read().currentTime) update({ currentTime: 0 })
    if (autoplay && read().paused) params.play()
  })
  useEffect(() => startAnew(), [uri, startAnew])

  return {
    params,
    video,
    attempt,
    onLoadStart: () => update({ loading: true, failed: false }),
    onLoaded({ currentTime, duration, size }) {
      const place = resumeAt.current || currentTime
      if (place !== currentTime) seek(place)
      resumeAt.current = 0
      update({ currentTime: place, duration, naturalSize: size, loading: false })
      if (isLoadTold.current || duration <= 1) return
      isLoadTold.current = true
      owner.onLoad?.()
    },
    onProgress: currentTime => update({ currentTime }),
    onSeeked: currentTime => update({ currentTime, finished: false }),
    onEnded() {
      update({ paused: true, finished: true })
      owner.onEnd?.()
    },
    onInterrupted: () => params.pause(),
    onFailed: () => update({ loading: false, failed: true, paused: true }),
  } satisfies Partial<VideoProps> & Record<string, unknown>
}

/** Like `useState`, but `read` returns the new state right after `update`. */
function useLatestState<State extends object>(initial: State) {
  const [state, setState] = useState(initial)
  const latest = useRef(state)
  return {
    state,
    read: () => latest.current,
    update(change: Partial<State>) {
      latest.current = { ...latest.current, ...change }
      setState(latest.current)
    },
  }
}

/** Calls back when the volume changes: a person who presses the volume buttons wants to hear the video. */
function useVolumeButtons(onChange: () => void) {
  const level = useRef<number | null>(null)
  const change = useLatestCallback(onChange)
  useEffect(
    () =>
      watchVolume(next => {
        const previous = level.current
        level.current = next
        if (previous !== null && previous !== next) change()
      }),
    [change],
  )
}
