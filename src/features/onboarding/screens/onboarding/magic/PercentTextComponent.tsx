import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

export const PercentTextComponent = memo(function PercentTextComponent({ progress }: { progress: number }) {
  return (
    <TextComponent style={styles.number}>
      {progress}
      <TextComponent style={styles.sign}> %</TextComponent>
    </TextComponent>
  )
})

const styles = StyleSheet.create({
  number: { ...FONT_STYLE.BOLD, color: COLORS.WHITE, fontSize: dw(44), textAlign: 'center' },
  sign: { ...FONT_STYLE.BOLD, color: COLORS.WHITE, fontSize: dw(22) },
})
