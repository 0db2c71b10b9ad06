/*
 * Draws the round card that follows the habits and decides what pressing it does. A card off the
 * centre only asks to be centred; the current one either finishes the first onboarding step or
 * opens habit creation. The same first-session flag also picks the caption and adds a pulsing
 * animation behind the disc. The carousel gets a large disc with picture and caption, the grid a
 * plain one with just the plus.
 */
import { memo } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { AP } from '@/core/analytics/names'
import { APP_STATES } from '@/core/app-status/constants'
import { getAppState } from '@/core/app-status/selectors'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { ADD_HABIT_ID } from '@/features/habits/state/habit-constants'
import { goHabitCreation } from '@/features/habits/state/habit-navigation'
import { useIsFirstSessionStart } from '@/features/onboarding/components/use-is-first-session-start'
import { firstSessionFlowManager } from '@/features/onboarding/state/first-session-flow-manager'
import { FIRST_SESSION_FLOW_STEPS } from '@/features/onboarding/state/first-session-steps'
import { IS_IOS } from '@/platform/device/os'
import { Vector } from '@/platform/vector-animation/Vector'
import { useReducedMotion } from '@/ui/animations/reduced-motion'
import { useIsScreenFocused } from '@/ui/hooks/use-is-screen-focused'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { createShadow } from '@/ui/theme/shadow'

type Props = {
  /** The card is the current one; pressing another one centres it first. */
  active?: boolean
  /** Used in the grid, which shows the caption below the disc. */
  isMultiline?: boolean
  /**
   * Accepts only the id of this card, so a callback that takes any item's id fits too.
   */
  snapToItem?: (id: typeof ADD_HABIT_ID) => void
}

/**
 * The analytics source tells apart presses in the grid and in the carousel.
 */
const { single, multiline } = AP.TODAY.habit.add_click.source

/** The last card: adds a habit, or starts the guided first session. */
export const HabitAdd = memo(function HabitAdd({ active = true, isMultiline = false, snapToItem }: Props) {
  const dispatch = useAppDispatch()
  // Drives both the caption and the press, so the words match what happens. The caption also
  // serves as the accessibility label, which matters in the grid, where no text is drawn inside
  // the disc.
  const isStart = useIsFirstSessionStart()
  const caption = t(`TODAY.ADD_CARD.${isStart ? 'START' : 'ADD'}`)

  // The order matters: a card off the centre must not start anything, even in the first session.
  // Without `snapToItem` such a press does nothing. The grid can leave out `active`, as it
  // defaults to true and the press then acts at once.
  const press = useLatestCallback(() => {
    if (!active) return snapToItem?.(ADD_HABIT_ID)
    if (isStart) return void firstSessionFlowManager.finishCurrStep(FIRST_SESSION_FLOW_STEPS.START)
    dispatch(goHabitCreation(isMultiline ? multiline : single))
  })

  // The pulse comes first so that it lies beneath the disc, and its container ignores touches so
  // that it can't take the press.
  return (
    <View style={styles.card}>
      {isStart ? <Pulse /> : null}
      <TouchableComponent
        style={styles.touchable}
        hasOpacity={active}
        renderToHardwareTextureAndroid
        accessibilityLabel={caption}
        onPress={press}
      >
        <View style={[styles.disc, !isMultiline && styles.largeDisc]}>
          {isMultiline ? null : <Image source={require('../add-disc.webp')} style={styles.sea} fadeDuration={0} />}
          <Image source={IMAGES.ICON_PLUS_GREEN} style={styles.plus} fadeDuration={0} />
          {isMultiline ? null : <TextComponent style={styles.caption}>{caption}</TextComponent>}
        </View>
      </TouchableComponent>
    </View>
  )
})

/**
 * Loops for as long as it is mounted, but pauses when nobody would see it or when the person
 * prefers less motion.
 */
function Pulse() {
  // Each of the three conditions is enough to pause: the app isn't active, another screen has the
  // focus, or motion is reduced.
  const isInFront = useAppSelector(getAppState) === APP_STATES.ACTIVE
  const isFocused = useIsScreenFocused()
  const isStill = useReducedMotion()
  return (
    <View style={styles.pulsePlace}>
      <Vector
        source={require('../../../../../assets/animations/add-pulse.json')}
        isLooped
        isPaused={!isInFront || !isFocused || isStill}
        style={styles.pulse}
      />
    </View>
  )
}

/**
 * `largeDisc` is applied after `disc` and replaces its vertical centring. The picture is
 * positioned absolutely and takes no room, so the plus spans 60 to 90 units from the top and the
 * caption starts at 110. Changing the padding moves both against the picture.
 */
const styles = StyleSheet.create({
  card: { width: '100%', aspectRatio: 1 },
  touchable: { flex: 1, borderRadius: 9999, alignItems: 'center', justifyContent: 'center' },
  disc: {
    width: '84%',
    height: '84%',
    borderRadius: 9999,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.VERY_LIGHT_PINK_FOUR,
    ...createShadow({ color: COLORS.GRAY, opacity: 0.25, radius: 3.84, offset: 2 }),
  },
  // Places the plus on the sun of the picture, and the caption below it.
  largeDisc: { justifyContent: 'flex-start', paddingTop: dw(60) },
  sea: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  plus: { width: dw(30), height: dw(30) },
  caption: {
    ...FONT_STYLE.SEMI_BOLD,
    marginTop: dw(20),
    marginBottom: dw(5),
    fontSize: dw(22),
    lineHeight: dw(29.96),
    letterSpacing: dw(-0.52),
  },
  pulsePlace: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  pulse: { width: dw(302), height: dw(302), transform: [{ scale: IS_IOS ? 1.05 : 1.01 }] },
})
