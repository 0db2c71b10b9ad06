/*
 * Draws one goal as a card by handing its props to `AnimationOnbCard` together with a fixed look.
 * The selection stays with the parent, which gets the goal's id back through `onPress`.
 */
import { StyleSheet } from 'react-native'
import { AnimationOnbCard } from '@/features/onboarding/components/AnimationOnbCard'
import type { Goal } from '@/features/onboarding/state/goals'
import type { Picture } from '@/ui/pictures/images'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'

type Props = {
  id: Goal
  title: string
  image: Picture
  isActive?: boolean
  disabled?: boolean
  onPress: (id: Goal, isActive: boolean) => void
}

/** One goal. */
export function OnbCardComponent({ isActive = false, ...goal }: Props) {
  // `isActive` is taken out of the rest so that its default reaches the card instead of undefined.
  // The props after the spread are set here for each goal and cannot be overridden by the caller.
  return (
    <AnimationOnbCard
      {...goal}
      isActive={isActive}
      hasOpacity={false}
      selectedColor={COLORS.DUSTY_ORANGE}
      style={styles.card}
      imageStyle={styles.picture}
      titleStyle={styles.title}
    />
  )
}

const styles = StyleSheet.create({
  card: { minHeight: dw(120), paddingVertical: dw(8) },
  picture: { width: dw(66), height: dw(66), marginBottom: dw(6) },
  title: { paddingHorizontal: dw(8), fontSize: dw(16), letterSpacing: dw(-0.41) },
})
