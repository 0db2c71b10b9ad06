/*
 * Shows the picture greeting and plays its entrance once. Two animated values drive everything:
 * one fades in the title, pictures and button, the other moves the coach and then reveals the
 * words around it. `useIntro` starts both on mount, and its result keeps the button disabled until
 * both have finished. The coach's data arrives separately through a dynamic import, so the
 * entrance may already be running, or over, when the coach first appears.
 */
import { useEffect, useState } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { t } from '@/core/texts'
import { Vector } from '@/platform/vector-animation/Vector'
import type { VectorData } from '@/platform/vector-animation/types'
import { delay, parallel, sequence, timing } from '@/ui/animations/combinators'
import { IMAGES, type Picture } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { EDGES_VERTICAL } from '@/ui/theme/safe-area-edges'
import type { WelcomeProps } from './types'
import { useIntro } from './use-intro'
import { WelcomeButtonComponent } from './WelcomeButtonComponent'
import { WelcomeTitleComponent } from './WelcomeTitleComponent'
import { COLORS_TEXT_V2 } from './words'

/** A greeting with the coach, who appears and waves. */
export function WelcomeAnimationsComponent({ title, titleBtn, type, onNext, trackShowEvent }: WelcomeProps) {
  const [coach, setCoach] = useState<VectorData | null>(null)
  // Created in a state initialiser, so the same two values survive each re-render. New ones would
  // start at 0 again and drop the progress made so far.
  const [{ fade, progress }] = useState(() => ({ fade: new Animated.Value(0), progress: new Animated.Value(0) }))

  // Loaded on demand, because only some people see it. The button works without it.
  useEffect(() => {
    // The empty rejection handler leaves `coach` at null if loading fails. The scene then shows
    // just the words, and no unhandled rejection is raised.
    import('../../../../../../assets/animations/greeting.json').then(
      file => setCoach(file.default),
      () => undefined,
    )
  }, [])
  // Both branches start together: the fade is done at 500 ms, while `progress` waits 500 ms and
  // then runs for 1100 ms. The button is therefore enabled, and the show event sent, after about
  // 1600 ms. `progress` stays off the native driver because it also feeds `Vector`.
  const hasEnded = useIntro(
    () =>
      parallel([
        sequence([
          delay(500),
          timing(progress, { toValue: 1, duration: 1100, easing: Easing.linear, useNativeDriver: false }),
        ]),
        timing(fade, { toValue: 1, duration: 500, easing: Easing.linear }),
      ]),
    trackShowEvent,
  )
  // The words stay invisible for the first half of the coach's movement. They begin to show at
  // about 1050 ms (500 + 550), and at a progress of 0.75 their opacity is 0.5.
  const wordOpacity = progress.interpolate({ inputRange: [0.5, 1], outputRange: [0, 1] })
  return (
    <SafeAreaView edges={EDGES_VERTICAL} style={styles.screen}>
      <WelcomeTitleComponent animationValue={fade} title={title} isSliding={false} />
      <View style={styles.middle}>
        <Animated.Image source={IMAGES.LOADING_BG} style={[styles.coast, { opacity: fade }]} />
        <Animated.Image source={MEADOW} style={[styles.meadow, { opacity: fade }]} />
        <View style={styles.scene}>
          {coach && <Vector source={coach} progress={progress} style={styles.scene} />}
          {COLORS_TEXT_V2.map(({ localId }, index) => (
            <Animated.View key={localId} style={[styles.word, WORD_PLACES[index], { opacity: wordOpacity }]}>
              <TextComponent style={styles.wordText}>{t(localId)}</TextComponent>
            </Animated.View>
          ))}
        </View>
      </View>
      <WelcomeButtonComponent
        animationValue={fade}
        disabled={!hasEnded}
        onPress={onNext}
        title={titleBtn}
        type={type}
      />
    </SafeAreaView>
  )
}

const MEADOW = require('./meadow.webp') as Picture

/** Below the pictures of the animation. */
const WORD_PLACES = [
  { left: 0, top: dw(62) },
  { right: 0, top: dw(62) },
  { left: 0, top: dw(172) },
  { right: 0, top: dw(172) },
]

/**
 * The scene is 375 wide and a word box 130, which leaves 115 between the left and right columns
 * for the coach. Places are matched to words by index, so a fifth word would get no position from
 * `WORD_PLACES`.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  middle: { flex: 1, justifyContent: 'flex-end' },
  // Both reach below the button, to the end of the screen.
  coast: { position: 'absolute', bottom: -dw(53), width: '100%', height: dw(260) },
  meadow: { position: 'absolute', bottom: -dw(168), width: '100%', height: dw(230) },
  scene: { width: dw(375), height: dw(355), marginBottom: dw(9) },
  word: { position: 'absolute', alignItems: 'center', width: dw(130) },
  wordText: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.COCOA, fontSize: dw(16) },
})
