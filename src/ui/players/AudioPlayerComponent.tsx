/*
 * Joins a podcast's playback service to the interface that draws it. The status comes in through
 * `usePodcastStatus`, while taps and seeks go out to the service and the page's callbacks get the
 * position in seconds. A dummy is never set up here, reports no place and lays no claim to the
 * sound.
 */
import { memo, useEffect } from 'react'
import { APP_STATES } from '@/core/app-status/constants'
import { getAppState } from '@/core/app-status/selectors'
import { useAppSelector } from '@/core/store/hooks'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { AudioPlayerUIComponent } from './AudioPlayerUIComponent'
import { audioPlaybackService as service, type Podcast } from './podcast-service'
import { useSinglePlayback } from './use-single-playback'
import { usePodcastStatus } from './use-podcast'

type Report = (seconds: number) => void

type Props = {
  podcast: Podcast
  title?: string
  /** Only shows the player, without loading the podcast: for pages beside the current one. */
  isDummy?: boolean
  onPlay?: Report
  onPause?: Report
  onEnd?: () => void
  /** Also called when the player opens. */
  onForeground?: Report
  onBackground?: Report
}

/** The player of a podcast's page. It also plays while the app is in the background. */
export const AudioPlayerComponent = memo(function AudioPlayerComponent(props: Props) {
  const { podcast, title, isDummy = false, onPlay, onPause, onEnd } = props
  const { state, position } = usePodcastStatus(podcast)
  const isActive = useAppSelector(getAppState) === APP_STATES.ACTIVE
  // Buffering counts as playing, so the claim does not flicker when playback stalls for a moment.
  useSinglePlayback(!isDummy && (state === 'playing' || state === 'buffering'), service.pause)

  const setup = useLatestCallback(() => service.setup(podcast))
  // Whatever `setup` returns is the effect's cleanup: it runs when the file changes, when the page
  // turns into a dummy and on unmount. A new podcast object with the same file does not start it
  // again.
  useEffect(() => (isDummy ? undefined : setup()), [isDummy, podcast.file, setup])
  const tellPlace = useLatestCallback(() => (isActive ? props.onForeground : props.onBackground)?.(position))
  // The position is deliberately no dependency, or each step of progress would send another
  // report.
  useEffect(() => {
    if (!isDummy) tellPlace()
  }, [isDummy, isActive, tellPlace])

  const toggle = () => {
    const isPlaying = state === 'playing' || state === 'buffering'
    if (isPlaying) onPause?.(position)
    else onPlay?.(position)
    service.togglePlayback(podcast)
  }
  return (
    <AudioPlayerUIComponent
      podcast={podcast}
      title={title}
      isDummy={isDummy}
      onTogglePlayback={toggle}
      onReset={() => service.reset(podcast)}
      onPlay={service.play}
      onPause={service.pause}
      onSeekTo={seconds => void service.seekTo(seconds)}
      onEnd={() => onEnd?.()}
    />
  )
})
