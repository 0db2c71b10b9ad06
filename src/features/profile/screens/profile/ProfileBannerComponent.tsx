/*
 * Draws a wide banner with a title and a subtitle on top of a picture, and leaves the action to
 * the caller.
 */
import { memo } from 'react'
import { Image, StyleSheet } from 'react-native'
import { t } from '@/core/texts'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import type { Picture } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { PAPER_SHADOW } from '@/ui/theme/shadow'

const PICTURES = {
  INVITE: require('./banner-invite.webp') as Picture,
  JOURNAL: require('./banner-journal.webp') as Picture,
}

/**
 * A null or missing subTitle falls back to the standard text of the type. An empty string is kept
 * and leaves the line blank.
 */
type Props = { type: keyof typeof PICTURES; subTitle?: string | null; onPress: () => unknown }

/**
 * memo compares props by identity, so a render is skipped only if the caller passes the same
 * onPress function again.
 */
export const ProfileBannerComponent = memo(function ProfileBannerComponent({ type, subTitle = null, onPress }: Props) {
  return (
    <TouchableComponent onPress={onPress} opacityPressed={0.7} style={styles.banner}>
      <Image source={PICTURES[type]} style={styles.picture} />
      <TextComponent style={styles.title}>{t(`PROFILE.BANNER.${type}.TITLE`)}</TextComponent>
      <TextComponent style={styles.subtitle}>{subTitle ?? t(`PROFILE.BANNER.${type}.SUBTITLE`)}</TextComponent>
    </TouchableComponent>
  )
})

/**
 * The picture is absolute and comes first in the banner, so the texts lie above it. Its height and
 * radius repeat those of the banner and have to change with them.
 */
const styles = StyleSheet.create({
  banner: {
    justifyContent: 'center',
    height: dw(90),
    marginBottom: dw(10),
    paddingLeft: dw(20),
    // Space for the drawing in the background picture.
    paddingRight: dw(140),
    borderRadius: dw(15),
    ...PAPER_SHADOW,
  },
  picture: { position: 'absolute', left: 0, top: 0, width: dw(345), height: dw(90), borderRadius: dw(15) },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(18), letterSpacing: dw(-0.46) },
  subtitle: { marginTop: dw(2), color: COLORS.COCOA, fontSize: dw(12), lineHeight: dw(17) },
})
