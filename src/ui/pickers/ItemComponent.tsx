import { memo, useMemo } from 'react'
import { Animated, StyleSheet, type StyleProp, type TextStyle } from 'react-native'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

type Props = {
  value: string | number
  height: number
  /** The row's index, and the scroll offset of the wheel. */
  index: number
  scrollValue: Animated.Value
  isActive?: boolean
  /** Opacity of rows that are more than one row away from the centre. */
  farOpacity?: number
  style?: StyleProp<TextStyle>
  styleActive?: StyleProp<TextStyle>
}

/** One row of a wheel. It is larger and darker the nearer it is to the centre. */
export const ItemComponent = memo(function ItemComponent(props: Props) {
  const { value, height, index, scrollValue, isActive, farOpacity = 0.7, style, styleActive } = props
  const rowStyle = useMemo(() => {
    const curve = (rows: number[], outputRange: number[]) =>
      scrollValue.interpolate({
        inputRange: rows.map(row => (index + row) * height),
        outputRange,
        extrapolate: 'clamp',
      })
    const opacity = curve([-2, -1, 0, 1, 2], [farOpacity, 0.7, 1, 0.7, farOpacity])
    return { height, opacity, transform: [{ scale: curve([-1, 0, 1], [0.8, 1, 0.8]) }] }
  }, [scrollValue, index, height, farOpacity])
  return (
    <Animated.View style={[styles.row, rowStyle]}>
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
