/*
 * Draws a pressable card with a picture and a short title that opens a community's link. While a
 * finger is on it the card loses its shadow, which replaces the usual change of opacity.
 */
import { useState } from 'react'
import { Image, StyleSheet } from 'react-native'
import { t } from '@/core/texts'
import { openLink } from '@/platform/links/links'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { Card } from '@/ui/pictures/Card'
import type { Picture } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

const PICTURES = {
  FACEBOOK: require('./join-facebook.png') as Picture,
  INSTAGRAM: require('./join-instagram.png') as Picture,
}

/**
 * The type picks both the picture and the text: FACEBOOK reads JOIN.FACEBOOK.TITLE_SMALL. A new
 * key in PICTURES therefore needs a text as well.
 */
type Props = { type: keyof typeof PICTURES; link: string; trackEvent?: (() => void) | null }

/** A link to one of the app's communities. */
export function JoinCard({ type, link, trackEvent = null }: Props) {
  const [isPressed, setIsPressed] = useState(false)
  // The event goes first, before the link can take the person out of the app. Nothing waits for
  // the link to open.
  const open = () => {
    trackEvent?.()
    void openLink(link)
  }
  return (
    <TouchableComponent
      onPress={open}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      hasOpacity={false}
    >
      <Card isShadowVisible={!isPressed} style={styles.card}>
        <Image source={PICTURES[type]} style={styles.picture} />
        <TextComponent style={styles.name}>{t(`JOIN.${type}.TITLE_SMALL`)}</TextComponent>
      </Card>
    </TouchableComponent>
  )
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    width: dw(168),
    minHeight: dw(120),
    marginHorizontal: 0,
    paddingVertical: dh(15),
  },
  picture: { width: dw(42), height: dw(42) },
  name: { ...FONT_STYLE.SEMI_BOLD, marginTop: dw(10), fontSize: dw(18), letterSpacing: dw(-0.46) },
})
