import { useMemo, type ReactNode } from 'react'
import { Animated, StyleSheet, type StyleProp, type TextStyle } from 'react-native'
import { between } from '@/ui/animations/between'
import { useReducedMotion } from '@/ui/animations/reduced-motion'
import { TitleComponent } from '@/ui/text/TitleComponent'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

/** Progress of a step's entrance animation, from 0 to 1. */
export type StepProgress = Animated.Value

type Props = {
  animValue: StepProgress
  /** The progress at which the title is fully visible. */
  end: number
  style?: StyleProp<TextStyle>
  children: ReactNode
}

const DISTANCE = 60

/** The title of a step, which slides down into place. */
export function StepTitle({ animValue, end, style, children }: Props) {
  const isReduced = useReducedMotion()
  const movement = useMemo(
    () => ({
      opacity: between(animValue, 0, end),
      transform: [{ translateY: between(animValue, 0, end, isReduced ? 0 : -DISTANCE, 0) }],
    }),
    [animValue, end, isReduced],
  )
  return (
    <TitleComponent isAnimated style={[styles.title, style, movement]}>
      {children}
    </TitleComponent>
  )
}

const styles = StyleSheet.create({
  title: {
    ...FONT_STYLE.SEMI_BOLD,
    marginHorizontal: dw(25),
    fontSize: dw(24),
    lineHeight: dw(32),
    letterSpacing: dw(-0.62),
  },
})
