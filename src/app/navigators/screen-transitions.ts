import { Animated } from 'react-native'
import type { StackCardInterpolationProps, StackNavigationOptions } from '@react-navigation/stack'
import { ROUTES } from '@/core/navigation/routes'
import { IS_IOS } from '@/platform/device/os'
import { isMotionReduced } from '@/ui/animations/reduced-motion'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { SCREEN } from '@/ui/theme/dimensions'

/** Milliseconds in which a card grows into its page and back. */
const DURATION_FADE_FEED = 300
const DURATION_FADE_STORY = 200

type Route = { route: { params?: Record<string, any> } }
export type ScreenOptions = (screen: Route) => StackNavigationOptions

const clamped = (progress: StackCardInterpolationProps['current']['progress'], from: number, to: number) =>
  progress.interpolate({ inputRange: [0, 1], outputRange: [from, to], extrapolate: 'clamp' })

const forFade = ({ current }: Pick<StackCardInterpolationProps, 'current'>) => ({
  cardStyle: { opacity: current.progress },
})

/** `closing` is 0 or 1 and may turn while the card moves, so the animation itself chooses between the two values. */
function choose({ closing }: StackCardInterpolationProps, whileClosing: Value, whileOpening: Value) {
  const isClosing = closing as Animated.AnimatedInterpolation<0 | 1>
  return Animated.add(
    Animated.multiply(isClosing, whileClosing),
    Animated.multiply(Animated.subtract(1, isClosing), whileOpening),
  )
}
type Value = Animated.AnimatedInterpolation<number> | number

/** The new screen grows out of the middle while the one below it grows on, as if the person walked into the screen. */
function growFromCenter(card: StackCardInterpolationProps) {
  const { current, next } = card
  const own = clamped(current.progress, 0, 1)
  const progress = next ? Animated.add(own, clamped(next.progress, 0, 1)) : own
  const opacity = progress.interpolate({ inputRange: [0, 0.75, 0.875, 2], outputRange: [0, 0, 1, 1] })
  const growing = progress.interpolate({ inputRange: [0, 1, 2], outputRange: [0.85, 1, 1.1] })
  const shrinking = clamped(current.progress, 0.9, 1)
  return { opacity, transform: [{ scale: choose(card, shrinking, growing) }] }
}

const forScaleFromCenter = (card: StackCardInterpolationProps) =>
  isMotionReduced() ? forFade(card) : { containerStyle: growFromCenter(card) }

/** A chapter comes in like other screens. When it closes, it slides down and fades. */
function forChapter(card: StackCardInterpolationProps) {
  if (isMotionReduced()) return forFade(card)
  const { progress } = card.current
  const { width, height } = card.layouts.screen
  const { opacity, transform } = IS_IOS
    ? { opacity: 1, transform: [{ translateX: choose(card, 0, clamped(progress, width, 0)) }] }
    : growFromCenter(card)
  return {
    containerStyle: {
      opacity: choose(card, clamped(progress, 0, 1), opacity),
      transform: [{ translateY: choose(card, clamped(progress, height, 0), 0) }, ...transform],
    },
  }
}

function forSlideFromBottom({ current, layouts }: StackCardInterpolationProps) {
  return {
    cardStyle: isMotionReduced()
      ? { opacity: clamped(current.progress, 0, 1) }
      : { transform: [{ translateY: clamped(current.progress, layouts.screen.height, 0) }] },
    overlayStyle: { backgroundColor: COLORS.DARK_TAUPE, opacity: clamped(current.progress, 0, 0.55) },
  }
}

/** The card fades in at the very end: until then the shared elements move from one screen to the other. */
const forSmallFade = ({ current }: StackCardInterpolationProps) => ({
  cardStyle: {
    opacity: current.progress.interpolate({ inputRange: [0, 0.9, 1], outputRange: [0, 0, 1], extrapolate: 'clamp' }),
  },
})

/**
 * A screen's own card style replaces the common one, so it repeats `flex: 1`, without which lists do not scroll in a
 * browser.
 */
const card = (backgroundColor: string) => ({ cardStyle: { flex: 1, backgroundColor } })

const withGesture =
  (options: ScreenOptions): ScreenOptions =>
  screen => ({ ...options(screen), gestureEnabled: IS_IOS })

export const getBaseScreenOptions: ScreenOptions = () =>
  IS_IOS && !isMotionReduced()
    ? { gestureEnabled: false }
    : { gestureEnabled: false, cardStyleInterpolator: forScaleFromCenter }
export const getBaseScreenOptionsGesture = withGesture(getBaseScreenOptions)

export const getChapterScreenOptions: ScreenOptions = () => ({
  gestureEnabled: false,
  cardStyleInterpolator: forChapter,
})

export const getFadeScreenOptions: ScreenOptions = () => ({ gestureEnabled: false, cardStyleInterpolator: forFade })

export const getFadeScreenOptionsWithTransparent: ScreenOptions = () => ({
  gestureEnabled: false,
  detachPreviousScreen: true,
  cardStyleInterpolator: forFade,
  ...card(getColorAlpha(COLORS.DARK_TAUPE, 0.55)),
})

const timing = (duration: number) => ({ animation: 'timing' as const, config: { duration } })

const insightTransitionScreenOptions = (duration: number): StackNavigationOptions => ({
  gestureEnabled: false,
  cardOverlayEnabled: false,
  // The screen below shows while the page is pulled away.
  detachPreviousScreen: false,
  cardStyleInterpolator: forSmallFade,
  transitionSpec: { open: timing(duration), close: timing(duration) },
  ...card(COLORS.TRANSPARENT),
})

export const getFeedTransitionScreenOptions: ScreenOptions = () => insightTransitionScreenOptions(DURATION_FADE_FEED)

export const getStoryTransitionScreenOptions: ScreenOptions = screen =>
  screen.route.params?.story?.disableShared
    ? getBaseScreenOptionsGesture(screen)
    : insightTransitionScreenOptions(DURATION_FADE_STORY)

export const getHabitInfoTransitionScreenOptions: ScreenOptions = screen =>
  screen.route.params?.fromRoute === ROUTES.GOAL_COMPLETED
    ? getBaseScreenOptions(screen)
    : getFeedTransitionScreenOptions(screen)

export const getScreenOptionsVisualMotivation: ScreenOptions = screen =>
  screen.route.params?.sharingAnimation ? getFeedTransitionScreenOptions(screen) : getBaseScreenOptions(screen)

export const getSlideScreenOptionsGesture: ScreenOptions = screen =>
  screen.route.params?.withSlideAnimation
    ? { gestureEnabled: false, cardStyleInterpolator: forSlideFromBottom }
    : getBaseScreenOptionsGesture(screen)

export const getModalScreenOptions: ScreenOptions = () => ({
  presentation: 'transparentModal',
  cardStyleInterpolator: forSlideFromBottom,
  gestureDirection: 'vertical',
  gestureEnabled: true,
  gestureResponseDistance: SCREEN.height,
  cardOverlayEnabled: true,
  ...card(COLORS.TRANSPARENT),
})
