/*
 * Shows the text greeting: title, coloured words and button, each with its own animated value.
 * `useIntro` plays them on mount, the title first and then the words and the button together. When
 * the slowest part is done it reports the show event and unlocks the button.
 */
import { useState } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { parallel, sequence, timing } from '@/ui/animations/combinators'
import { EDGES_VERTICAL } from '@/ui/theme/safe-area-edges'
import type { WelcomeProps } from './types'
import { useIntro } from './use-intro'
import { WelcomeButtonComponent } from './WelcomeButtonComponent'
import { WelcomeTitleComponent } from './WelcomeTitleComponent'
import { WelcomeWordsComponent } from './WelcomeWordsComponent'
import type { WelcomeWord } from './words'

type Props = WelcomeProps & { data: WelcomeWord[] }

/**
 * Builds the animation without starting it, so that `sequence` and `parallel` can arrange it.
 * `useIntro` starts the whole.
 */
const show = (value: Animated.Value, duration: number) => timing(value, { toValue: 1, duration, easing: Easing.ease })

/** A greeting with a column of coloured words. */
export function WelcomeTextComponent({ data, title, titleBtn, type, onNext, trackShowEvent }: Props) {
  // Kept in state so that the re-render which enables the button finds the same values, still at
  // 1.
  const [values] = useState(() => ({
    title: new Animated.Value(0),
    words: new Animated.Value(0),
    button: new Animated.Value(0),
  }))
  // The title takes 450 ms. The button has faded in at 900 ms, but it stays disabled until the
  // words are done at 1050 ms, because `parallel` ends with its longest part.
  const hasEnded = useIntro(
    () => sequence([show(values.title, 450), parallel([show(values.words, 600), show(values.button, 450)])]),
    trackShowEvent,
  )
  return (
    <SafeAreaView edges={EDGES_VERTICAL} style={styles.screen}>
      <WelcomeTitleComponent animationValue={values.title} title={title} />
      <View style={styles.words}>
        <WelcomeWordsComponent animationValue={values.words} data={data} type={type} />
      </View>
      <WelcomeButtonComponent
        animationValue={values.button}
        disabled={!hasEnded}
        onPress={onNext}
        title={titleBtn}
        type={type}
      />
    </SafeAreaView>
  )
}

/**
 * The words take all the height left between title and button, and are centred in it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  words: { flex: 1, justifyContent: 'center' },
})
