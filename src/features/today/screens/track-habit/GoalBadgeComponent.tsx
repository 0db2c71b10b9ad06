/*
 * Floats a badge above the bottom edge that tells how many full days are left until GOAL. The
 * number and the reached flag are both selected from the store. When the flag turns true, an
 * effect fades the badge, and after a completed fade the component renders nothing.
 */
import { useEffect, useState } from 'react'
import { Animated, Easing, Image, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { getCountFullCompletions } from '@/features/habits/state/getters'
import { GOAL, selectIsGoalCompleted } from '@/features/habits/state/goal-selectors'
import { timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { createShadow } from '@/ui/theme/shadow'

/** Counts down the first full days, and fades when the last of them is done. */
export function GoalBadgeComponent() {
  // While it fades it keeps its last text.
  const days = Math.max(1, GOAL - useAppSelector(getCountFullCompletions))
  // Needs its own selector, because `days` can't tell the last day from a reached goal: a
  // difference of 1 and one of 0 both give 1.
  const isReached = useAppSelector(selectIsGoalCompleted)
  const insets = useSafeAreaInsets()
  const controller = useAnimationController()
  // The initialiser runs once, so renders during the fade keep the same value.
  const [opacity] = useState(() => new Animated.Value(1))
  const [isGone, setIsGone] = useState(false)
  useEffect(() => {
    if (!isReached) return
    const fade = controller.start(timing(opacity, { toValue: 0, duration: 500, easing: Easing.ease }))
    // A fade that was stopped reports finished as false, so the badge is removed only after it has
    // become fully transparent.
    void fade.then(({ finished }) => setIsGone(finished))
    // Stops the fade on unmount or when a dependency changes.
    return () => controller.stop()
  }, [controller, opacity, isReached])

  // Must stay below the hooks, which have to run in the same order on every render.
  if (isGone) return null
  // `days` is at least 1, so the plural text never gets a 0.
  const text = days === 1 ? t('GOAL_BADGE.TEXT_ONE') : t('GOAL_BADGE.TEXT', { days })
  return (
    <Animated.View style={[styles.badge, { bottom: insets.bottom + dh(20), opacity }]}>
      <Image source={IMAGES.STAR_M_ACTIVE} style={styles.star} />
      <View style={styles.texts}>
        <TextComponent style={styles.title}>{t('GOAL_BADGE.TITLE')}</TextComponent>
        <TextComponent style={styles.text}>{text}</TextComponent>
      </View>
    </Animated.View>
  )
}

/**
 * The radius is half the height, 31 of 62, which makes the ends round.
 */
const styles = StyleSheet.create({
  badge: {
    ...createShadow({ color: COLORS.TE_PAPA_GREEN, opacity: 0.15, radius: 6, offset: 3 }),
    position: 'absolute',
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    width: dw(345),
    height: dw(62),
    paddingHorizontal: dw(18),
    borderRadius: dw(31),
    backgroundColor: COLORS.EGG_SHELL,
    // Lets touches through to the rows below.
    pointerEvents: 'none',
  },
  star: { width: dw(38), height: dw(36), resizeMode: 'contain' },
  texts: { flex: 1, marginLeft: dw(12) },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(16), lineHeight: dw(22) },
  text: { fontSize: dw(13), lineHeight: dw(18) },
})
