/*
 * Draws a centred explanation above a picture, over a gradient that fades in towards the bottom.
 * The text depends on whether the page is about a habit or a routine.
 */
import { memo } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { t } from '@/core/texts'
import { LinearGradient } from '@/ui/pictures/LinearGradient'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { VERTICAL_GRADIENT } from '@/ui/theme/gradients'
import type { NameTranslate } from '../texts'

/** Explains these settings at the bottom of the page. */
export const FooterSectionComponent = memo(function FooterSectionComponent(props: { nameTranslate: NameTranslate }) {
  // The safe area inset becomes the picture's bottom margin, which lifts the picture above the
  // system's bottom bar while the gradient still reaches the edge.
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={styles.footer}>
      <LinearGradient {...VERTICAL_GRADIENT} colors={PEACH} style={styles.background} />
      <TextComponent style={styles.text}>{t(`HABIT_EDIT.SECTIONS.FOOTER.${props.nameTranslate}`)}</TextComponent>
      <Image source={require('../bg-bottom.png')} style={[styles.picture, { marginBottom: bottom }]} />
    </View>
  )
})

/**
 * Starts from the same colour at alpha 0, so the gradient has no visible upper edge and no foreign
 * tint.
 */
const PEACH = [getColorAlpha(COLORS.LIGHT_PEACH, 0), COLORS.LIGHT_PEACH] as const

/**
 * With flexGrow and flex-end the footer takes up spare height and keeps its content at the bottom.
 * The negative margin widens it by dw(15) on each side beyond the parent's content area.
 */
const styles = StyleSheet.create({
  footer: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    alignItems: 'center',
    marginHorizontal: -dw(15),
    paddingTop: dw(20),
  },
  background: { position: 'absolute', left: 0, right: 0, bottom: 0, height: dw(152) },
  text: {
    color: COLORS.COCOA,
    fontSize: dw(12),
    lineHeight: dw(16),
    letterSpacing: -dw(0.31),
    textAlign: 'center',
  },
  picture: { width: dw(227), height: dw(90), marginTop: dw(8), resizeMode: 'contain' },
})
