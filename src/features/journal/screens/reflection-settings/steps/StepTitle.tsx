import { useMemo, type ReactNode } from 'react'
import { Animated, StyleSheet, type StyleProp, type TextStyle } from 'react-native'
import { useReducedMotion } from '@/ui/animations/reduced-motion'
import { TitleComponent } from '@/ui/text/TitleComponent'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

/** How far a step has come in, from 0 to 1. */
export type StepProgress = Animated.Value

export const between = (progress: StepProgress, start: number, end: number, from = 0, to = 1) =>
  progress.interpolate({ inputRange: [start, end], outputRange: [from, to], extrapolate: 'clamp' })

type Props = {
  animValue: StepProgress
  /** At this progress the title is fully there. */
  end: number
  style?: StyleProp<TextStyle>
  children: ReactNode
}

const WAY = 60

/** What a step asks. It comes down into its place. */
export function StepTitle({ animValue, end, style, children }: Props) {
  const isReduced = useReducedMotion()
  const movement = useMemo(
    () => ({
      opacity: between(animValue, 0, end),
      transform: [{ translateY: between(animValue, 0, end, isReduced ? 0 : -WAY, 0) }],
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
