/*
 * Draws a pressable bubble with an arrow, both filled with the same color so that they look like
 * one shape.
 */
import { memo } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { t } from '@/core/texts'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { createShadow } from '@/ui/theme/shadow'

type Props = {
  color?: string
  /**
   * A key that is passed to t, not the text itself.
   */
  i18nText?: string
  onPress?: () => void
  /**
   * Goes to the touchable around both parts, so the arrow moves along with the bubble.
   */
  style?: StyleProp<ViewStyle>
  styleText?: StyleProp<TextStyle>
}

/** A tooltip whose arrow at the top right points to its target. */
export const Tip = memo(function Tip(props: Props) {
  const { color = COLORS.GREYISH_TEAL, i18nText = 'INSIGHT.TIP', onPress, style, styleText } = props
  return (
    <TouchableComponent onPress={onPress} style={style}>
      <View style={[styles.pointer, { backgroundColor: color }]} />
      <View style={[styles.bubble, { backgroundColor: color }]}>
        <TextComponent style={[styles.text, styleText]}>{t(i18nText)}</TextComponent>
      </View>
    </TouchableComponent>
  )
})

/**
 * The arrow is a square turned by 45 degrees. Its centre is at dw(8.5) and the bubble starts at
 * dw(7), so the bubble, drawn after it, covers the lower half and leaves a tip. The size, top and
 * marginTop have to change together.
 */
const styles = StyleSheet.create({
  pointer: {
    position: 'absolute',
    top: dw(2),
    right: dw(15),
    width: dw(13),
    height: dw(13),
    borderRadius: dw(2),
    transform: [{ rotate: '45deg' }],
  },
  bubble: {
    width: dw(170),
    marginTop: dw(7),
    paddingVertical: dw(9),
    paddingHorizontal: dw(15),
    borderRadius: dw(10),
    ...createShadow({ color: COLORS.BLACK, opacity: 0.15, radius: 4, offset: 3 }),
  },
  text: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.WHITE, fontSize: dw(14), lineHeight: dw(19), textAlign: 'center' },
})
