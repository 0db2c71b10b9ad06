/*
 * Draws a `SignButton` with a back arrow: the white picture is chosen here, while the other
 * colours are looked up through `PrevButton.getIcon`.
 */
import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { t } from '@/core/texts'
import { IMAGES } from '@/ui/pictures/images'
import { dw } from '@/ui/theme/dimensions'
import { HIT_SLOP_10, HIT_SLOP_15 } from '@/ui/theme/hit-slops'
import { ICON_COLOR_NAMES, type IconColorName } from '@/ui/theme/icon-colors'
import { PrevButton } from './PrevButton'
import { SignButton, type SignButtonProps } from './SignButton'

type Props = Omit<SignButtonProps, 'iconStyle'> & { iconColor?: IconColorName }

/** A back arrow at the right end of its parent. Unlike `PrevButton` it only calls `onPress`. */
export const BackButton = memo(function BackButton({ iconColor = ICON_COLOR_NAMES.BROWN, style, ...rest }: Props) {
  // The remaining props are spread first, so a caller can't replace the icon, the label or the hit
  // slop set below. With `hasBg` the smaller of the two hit slops is used.
  return (
    <SignButton
      {...rest}
      icon={iconColor === ICON_COLOR_NAMES.WHITE ? IMAGES.ICON_BACK_WHITE : PrevButton.getIcon(iconColor)}
      accessibilityLabel={t('CONTROLS.BACK')}
      hitSlop={rest.hasBg ? HIT_SLOP_10 : HIT_SLOP_15}
      style={[styles.body, style]}
    />
  )
})

const styles = StyleSheet.create({
  body: { alignSelf: 'flex-end', marginLeft: dw(10) },
})
