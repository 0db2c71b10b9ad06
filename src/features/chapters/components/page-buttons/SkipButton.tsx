import { StyleSheet } from 'react-native'
import { t } from '@/core/texts'
import type { PageButton } from '@/features/courses/state/page-records'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { HIT_SLOP_10 } from '@/ui/theme/hit-slops'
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

type Props = PageButtonProps & { button: PageButton }

/** The text button that skips a page. */
export function SkipButton({ button, onPress, disabled, animValue = SHOWN }: Props) {
  return (
    <TouchableComponent
      onPress={onPress}
      disabled={disabled}
      opacityPressed={OPACITY_PRESSED}
      hitSlop={HIT_SLOP_10}
      style={[styles.place, disabled && LET_THROUGH]}
    >
      <TextComponent isAnimated style={[styles.text, button.color && { color: button.color }, getAnimStyle(animValue)]}>
        {t(button.skip_name ?? 'CHAPTER.SKIP_BUTTON')}
      </TextComponent>
    </TouchableComponent>
  )
}

const styles = StyleSheet.create({
  place: { alignSelf: 'center', marginBottom: getMarginBottom(MARGINS.SKIP) },
  text: {
    color: COLORS.COCOA,
    fontSize: dw(18),
    lineHeight: SIZES.SKIP,
    letterSpacing: dw(-0.46),
    textAlign: 'center',
  },
})
