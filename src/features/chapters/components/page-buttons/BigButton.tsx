import { Animated, StyleSheet } from 'react-native'
import { t } from '@/core/texts'
import type { PageButton } from '@/features/courses/state/page-records'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { createShadow } from '@/ui/theme/shadow'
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

type Props = PageButtonProps & {
  button: PageButton
  /** There is a skip button below it. */
  isAboveSkip?: boolean
}

/** The large button with a caption at the bottom of a page. */
export function BigButton(props: Props) {
  const { button, onPress, disabled, animValue = SHOWN, isAboveSkip = false } = props
  return (
    <TouchableComponent
      onPress={onPress}
      disabled={disabled}
      opacityPressed={OPACITY_PRESSED}
      style={[styles.place, isAboveSkip && styles.aboveSkip, disabled && LET_THROUGH]}
    >
      <Animated.View style={[styles.face, getAnimStyle(animValue)]}>
        <TextComponent style={styles.caption}>{t(button.name ?? '')}</TextComponent>
      </Animated.View>
    </TouchableComponent>
  )
}

const styles = StyleSheet.create({
  place: { alignSelf: 'center', marginBottom: getMarginBottom(MARGINS.BIG) },
  aboveSkip: { marginBottom: MARGINS.BIG_ABOVE_SKIP },
  face: {
    alignItems: 'center',
    justifyContent: 'center',
    width: dw(285),
    height: SIZES.BIG,
    borderRadius: SIZES.BIG / 2,
    backgroundColor: COLORS.BLUE_GREEN,
    ...createShadow({ color: COLORS.BLUE_GREEN, opacity: 0.25, radius: 3, offset: 3 }),
  },
  caption: { ...FONT_STYLE.BOLD, color: COLORS.WHITE, fontSize: dw(22), letterSpacing: dw(-0.57), textAlign: 'center' },
})
