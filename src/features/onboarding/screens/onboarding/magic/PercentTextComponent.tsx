import { memo } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

const PercentTextComponent = memo(function PercentTextComponent({ progress }: { progress: number }) {
  return (
    <TextComponent style={styles.number}>
      {progress}
      <TextComponent style={styles.sign}> %</TextComponent>
    </TextComponent>
  )
})

/** Counts whole percents while its value moves. */
export const PercentTextC = Animated.createAnimatedComponent(({ progress }: { progress: number }) => (
  <PercentTextComponent progress={Math.round(progress)} />
))

const styles = StyleSheet.create({
  number: { ...FONT_STYLE.BOLD, color: COLORS.WHITE, fontSize: dw(44), textAlign: 'center' },
  sign: { ...FONT_STYLE.BOLD, color: COLORS.WHITE, fontSize: dw(22) },
})
