/*
 * Draws the words as a centred column of coloured labels that fade in as one block. Colours and
 * text keys come from the list, sizes from the greeting's type. The parent owns the animated value
 * and runs it.
 */
import { Animated, StyleSheet } from 'react-native'
import { WELCOME_LIST_TYPE } from '@/core/remote-config/defaults'
import { t } from '@/core/texts'
import { TextComponent } from '@/ui/text/TextComponent'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import type { WelcomeWord } from './words'

type Props = { animationValue: Animated.Value; data: WelcomeWord[]; type: string }

export function WelcomeWordsComponent({ animationValue, data, type }: Props) {
  // The old greeting has six words and gets the smaller size, the new one has four and gets the
  // larger.
  const size = type === WELCOME_LIST_TYPE.OLD ? styles.small : styles.large
  return (
    <Animated.View style={[styles.list, { opacity: animationValue }]}>
      {data.map(({ localId, color, backgroundColor }) => (
        <TextComponent key={localId} maxFontSizeMultiplier={1} style={[styles.word, size, { color, backgroundColor }]}>
          {t(localId)}
        </TextComponent>
      ))}
    </Animated.View>
  )
}

/**
 * `overflow: 'hidden'` lets the rounded corners clip the background of the text. The line height
 * is fixed, which is why the words turn off font scaling. With padding, a one-line label is 40
 * high in the small size (2 + 32 + 6) and 44 in the large one (6 + 32 + 6).
 */
const styles = StyleSheet.create({
  list: { alignItems: 'center', marginHorizontal: dw(20) },
  word: {
    ...FONT_STYLE.BOLD,
    overflow: 'hidden',
    paddingHorizontal: dw(15),
    borderRadius: dw(6),
    lineHeight: dw(32),
    letterSpacing: dw(-0.72),
    textAlign: 'center',
  },
  // The font is taller than the line height, so letters would be clipped at the bottom.
  small: { marginTop: dh(10), paddingTop: dw(2), paddingBottom: dw(6), fontSize: dw(28) },
  large: { marginTop: dw(15), paddingVertical: dw(6), fontSize: dw(30) },
})
