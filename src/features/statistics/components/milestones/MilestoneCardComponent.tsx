/*
 * Draws one milestone card whose look depends on a single animated number, 0 for grey and 1 for
 * reached. That number comes either from the caller or from the card's own animation, and it fades
 * the title in, grows the confetti, swaps the stars and turns the day count. Texts, the colour of
 * the count and the spoken label follow isActive instead, so they switch at once.
 */
import { memo, useMemo, type ComponentProps, type ReactNode } from 'react'
import { Animated, Easing, Image, StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { Vector } from '@/platform/vector-animation/Vector'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { PAPER_SHADOW } from '@/ui/theme/shadow'
import { MAX_MILESTONES } from '../../state/milestones-data'

type Props = {
  /** Index in the list of milestones. The first ones have names. */
  index: number
  /** Number of days. */
  value: number
  /** The milestone is reached. */
  isActive: boolean
  /** From 0 to 1. Drives the card instead of its own animation. */
  animValue?: Animated.Value
  style?: ComponentProps<typeof View>['style']
}

const BURST = require('../../../../../assets/animations/burst.json')
/**
 * Picked by index modulo 5, so index 1 shows confetti-2 and index 6 shows it again. Index 0 plays
 * the vector burst instead, which means confetti-1 first appears at index 5.
 */
const CONFETTI = [
  require('./confetti-1.png'),
  require('./confetti-2.png'),
  require('./confetti-3.png'),
  require('./confetti-4.png'),
  require('./confetti-5.png'),
]

/** A milestone: grey at first, coloured and with its name once it is reached. */
export const MilestoneCardComponent = memo(function MilestoneCardComponent(props: Props) {
  const { index, value, isActive, animValue, style } = props
  const isFirst = index === 0
  // Runs even when animValue is given, because hooks can't be called conditionally. The duration
  // of 0 makes a card that stops being active go grey without playing the animation backwards.
  const own = useFollowingValue(isActive, {
    duration: isActive ? 400 : 0,
    easing: Easing.ease,
    // The native driver doesn't support the vector animation of the first card.
    ...(isFirst && { useNativeDriver: false }),
  })
  const reached = animValue ?? own
  // The interpolations are built once for each animated value, so a render with the same value
  // keeps the nodes that are already attached to the views.
  const motion = useMemo(() => createMotion(reached), [reached])
  const streak = t('MILESTONES.STREAK', { streak: value })
  // Only indexes below MAX_MILESTONES have a text of their own. Later cards repeat the streak
  // text, so their label changes its colour but not its words.
  const title = index < MAX_MILESTONES ? t(`MILESTONES.LIST.${index}`) : streak
  // Both labels are mounted all the time, one above the other. The card is therefore a single
  // accessible element, and its spoken name uses the title only once the milestone is reached.
  const state = isActive ? 'REACHED' : 'NOT_REACHED'
  return (
    <View
      accessible
      role="img"
      aria-label={t(`CONTROLS.STATE.${state}`, { name: isActive ? title : streak })}
      style={[styles.card, style]}
    >
      <View style={styles.header}>
        <Label color={COLORS.NEBULA} textColor={COLORS.SEA_2}>
          {streak}
        </Label>
        <Animated.View style={[StyleSheet.absoluteFill, { opacity: reached }]}>
          <Label color={COLORS.DULL_TEAL}>{title}</Label>
        </Animated.View>
      </View>
      <View style={styles.body}>
        <Image source={require('./bg.webp')} style={styles.paint} />
        {isFirst ? (
          <Vector source={BURST} progress={reached} style={styles.confetti} />
        ) : (
          <Animated.Image
            source={CONFETTI[index % CONFETTI.length]}
            style={[styles.confetti, { transform: [{ scale: reached }] }]}
          />
        )}
        <Animated.Image source={require('./star.png')} style={[styles.star, motion.grey]} />
        <Animated.Image source={require('./star-active.png')} style={[styles.star, motion.gold]} />
        <TextComponent isAnimated style={[styles.value, isActive && styles.reached, motion.value]}>
          {value}
        </TextComponent>
      </View>
    </View>
  )
})

type LabelProps = { color: string; textColor?: string; children: ReactNode }

/**
 * Fills the header and keeps to one line, so a long title is cut instead of making the card
 * taller. The cast of the children changes nothing at run time; the card passes translated
 * strings.
 */
function Label({ color, textColor = COLORS.WHITE, children }: LabelProps) {
  return (
    <View style={[styles.label, { backgroundColor: color }]}>
      <TextComponent numberOfLines={1} style={[styles.labelText, { color: textColor }]}>
        {children as string}
      </TextComponent>
    </View>
  )
}

/**
 * Derives all styles from one value to keep them in step. At 0.5 both stars have opacity 0.5 and
 * are turned by 180 degrees, while the number has opacity 0.9 and is raised by half of dw(1).
 */
function createMotion(reached: Animated.Value) {
  const follow = (from: number, to: number) => reached.interpolate({ inputRange: [0, 1], outputRange: [from, to] })
  // A full turn ends in the same position as it began, so the stars and the number stand upright
  // at both 0 and 1.
  const rotate = reached.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] })
  return {
    grey: { opacity: follow(1, 0), transform: [{ rotate }] },
    gold: { opacity: reached, transform: [{ rotate }] },
    value: { opacity: follow(0.8, 1), transform: [{ translateY: follow(0, -dw(1)) }, { rotate }] },
  }
}

/**
 * The stars and the confetti are absolute but have no offsets, so the centring of the body places
 * them behind the number. The paint sets top and left to escape that centring.
 */
const styles = StyleSheet.create({
  card: {
    width: dw(109, true),
    height: dw(125, true),
    borderRadius: dw(15),
    backgroundColor: COLORS.WHITE,
    ...PAPER_SHADOW,
  },
  paint: { position: 'absolute', top: 0, left: 0, width: '100%', height: dw(95), resizeMode: 'stretch' },
  header: {
    minHeight: dw(30),
    overflow: 'hidden',
    borderTopLeftRadius: dw(15),
    borderTopRightRadius: dw(15),
  },
  label: { flex: 1, minHeight: dw(30), alignItems: 'center', justifyContent: 'center', paddingHorizontal: dw(4) },
  labelText: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(12), lineHeight: dw(17) },
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', marginBottom: dw(10) },
  confetti: { position: 'absolute', width: dw(94), height: dw(73.19), resizeMode: 'contain' },
  star: { position: 'absolute', width: dw(45), height: dw(43), resizeMode: 'contain' },
  value: { ...FONT_STYLE.BOLD, color: COLORS.DULL_TEAL },
  reached: { color: COLORS.COCOA },
})
