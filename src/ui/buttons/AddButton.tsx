/*
 * Wraps `IconButton` with a larger circle, a shadow and a default picture, and leaves the press
 * handling to it.
 */
import { memo } from 'react'
import { StyleSheet, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native'
import { t } from '@/core/texts'
import { IMAGES, type Picture } from '@/ui/pictures/images'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { createShadow } from '@/ui/theme/shadow'
import { IconButton } from './IconButton'

type Props = {
  /** A white plus when left out. */
  icon?: Picture
  iconStyle?: StyleProp<ImageStyle>
  /**
   * Called without arguments, so the handler never receives the press event; a press without a
   * handler does nothing.
   */
  onPress?: () => unknown
  disabled?: boolean
  style?: StyleProp<ViewStyle>
}

/** The round floating button at the bottom of a list. */
export const AddButton = memo(function AddButton(props: Props) {
  const { icon = IMAGES.ICON_PLUS_WHITE, iconStyle, onPress, disabled, style } = props
  return (
    <IconButton
      icon={icon}
      iconStyle={[styles.icon, iconStyle]}
      onPress={() => onPress?.()}
      disabled={disabled}
      accessibilityLabel={t('CONTROLS.ADD')}
      style={[styles.body, style]}
    />
  )
})

/**
 * The radius is half of the side, 32.5 of 65, which makes a circle. These values replace the
 * smaller ones of `IconButton`, because that puts the passed style after its own.
 */
const styles = StyleSheet.create({
  body: {
    width: dw(65),
    height: dw(65),
    borderRadius: dw(32.5),
    ...createShadow({ color: COLORS.TE_PAPA_GREEN, opacity: 0.25, radius: 3, offset: 3 }),
  },
  icon: { width: dw(21), height: dw(21), resizeMode: 'contain' },
})
