/*
 * Fills the page with a video that reaches up behind the header, and lays white controls over it
 * that slide away during playback. The shared player passes its state to `HidingControls`, which
 * drives one visibility value: the controls' position and the shade behind the header both follow
 * it. The owner's header is kept in step through `setVisibleHeader`, and is shown again when the
 * controls unmount.
 */
import { useEffect, useMemo } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { between } from '@/ui/animations/between'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { LinearGradient } from '@/ui/pictures/LinearGradient'
import { useHidingControls } from '@/ui/players/use-hiding-controls'
import type { VideoControlParams } from '@/ui/players/use-video-player'
import { VideoPlayerComponent } from '@/ui/players/VideoPlayerComponent'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dh, HEADER_HEIGHT, HEADER_OFFSET } from '@/ui/theme/dimensions'
import { VERTICAL_GRADIENT } from '@/ui/theme/gradients'
import { HEIGHT_SKIP } from '../page-buttons/page-button-styles'
import { Controls, HEIGHT_CONTROLS, MUTE_SIZE_CONTAINER, MUTE_TOP_POSITION } from './Controls'
import type { CourseVideoProps } from './Player'

type Props = CourseVideoProps & { setVisibleHeader: (isVisible: boolean) => void }

/** A full-screen video behind the page. The controls and the header hide during playback; a tap shows them again. */
export function PlayerFull({ duration = 0, animValue, setVisibleHeader, ...video }: Props) {
  // The video fades in over 0 to 0.6 of the entrance, the controls over 0.4 to 1. Memoized, so
  // that renders during playback reuse the animated values.
  const fade = useMemo(
    () => ({ video: { opacity: between(animValue, 0, 0.6) }, controls: { opacity: between(animValue, 0.4, 1) } }),
    [animValue],
  )
  return (
    <VideoPlayerComponent
      {...video}
      resizeMode="cover"
      styleContainer={styles.page}
      styleWrapper={[styles.wrapper, fade.video]}
      styleVideo={styles.video}
      renderControls={params => (
        <Animated.View style={[styles.layer, fade.controls]}>
          <HidingControls {...params} duration={params.duration || duration} onVisibleChange={setVisibleHeader} />
        </Animated.View>
      )}
    />
  )
}

type HidingProps = VideoControlParams & { onVisibleChange: (isVisible: boolean) => void }

/**
 * A component of its own because it needs hooks, which can't be called inside the `renderControls`
 * callback.
 */
function HidingControls({ onVisibleChange, ...params }: HidingProps) {
  // Hiding is meant for running playback only, so a paused or loading video holds the controls.
  const isHeld = params.paused || params.loading
  const { value, stay, toggle } = useHidingControls({ isHeld, duration: 400, onVisibleChange })
  const showHeader = useLatestCallback(() => onVisibleChange(true))
  // The function is returned as the cleanup, not called here. Without it, leaving the page during
  // playback could keep the header hidden on what follows. `showHeader` has to keep its identity
  // between renders, or the cleanup would run early and bring the header back during playback.
  useEffect(() => showHeader, [showHeader])
  // Toggles when the touch starts and then declines it by returning false, so this view never
  // becomes the responder. Children are asked first: a touch that a button claims doesn't get here
  // and toggles nothing.
  const handleTouch = () => {
    toggle()
    return false
  }
  // At 1 the band rests in place, at 0 it is HIDDEN_OFFSET lower, at 0.5 half of that.
  const translateY = value.interpolate({ inputRange: [0, 1], outputRange: [HIDDEN_OFFSET, 0] })
  return (
    <View collapsable={false} onStartShouldSetResponder={handleTouch} style={styles.touchArea}>
      <Animated.View style={[styles.belowHeader, { opacity: value }]}>
        <LinearGradient {...VERTICAL_GRADIENT} colors={HEADER_SHADES} style={StyleSheet.absoluteFill} />
      </Animated.View>
      <Animated.View style={[styles.band, { transform: [{ translateY }] }]}>
        <LinearGradient
          {...VERTICAL_GRADIENT}
          colors={SHADES}
          locations={[0, 0.6, 1]}
          style={StyleSheet.absoluteFill}
        />
        <Controls
          {...params}
          theme="white"
          mute={() => {
            params.mute()
            // The mute button claims its touch, so the toggle above doesn't notice it; the hiding
            // has to be told about this use separately. This `mute` must come after the spread of
            // `params` to replace the plain one.
            stay()
          }}
          style={styles.controls}
        />
      </Animated.View>
    </View>
  )
}

/** Keeps white icons visible on bright videos. */
const SHADES = [0, 0.85, 0.95].map(alpha => getColorAlpha(COLORS.COCOA, alpha)) as [string, string, string]
/** Lets the header's background fade out, from the opacity that it has on these pages. */
const HEADER_SHADES = [0.8, 0.35, 0].map(alpha => getColorAlpha(COLORS.PINKISH_GREY, alpha)) as [string, string, string]

/**
 * The band is HEIGHT_CONTROLS + HEIGHT_SKIP high, as its top padding and the controls' negative
 * margin cancel out. The two mute sizes push it further than its own height, so nothing of it
 * peeks in at the bottom.
 */
const HIDDEN_OFFSET = HEIGHT_SKIP + HEIGHT_CONTROLS + MUTE_SIZE_CONTAINER + MUTE_TOP_POSITION
const HEADER = HEADER_HEIGHT + HEADER_OFFSET

/**
 * The band's top padding makes up for the controls' negative margin. Without it the mute button
 * would stick out above the gradient that keeps it readable.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  // Up to the top of the screen, behind the header.
  wrapper: { ...StyleSheet.absoluteFill, top: -HEADER, backgroundColor: COLORS.PINKISH_GREY },
  video: { height: '100%' },
  touchArea: StyleSheet.absoluteFill,
  // Clipped, because hidden controls below the screen would make the page scrollable.
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'box-none' },
  belowHeader: { position: 'absolute', top: 0, right: 0, left: 0, height: dh(90), pointerEvents: 'none' },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: MUTE_TOP_POSITION,
  },
  controls: { marginBottom: HEIGHT_SKIP },
})
