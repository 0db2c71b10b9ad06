import { memo } from 'react'
import { Animated, Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { t } from '@/core/texts'
import type { AnimatedNodeInput } from '@/ui/animations/animated-node-input'
import { DoubleBounceLoader } from '@/ui/animations/DoubleBounceLoader'
import { IMAGES } from '@/ui/pictures/images'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { Button } from './Button'

type Props = {
  /** "Continue" when left out. */
  title?: string
  onPress?: () => unknown
  disabled?: boolean
  /** Shows the loader instead of the arrow. The button can still be pressed. */
  isLoading?: boolean
  isShowIcon?: boolean
  /** From 0 (gone) to 1. */
  animationValue?: AnimatedNodeInput
  style?: StyleProp<ViewStyle>
}

const SHOWN = new Animated.Value(1)

/** The orange button that opens the next step, for example of the onboarding. */
export const NextButtonComponent = memo(function NextButtonComponent({
  title = '',
  onPress,
  disabled = false,
  isLoading = false,
  isShowIcon = true,
  animationValue = SHOWN,
  style,
}: Props) {
  const scale = animationValue.interpolate({ inputRange: [0, 1], outputRange: [0.96, 1] })
  const sign = isLoading ? <DoubleBounceLoader /> : <Image source={IMAGES.RIGHT_ARROW} style={styles.arrow} />
  return (
    <Animated.View style={[{ opacity: animationValue, transform: [{ scale }] }, style]}>
      <Button
        size={Button.SIZE.LARGE}
        title={title || t('WELCOME.BTN_NEXT')}
        disabled={disabled}
        onPress={onPress}
        style={[styles.button, isShowIcon && styles.besideSign]}
        InnerComponent={isShowIcon ? <View style={styles.sign}>{sign}</View> : null}
      />
    </Animated.View>
  )
})

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignSelf: 'center',
    width: dw(315),
    marginHorizontal: 0,
    backgroundColor: COLORS.FADED_ORANGE,
  },
  besideSign: { paddingHorizontal: dw(40) },
  arrow: { width: dw(20), height: dw(20) },
  sign: { position: 'absolute', right: dw(15) },
})
