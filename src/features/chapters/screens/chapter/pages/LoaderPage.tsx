import { useState } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { Vector } from '@/platform/vector-animation/Vector'
import { jump, sequence, timing } from '@/ui/animations/combinators'
import { useRepeatedAnimation } from '@/ui/animations/use-repeated-animation'
import { PrevButton } from '@/ui/buttons/PrevButton'
import { TextComponent } from '@/ui/text/TextComponent'
import { dh, dw, HEADER_HEIGHT, HEADER_OFFSET } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { FadeInVertical } from '../../../components/FadeInVertical'
import type { PageProps } from './page-props'

const PLANTS = require('../../../../../../assets/animations/loader.json')
const CYCLE_MS = 3000
/** The frame to show if reduced motion is on. */
const ALL_GROWN = 0.6

type Quote = { QUOTE: string; AUTHOR: string }

/** Shown while the files of a chapter are loading. */
export function LoaderPage({ animValue, showBack, onBack }: PageProps<'loader'>) {
  const [growth] = useState(() => new Animated.Value(ALL_GROWN))
  useRepeatedAnimation(
    () =>
      sequence([
        jump(growth, 0),
        timing(growth, { toValue: 1, duration: CYCLE_MS, easing: Easing.linear, useNativeDriver: false }),
      ]),
    [growth],
  )
  const [{ QUOTE, AUTHOR }] = useState(() => {
    const quotes = t<Quote[]>('CHAPTER.LOADER.QUOTES')
    return quotes[Math.floor(Math.random() * quotes.length)]
  })
  return (
    <View style={styles.page}>
      <FadeInVertical progress={animValue}>
        <Vector source={PLANTS} progress={growth} style={styles.plants} />
      </FadeInVertical>
      <FadeInVertical progress={animValue} window={[0, 0.6]}>
        <TextComponent style={styles.quote}>{QUOTE}</TextComponent>
      </FadeInVertical>
      <FadeInVertical progress={animValue} window={[0.4, 1]}>
        <TextComponent style={styles.author}>{AUTHOR}</TextComponent>
      </FadeInVertical>
      {showBack && (
        <View style={styles.bar}>
          <PrevButton color="BLACK" onPress={onBack} />
        </View>
      )}
    </View>
  )
}

const BAR = HEADER_HEIGHT + HEADER_OFFSET

const styles = StyleSheet.create({
  // The header is hidden on this page.
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', marginTop: -BAR, paddingHorizontal: dw(25) },
  plants: { width: dw(200), height: dw(150) },
  quote: {
    ...FONT_STYLE.SEMI_BOLD_ITALIC,
    fontSize: dw(22),
    lineHeight: dw(22 * 1.45),
    letterSpacing: dw(-0.57),
    textAlign: 'center',
  },
  author: { marginTop: dh(14), fontSize: dw(14), textAlign: 'center' },
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    justifyContent: 'center',
    height: BAR,
    paddingTop: HEADER_OFFSET,
  },
})
