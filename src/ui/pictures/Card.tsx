import { memo, type ComponentProps, type ReactNode } from 'react'
import { Animated, StyleSheet, View, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { createShadow } from '@/ui/theme/shadow'

type Props = {
  children?: ReactNode
  isShadowVisible?: boolean
  /** The style holds animated values. */
  isAnimated?: boolean
  style?: ComponentProps<typeof Animated.View>['style']
  onLayout?: (event: LayoutChangeEvent) => void
}

/** The white panel with round corners. */
export const Card = memo(function Card({
  children,
  isShadowVisible = true,
  isAnimated = false,
  style,
  onLayout,
}: Props) {
  const styleList = [styles.card, isShadowVisible && styles.shadow, style]
  if (isAnimated) {
    return (
      <Animated.View style={styleList} onLayout={onLayout}>
        {children}
      </Animated.View>
    )
  }
  return (
    <View style={styleList as StyleProp<ViewStyle>} onLayout={onLayout}>
      {children}
    </View>
  )
})

const styles = StyleSheet.create({
  card: {
    marginHorizontal: dw(15),
    paddingHorizontal: dw(20),
    paddingVertical: dh(32),
    borderRadius: dh(15),
    backgroundColor: COLORS.WHITE,
  },
  shadow: createShadow({ color: COLORS.TE_PAPA_GREEN, opacity: 0.1, radius: 3, offset: 3 }),
})
