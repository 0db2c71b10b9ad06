import { memo } from 'react'
import { Image, StyleSheet, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native'
import { t } from '@/core/texts'
import type { Picture } from '@/ui/pictures/images'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { createShadow } from '@/ui/theme/shadow'
import { TouchableComponent } from './TouchableComponent'

type Props = {
  /** A white plus when left out. */
  icon?: Picture
  iconStyle?: StyleProp<ImageStyle>
  onPress?: () => unknown
  disabled?: boolean
  accessibilityLabel?: string
  style?: StyleProp<ViewStyle>
}

const PLUS: Picture = require('./icon-plus-white.png')

/** The round floating button at the bottom of a list. */
export const AddButton = memo(function AddButton(props: Props) {
  const { icon = PLUS, iconStyle, onPress, disabled, accessibilityLabel = t('CONTROLS.ADD'), style } = props
  return (
    <TouchableComponent
      onPress={() => onPress?.()}
      disabled={disabled}
      accessibilityLabel={accessibilityLabel}
      style={[styles.body, style]}
    >
      <Image source={icon} style={[styles.icon, iconStyle]} />
    </TouchableComponent>
  )
})

const styles = StyleSheet.create({
  body: {
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-end',
    width: dw(65),
    height: dw(65),
    borderRadius: dw(32.5),
    backgroundColor: COLORS.BLUE_GREEN,
    ...createShadow({ color: COLORS.TE_PAPA_GREEN, opacity: 0.25, radius: 3, offset: 3 }),
  },
  icon: { width: dw(21), height: dw(21), resizeMode: 'contain' },
})
