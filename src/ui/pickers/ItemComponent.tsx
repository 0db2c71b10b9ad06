import { memo } from 'react'
import { Animated, StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

type Props = {
  value: string | number
  height: number
  isActive: boolean
  /** 1 in the middle of the wheel, 0 a row away from it and beyond. Without it the row jumps between both looks. */
  nearness?: Animated.AnimatedInterpolation<number>
  style?: StyleProp<TextStyle>
  styleActive?: StyleProp<TextStyle>
}

/** One row of a wheel; it grows and darkens as it comes into the middle. */
export const ItemComponent = memo(function ItemComponent(props: Props) {
  const { value, height, isActive, nearness, style, styleActive } = props
  const opacity = nearness?.interpolate({ inputRange: [0, 1], outputRange: [0.7, 1] }) ?? (isActive ? 1 : 0.7)
  const scale = nearness?.interpolate({ inputRange: [0, 1], outputRange: [0.8, 1] }) ?? (isActive ? 1 : 0.8)
  return (
    <Animated.View style={[styles.row, { height, opacity, transform: [{ scale }] } as ViewStyle]}>
      <TextComponent numberOfLines={1} style={[styles.text, style, isActive && styleActive]}>
        {value}
      </TextComponent>
    </Animated.View>
  )
})

const styles = StyleSheet.create({
  row: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: dw(8) },
  text: {
    ...FONT_STYLE.SEMI_BOLD,
    color: COLORS.BLACK,
    fontSize: dw(22),
    letterSpacing: -dw(0.57),
    textAlign: 'center',
  },
})
