import { useMemo } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { MoodPicker } from '@/features/journal/components/moods/MoodPicker'
import type { Theme } from '@/features/journal/components/themes'
import type { Mood } from '@/features/journal/state/moods'
import { between } from '@/ui/animations/between'
import { dh, dw } from '@/ui/theme/dimensions'
import { StepTitle, type StepProgress } from './StepTitle'

type Props = {
  title: string
  value: Mood | null
  color: Theme
  animValue: StepProgress
  /** Called with null if the chosen mood was pressed again. */
  onUpdateData: (mood: Mood | null) => void
}

/** Asks for one of the five moods. */
export function MoodStep({ title, value, color, animValue, onUpdateData }: Props) {
  const opacity = useMemo(() => between(animValue, 0.4, 1), [animValue])
  return (
    <View style={styles.step}>
      <StepTitle animValue={animValue} end={0.6} style={styles.title}>
        {title}
      </StepTitle>
      <Animated.View style={[styles.faces, { opacity }]}>
        <MoodPicker
          activeMood={value}
          activeMoodHandler={mood => onUpdateData(mood === value ? null : mood)}
          color={color.name}
        />
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  step: { flex: 1, justifyContent: 'center' },
  title: { fontSize: dw(28), lineHeight: dw(36), letterSpacing: dw(-0.72) },
  // Reserves space for a name in two lines, so that nothing moves when one appears.
  faces: { height: dw(54 + 8 + 2 * 19), marginTop: dh(36) },
})
