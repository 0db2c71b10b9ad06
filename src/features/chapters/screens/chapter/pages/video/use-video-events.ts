/*
 * Turns what the player reports into analytics events, and finishes the page when the video ends.
 * Refs carry the page's history between callbacks without causing renders. `leave` sets `wasLeft`
 * before it pauses the player, so that this pause isn't tracked as one made by the person. The
 * close event is sent on unmounting, unless the video has played to its end.
 */
import { useEffect, useLayoutEffect, useRef } from 'react'
import { AE } from '@/core/analytics/names'
import { getMomentFromSeconds } from '@/core/dates/time'
import { getIsVideoMute } from '@/core/settings/slice'
import { useAppSelector } from '@/core/store/hooks'
import { useIsScreenFocused } from '@/ui/hooks/use-is-screen-focused'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import type { MuteChange, VideoPlayerHandle } from '@/ui/players/use-video-player'
import { trackCourseEventWithCheck } from '../../../../state/course-events'
import type { PageProps } from '../page-props'

const { open, play, pause, fullplay, close, mute_on, mute_off } = AE.COURSE.video

/** The analytics events of a video page, and its reactions to the video's end and to other screens. */
export function useVideoEvents({
  data,
  disabledHeaderButtons: isMoving,
  getCourseEventParams,
  onNext,
}: PageProps<'video'>) {
  const { id, full_screen = false } = data.content
  const ref = useRef<VideoPlayerHandle>(null)
  const isFullWatched = useRef(false)
  // The page may mount while `isMoving` is still true. Only a move that starts after it was false
  // once counts as leaving.
  const hasArrived = useRef(false)
  const wasLeft = useRef(false)
  const mute = useAppSelector(getIsVideoMute)

  // `extra` is spread last, so the `mute` of a `MuteChange` wins over the value from the store.
  const track = useLatestCallback((event: string, extra?: object) =>
    trackCourseEventWithCheck(event, {
      ...getCourseEventParams().habit,
      mute,
      fullscreen: full_screen,
      video_id: id,
      ...extra,
    }),
  )
  const readTimes = () => {
    // Without a player or its parameters, both times are reported as those of 0 seconds.
    const { duration = 0, currentTime = 0 } = ref.current?.getParams() ?? {}
    return { video_length: getMomentFromSeconds(duration), close_time: getMomentFromSeconds(currentTime) }
  }
  const trackLength = (event: string) => track(event, { video_length: readTimes().video_length })
  const trackClose = useLatestCallback(() => {
    if (!isFullWatched.current) track(close, readTimes())
  })

  useEffect(() => track(open), [track])
  // A layout effect, because the player's data is gone after unmounting.
  useLayoutEffect(() => trackClose, [trackClose])

  const leave = useLatestCallback(() => {
    wasLeft.current = true
    if (!isFullWatched.current) ref.current?.pause()
  })
  const isFocused = useIsScreenFocused()
  useEffect(() => {
    if (!isFocused) leave()
  }, [isFocused, leave])
  // Pauses the video when the page is left, otherwise its sound would continue during the transition.
  useEffect(() => {
    if (!isMoving) hasArrived.current = true
    else if (hasArrived.current) leave()
  }, [isMoving, leave])

  return {
    ref,
    onPlay: () => trackLength(play),
    onLoad: () => trackLength(play),
    onPause() {
      if (!wasLeft.current) trackLength(pause)
    },
    onEnd() {
      // Set before `onNext`, because the page change calls `leave` and later unmounts the page.
      // Otherwise a finished video would be paused and also tracked as closed.
      isFullWatched.current = true
      trackLength(fullplay)
      void onNext()
    },
    onMuted: (change: MuteChange) => track(change.mute ? mute_on : mute_off, change),
  }
}
