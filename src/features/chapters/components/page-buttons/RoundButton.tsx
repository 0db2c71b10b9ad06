import { Animated, Image, StyleSheet, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native'
import { t } from '@/core/texts'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { IMAGES, type Picture } from '@/ui/pictures/images'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import {
  getAnimStyle,
  getMarginBottom,
  LET_THROUGH,
  MARGINS,
  OPACITY_PRESSED,
  SHOWN,
  SIZES,
  type PageButtonProps,
} from './page-button-styles'

type SmallButtonProps = PageButtonProps & {
  rootStyle?: StyleProp<ViewStyle>
  buttonStyle?: StyleProp<ViewStyle>
  /** Shown instead of the arrow. */
  icon?: Picture | null
  iconStyle?: StyleProp<ImageStyle>
  accessibilityLabel?: string
}

/** The round button with an arrow, which opens the next page. */
export function SmallButton({
  onPress,
  disabled,
  animValue = SHOWN,
  rootStyle,
  buttonStyle,
  icon,
  iconStyle,
  accessibilityLabel = t('CONTROLS.NEXT'),
}: SmallButtonProps) {
  return (
    <TouchableComponent
      onPress={onPress}
      disabled={disabled}
      opacityPressed={OPACITY_PRESSED}
      accessibilityLabel={accessibilityLabel}
      style={[styles.small, rootStyle, disabled && LET_THROUGH]}
    >
      <Animated.View style={[styles.smallFace, buttonStyle, getAnimStyle(animValue)]}>
        <Image source={icon ?? IMAGES.ICON_NEXT} style={[styles.next, iconStyle]} />
      </Animated.View>
    </TouchableComponent>
  )
}

/** The round button with a tick. */
export function DoneButton(props: PageButtonProps) {
  return (
    <SmallButton
      {...props}
      icon={IMAGES.ICON_DONE_WHITE}
      accessibilityLabel={t('CONTROLS.DONE')}
      rootStyle={styles.done}
      buttonStyle={styles.doneFace}
      iconStyle={styles.tick}
    />
  )
}

const circle = (size: number): ViewStyle => ({ width: size, height: size, borderRadius: size / 2 })

const styles = StyleSheet.create({
  small: { alignSelf: 'flex-end', marginRight: dw(20), marginBottom: getMarginBottom(MARGINS.SMALL) },
  smallFace: {
    ...circle(SIZES.SMALL),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.BLUE_GREEN,
  },
  next: { width: dw(23), height: dw(17) },
  done: { marginRight: dw(10), marginBottom: getMarginBottom(MARGINS.DONE) },
  doneFace: circle(SIZES.DONE),
  tick: { width: dw(25), height: dw(18) },
})
