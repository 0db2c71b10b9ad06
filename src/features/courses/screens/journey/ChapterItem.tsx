/*
 * Draws one chapter of the map as a round icon with a title, in one of three states: done, next or
 * locked. The state follows from `is_completed` and `isCurrent`, and decides the colours, the
 * spoken label and which of the two callbacks a press reaches. A single animated value drives both
 * the size and the glow of the next chapter, so they stay in step.
 */
import { useEffect, useState } from 'react'
import { Animated, Image, StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { IS_ANDROID } from '@/platform/device/os'
import { delay, jump, sequence, timing } from '@/ui/animations/combinators'
import { useRepeatedAnimation } from '@/ui/animations/use-repeated-animation'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { createShadow } from '@/ui/theme/shadow'
import type { JourneyChapter } from '../../state/records'

type Props = {
  chapter: JourneyChapter
  /** The next chapter, which glows. */
  isCurrent?: boolean
  /**
   * For a chapter that is completed or next.
   */
  onPress: (chapter: JourneyChapter) => void
  /**
   * For the others. They can still be pressed, so that the parent can explain why they are locked.
   */
  onLockedPress: (chapter: JourneyChapter) => void
}

/**
 * One beat of 600 ms, up and down. Each call creates new animations, so a sequence can contain
 * several beats.
 */
const createPulse = (value: Animated.Value) => [
  timing(value, { toValue: 1, duration: 300 }),
  timing(value, { toValue: 0, duration: 300 }),
]

export function ChapterItem({ chapter, isCurrent = false, onPress, onLockedPress }: Props) {
  // Created once and kept for the life of the item, so that a new render doesn't interrupt the
  // pulse.
  const [pulse] = useState(() => new Animated.Value(0))
  // A round is a rest of 1200 ms and two beats, 2400 ms in all. The jump to 0 lets each round
  // start from the normal size. Chapters that aren't next have no animation.
  useRepeatedAnimation(
    () => (isCurrent ? sequence([jump(pulse, 0), delay(1200), ...createPulse(pulse), ...createPulse(pulse)]) : null),
    [isCurrent, pulse],
  )
  // Resets the size if the chapter is completed during a pulse.
  useEffect(() => {
    // A pulse stopped at 0.5 would otherwise leave the icon at 1.05 of its size on Android and
    // 1.025 elsewhere.
    if (!isCurrent) pulse.setValue(0)
  }, [isCurrent, pulse])

  const { is_completed, journey_title, journey_active_icon, journey_inactive_icon } = chapter
  const scale = pulse.interpolate({ inputRange: [0, 1], outputRange: [1, IS_ANDROID ? 1.1 : 1.05] })
  // Drawn for the next chapter alone, and never fully out: the opacity is 0.3 at rest and 0.7 at
  // the peak.
  const glow = pulse.interpolate({ inputRange: [0, 1], outputRange: [0.3, 0.7] })
  const isOpen = is_completed || isCurrent
  // The label is built from this, such as "2.3, locked". `isCurrent` is tested first and would win
  // over `is_completed`.
  const state = isCurrent ? 'NEXT' : is_completed ? 'DONE' : 'LOCKED'

  return (
    <TouchableComponent
      onPress={() => (isOpen ? onPress : onLockedPress)(chapter)}
      accessibilityLabel={t(`CONTROLS.STATE.${state}`, { name: journey_title })}
      style={styles.item}
    >
      <Animated.View style={[styles.place, { transform: [{ scale }] }]}>
        {isCurrent && <Animated.View style={[styles.glow, { opacity: glow }]} />}
        <View style={[styles.circle, is_completed && styles.completed, isCurrent && styles.current]}>
          <CachedImage
            source={{ uri: is_completed ? journey_active_icon : journey_inactive_icon }}
            resizeMode="contain"
            style={styles.icon}
          />
        </View>
      </Animated.View>
      <View style={styles.line}>
        {is_completed && <Image source={IMAGES.ICON_DONE_GREEN} style={styles.tick} />}
        <TextComponent style={[styles.title, is_completed && styles.titleCompleted]}>{journey_title}</TextComponent>
      </View>
    </TouchableComponent>
  )
}

/**
 * Shared by the place, the circle and the glow, whose radius of half the size makes them round.
 */
const SIZE = dw(70)

const styles = StyleSheet.create({
  // Wide enough for a tick and three short words.
  item: { alignItems: 'center', width: dw(118) },
  place: { width: SIZE, height: SIZE },
  glow: {
    ...StyleSheet.absoluteFill,
    borderRadius: SIZE / 2,
    ...createShadow({ color: COLORS.DUSTY_ORANGE, opacity: 1, radius: 12 }),
  },
  circle: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    backgroundColor: COLORS.VERY_LIGHT_PINK_FOUR,
  },
  completed: { backgroundColor: COLORS.DUCK_EGG_BLUE },
  current: {
    backgroundColor: COLORS.WHITE,
    borderWidth: IS_ANDROID ? dw(1) : dw(0.5),
    borderColor: IS_ANDROID ? COLORS.SPRUCE : COLORS.VERY_LIGHT_PINK_FOUR,
  },
  icon: { width: dw(31), height: dw(31) },
  line: { flexDirection: 'row', justifyContent: 'center', marginTop: dw(10) },
  tick: { width: dw(12), height: dw(12), marginTop: dw(4), marginRight: dw(4), resizeMode: 'contain' },
  title: { flexShrink: 1, color: COLORS.COCOA, fontSize: dw(14), lineHeight: dw(19), textAlign: 'center' },
  // Keeps the tick beside a title of two lines.
  titleCompleted: { color: COLORS.SPRUCE, textAlign: 'left' },
})
