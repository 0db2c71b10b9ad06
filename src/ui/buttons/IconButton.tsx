/*
 * Centres a picture in a filled circle and passes the other props on to `TouchableComponent`.
 */
import { memo } from 'react'
import { Image, StyleSheet, type ImageStyle, type StyleProp } from 'react-native'
import type { Picture } from '@/ui/pictures/images'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { TouchableComponent, type TouchableProps } from './TouchableComponent'

export type IconButtonProps = Omit<TouchableProps, 'children'> & {
  /** Without an icon nothing is rendered. */
  icon?: Picture | null
  /**
   * There is no default size: without this style the picture is drawn at its own size.
   */
  iconStyle?: StyleProp<ImageStyle>
}

/** A round filled button with one picture. */
export const IconButton = memo(function IconButton({ icon, iconStyle, style, ...rest }: IconButtonProps) {
  if (!icon) return null
  return (
    <TouchableComponent {...rest} style={[styles.body, style]}>
      <Image source={icon} style={iconStyle} />
    </TouchableComponent>
  )
})

/**
 * The radius equals the full side rather than half of it, so a caller may enlarge the button up to
 * twice the size and it stays round.
 */
const styles = StyleSheet.create({
  body: {
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-end',
    width: dw(50),
    height: dw(50),
    borderRadius: dw(50),
    backgroundColor: COLORS.BLUE_GREEN,
  },
})
