/*
 * Draws a wide button with an icon at its left and a centred title, in white or, with `isDark`, in
 * black with a white title.
 */
import { Image, StyleSheet } from 'react-native'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import type { Picture } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { createShadow } from '@/ui/theme/shadow'

type Props = { icon: Picture; title: string; onPress: () => void; disabled: boolean; isDark?: boolean }

/**
 * The dark styles follow the basic ones in each list and so replace just the colours.
 */
export function ProviderButton({ icon, title, onPress, disabled, isDark = false }: Props) {
  return (
    <TouchableComponent onPress={onPress} disabled={disabled} style={[styles.button, isDark && styles.dark]}>
      <Image source={icon} style={styles.icon} />
      <TextComponent style={[styles.title, isDark && styles.titleDark]}>{title}</TextComponent>
    </TouchableComponent>
  )
}

/**
 * The radius is half the height, 45 / 2 = 22.5, and both use `dh`, so the ends stay half circles
 * on every screen size. The icon is positioned absolutely and takes no part in the row, which
 * centres the title in the whole width.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: dw(325),
    height: dh(45),
    borderRadius: dh(22.5),
    backgroundColor: COLORS.WHITE,
    ...createShadow({ color: COLORS.GREYISH, opacity: 0.25, radius: 3, offset: 2 }),
  },
  dark: { backgroundColor: COLORS.PROPER_BLACK },
  // At the same place in every button, however long its title is.
  icon: { position: 'absolute', left: dw(20), width: dw(24), height: dw(24) },
  title: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.PROPER_BLACK, fontSize: dw(16), letterSpacing: dw(-0.41) },
  titleDark: { color: COLORS.WHITE },
})
