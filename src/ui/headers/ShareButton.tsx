/*
 * Wraps the general sign button with a share icon, a label for screen readers and default spacing.
 * The colour only selects the picture.
 */
import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { t } from '@/core/texts'
import { SignButton, type SignButtonProps } from '@/ui/buttons/SignButton'
import { IMAGES } from '@/ui/pictures/images'
import { dh, dw } from '@/ui/theme/dimensions'

/** "SHADOW" is white with a shadow, for photos. */
export const SHARE_BUTTON_COLORS = { WHITE: 'WHITE', BROWN: 'BROWN', SHADOW: 'SHADOW' } as const

type ShareButtonColor = keyof typeof SHARE_BUTTON_COLORS

const ICONS = { WHITE: IMAGES.ICON_SHARE, BROWN: IMAGES.ICON_SHARE_COLORED, SHADOW: IMAGES.ICON_SHARE_SHADOW }

/**
 * The fallback serves a colour that is outside the type at run time.
 */
const getIcon = (color: ShareButtonColor) => ICONS[color] ?? ICONS.BROWN

type Props = SignButtonProps & { color?: ShareButtonColor }

/**
 * The caller's `style` comes last and wins: the compact header removes the top margin this way.
 * The icon and label follow `rest`, so props cannot replace them.
 */
function ShareButtonView({ color = SHARE_BUTTON_COLORS.BROWN, style, iconStyle, ...rest }: Props) {
  return (
    <SignButton
      {...rest}
      icon={getIcon(color)}
      accessibilityLabel={t('CONTROLS.SHARE')}
      style={[styles.body, !rest.hasBg && styles.bare, style]}
      iconStyle={[styles.icon, iconStyle]}
    />
  )
}

/**
 * Attached to the component, `getIcon` gives other code the same picture without rendering a
 * button.
 */
export const ShareButton = Object.assign(memo(ShareButtonView), { getIcon })

const styles = StyleSheet.create({
  body: { marginTop: dh(20), marginRight: dw(10) },
  bare: { alignItems: 'flex-end', width: dw(30), height: dh(30) },
  icon: { width: dw(17), height: dw(17) },
})
