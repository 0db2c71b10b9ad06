/*
 * Lays out a course video as a rounded picture in the page, with the green controls under it. The
 * shared player owns playback and hands its state to the controls through `renderControls`; a
 * loaded duration of 0 gives way to the one from the course. Sizes are worked out once, when the
 * module loads, so that video, controls and the space for the page's buttons fit on one screen.
 */
import { useMemo } from 'react'
import { StyleSheet } from 'react-native'
import type { AnimatedNodeInput } from '@/ui/animations/animated-node-input'
import { between } from '@/ui/animations/between'
import { VideoPlayerComponent, type VideoPlayerProps } from '@/ui/players/VideoPlayerComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw, HEADER_HEIGHT, HEADER_OFFSET, SCREEN } from '@/ui/theme/dimensions'
import { FadeInVertical } from '../FadeInVertical'
import { getAnimStyleFadeInVertical, HEIGHT_SKIP } from '../page-buttons/page-button-styles'
import { Controls, HEIGHT_CONTROLS } from './Controls'

export type CourseVideoProps = Pick<
  VideoPlayerProps,
  'ref' | 'uri' | 'poster' | 'onPlay' | 'onPause' | 'onEnd' | 'onLoad' | 'onMuted'
> & {
  /** Duration in seconds according to the course, shown until the video is loaded. */
  duration?: number
  /** The page's entrance animation. */
  animValue: AnimatedNodeInput
}

/** A video within a page, with controls below. */
export function Player({ duration = 0, animValue, ...video }: CourseVideoProps) {
  // The video uses the stretch from 0 to 0.4 of the entrance and the controls 0.3 to 0.7, so they
  // overlap slightly. Memoized, so the animated style is rebuilt only for another `animValue`.
  const appearing = useMemo(() => getAnimStyleFadeInVertical(between(animValue, 0, 0.4)), [animValue])
  return (
    <VideoPlayerComponent
      {...video}
      muteOnTouch
      resizeMode="cover"
      styleContainer={styles.page}
      styleWrapper={[styles.container, appearing]}
      styleVideo={styles.video}
      renderControls={params => (
        <FadeInVertical progress={animValue} window={[0.3, 0.7]}>
          <Controls {...params} duration={params.duration || duration} style={styles.controls} />
        </FadeInVertical>
      )}
    />
  )
}

/**
 * Used both as the margin under the controls and in the height below; the two must agree.
 */
const MARGIN = HEIGHT_SKIP + dh(15)
const FREE_HEIGHT = SCREEN.height - MARGIN - HEIGHT_CONTROLS - HEADER_HEIGHT - HEADER_OFFSET
/**
 * At most dw(446), less on short screens. The width shrinks by the same factor: a height of
 * dw(223) is half, which gives half of dw(375).
 */
const HEIGHT = Math.min(dw(446), FREE_HEIGHT)

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  container: { flexGrow: 1 },
  video: {
    width: (HEIGHT / dw(446)) * dw(375),
    height: HEIGHT,
    borderRadius: dw(10),
    backgroundColor: COLORS.PINKISH_GREY,
    overflow: 'hidden',
  },
  controls: { marginBottom: MARGIN },
})
