/*
 * Draws the podcast player and turns gestures into the callbacks it is given, without touching the
 * playback service itself. The status decides what the footer offers: a restart at the end,
 * another try after a failure, otherwise the remaining time. The slider, its spoken value and the
 * remaining time share one shown position, which a drag can move ahead of the real one. A drag
 * pauses first, then moves only the shown position, and seeks once when it is released.
 */
import { memo, useEffect } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { formatLength } from '@/core/dates/time'
import { SHARED_ELEMENTS_ID as ID } from '@/core/navigation/shared-elements'
import { t } from '@/core/texts'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { SharedElement } from '@/ui/shared-elements/SharedElement'
import { TextComponent } from '@/ui/text/TextComponent'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HIT_SLOP_15 } from '@/ui/theme/hit-slops'
import { createShadow } from '@/ui/theme/shadow'
import { ControlButtonComponent } from './ControlButtonComponent'
import { DurationComponent } from './DurationComponent'
import type { Podcast } from './podcast-service'
import { SliderCircle } from './SliderCircle'
import { isFinished, useLastUpdate, usePodcastStatus } from './use-podcast'

type Props = {
  podcast: Podcast
  title?: string
  isDummy?: boolean
  onTogglePlayback: () => void
  /** From the beginning. */
  onReset: () => void
  onPlay: () => void
  onPause: () => void
  onSeekTo: (seconds: number) => void
  onEnd: () => void
  style?: StyleProp<ViewStyle>
}

/** The podcast player's interface: title, play button with a circular slider around it, and remaining time. */
export const AudioPlayerUIComponent = memo(function AudioPlayerUIComponent(props: Props) {
  const { podcast, title = '', isDummy = false, onTogglePlayback, onReset, onPlay, onPause, onSeekTo, style } = props
  const status = usePodcastStatus(podcast)
  // A dummy is never at its end, so it neither calls `onEnd` nor offers a restart.
  const isAtEnd = !isDummy && isFinished(status)
  // Follows the status until `showPosition` sets a place by hand, which then holds until the
  // reported position changes. This keeps the slider from jumping back between a seek and the
  // first progress after it.
  const [position, showPosition] = useLastUpdate(isDummy ? 0 : status.position)
  // Uses `||` because an unknown duration is 0, not null: with 0 in the status and 60 in the
  // podcast the length is 60. If both are 0, the slider below gets 100 as its maximum, so that it
  // never divides by an empty range.
  const length = status.duration || podcast.duration || 0

  const tellEnd = useLatestCallback(() => props.onEnd())
  // Runs when the end is reached, not on each render there. After a restart `isAtEnd` turns false,
  // so the next end is told again. A player that opens on a finished podcast tells it at once.
  useEffect(() => {
    if (isAtEnd) tellEnd()
  }, [isAtEnd, tellEnd])
  // Seeking ends in playback even if the podcast was paused before, because the drag has paused it
  // and nothing remembers the earlier state. The shown position is set first, so that the thumb
  // stays where it was released.
  const seek = (seconds: number) => {
    showPosition(seconds)
    onSeekTo(seconds)
    onPlay()
  }

  // Holds the type as well as the id, so that items of two types with the same id do not share an
  // element.
  const key = `${podcast.type}/${podcast.id}`
  return (
    <View style={[styles.player, style]}>
      <SharedElement id={`${ID.TITLE}/${key}`}>
        <TextComponent role="heading" numberOfLines={3} style={styles.title}>
          {title}
        </TextComponent>
      </SharedElement>
      <SharedElement id={`${ID.TEXT}/${key}`} style={styles.body}>
        <View style={styles.controls}>
          <View style={styles.disc} />
          <SliderCircle
            value={position}
            max={length || 100}
            isDisabled={isDummy || isAtEnd || !HAS_BEGUN.includes(status.state)}
            label={title}
            valueText={formatLength(position)}
            onStart={onPause}
            onMove={showPosition}
            onEnd={seek}
          />
          <View style={styles.middle}>
            <ControlButtonComponent status={status} isDummy={isDummy} onPress={onTogglePlayback} />
          </View>
        </View>
        <View style={styles.footer}>
          {isAtEnd ? (
            <Restart text={t('PODCAST.RESTART')} onPress={onReset} />
          ) : !isDummy && status.state === 'failed' ? (
            <>
              <TextComponent role="alert" style={styles.message}>
                {t('NOT_LOADED.MESSAGE')}
              </TextComponent>
              <Restart text={t('NOT_LOADED.TRY_AGAIN')} onPress={onPlay} />
            </>
          ) : (
            <DurationComponent progress={length - position} />
          )}
        </View>
      </SharedElement>
    </View>
  )
})

/**
 * The slider is locked in the other states, such as 'none', 'ready' and 'failed'. A podcast that
 * is 'stopped' at its end is locked too, through `isAtEnd`.
 */
const HAS_BEGUN = ['playing', 'paused', 'buffering', 'stopped']

const Restart = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableTextComponent text={text} textStyle={styles.restart} hitSlop={HIT_SLOP_15} onPress={onPress} />
)

/**
 * Must equal the default `size` of `SliderCircle`, which gets no size here; otherwise the white
 * disc and the ring no longer match.
 */
const RING = dw(160)

const styles = StyleSheet.create({
  player: { flex: 1, alignItems: 'center' },
  title: {
    ...FONT_STYLE.SEMI_BOLD,
    paddingHorizontal: dw(20),
    fontSize: dw(26),
    lineHeight: dw(34),
    letterSpacing: dw(-0.67),
    textAlign: 'center',
  },
  body: { flex: 1, alignSelf: 'stretch', alignItems: 'center' },
  controls: { flex: 1, alignItems: 'center', justifyContent: 'center', minHeight: RING + dw(60) },
  disc: {
    position: 'absolute',
    width: RING,
    height: RING,
    borderRadius: RING / 2,
    backgroundColor: COLORS.WHITE,
    ...createShadow({ color: COLORS.COCOA, opacity: 0.18, radius: 13, offset: 8 }),
  },
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  footer: { alignItems: 'center', height: '30%', minHeight: dh(60) },
  restart: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.BLUE_GREEN, fontSize: dw(20), lineHeight: dw(28) },
  message: { marginBottom: dh(6), fontSize: dw(15), lineHeight: dw(22) },
})
