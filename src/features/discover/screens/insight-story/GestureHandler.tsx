/*
 * Turns the two animated values of useStoryMoves into movement: x shifts the row of stories
 * sideways, while y lowers and shrinks the window and fades the background. The background is a
 * sibling of the window, so it keeps its place and size during a pull. The row does not arrange
 * its children; each one has to bring its own position.
 */
import type { ReactNode } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import { getItemKey, SHARED_ELEMENTS_ID } from '@/core/navigation/shared-elements'
import { SharedElement } from '@/ui/shared-elements/SharedElement'
import { COLORS } from '@/ui/theme/colors'
import { WINDOW } from '@/ui/theme/dimensions'
import type { StoryItem, SuperStoryItem } from '../../state/records'
import { useStoryMoves, type MoveOptions } from './use-story-moves'

type Props = MoveOptions & {
  currentStory: StoryItem | SuperStoryItem
  /** The stories, positioned with `placeOf`. */
  children: ReactNode
}

const { width, height } = WINDOW

/** Handles swipes between stories and pulling down to close, on a black background. */
export function GestureHandler({ currentStory, children, ...options }: Props) {
  const { x, y, pan } = useStoryMoves(options)
  // Clamping holds the end values outside the range, so a negative y leaves the stories where they
  // are.
  const pulled = (inputRange: number[], outputRange: number[]) =>
    y.interpolate({ inputRange, outputRange, extrapolate: 'clamp' })
  // On a window 900 high, a y of 150 is half of the range: the stories sink by 45 and shrink to
  // 0.95. From 300 on they stay at 90 and 0.9.
  const down = {
    transform: [
      { translateY: pulled([0, height / 3], [0, height / 10]) },
      { scale: pulled([0, height / 3], [1, 0.9]) },
    ],
  }
  return (
    <>
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: pulled([0, height / 2, height], [1, 0.6, 0.5]) }]}>
        <SharedElement id={SHARED_ELEMENTS_ID.BG + getItemKey(currentStory)} style={styles.background} />
      </Animated.View>
      <GestureDetector gesture={pan} touchAction="none">
        <Animated.View style={[styles.window, down]}>
          <Animated.View style={[styles.row, { transform: [{ translateX: x }] }]}>{children}</Animated.View>
        </Animated.View>
      </GestureDetector>
    </>
  )
}

/** The style that positions the story with this index in the row. */
export const placeOf = (index: number) => ({ ...StyleSheet.flatten(styles.place), left: index * width })

const styles = StyleSheet.create({
  background: { width, height, backgroundColor: COLORS.PROPER_BLACK },
  window: { width, height, overflow: 'hidden' },
  row: { width, height },
  place: { position: 'absolute', top: 0, width, height },
})
