import { useEffect, useState } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { Vector } from '@/platform/vector-animation/Vector'
import type { VectorData } from '@/platform/vector-animation/types'
import { delay, parallel, sequence, timing } from '@/ui/animations/combinators'
import { IMAGES } from '@/ui/pictures/images'
import { dw } from '@/ui/theme/dimensions'
import { EDGES_VERTICAL } from '@/ui/theme/safe-area-edges'
import type { WelcomeProps } from './types'
import { useIntro } from './use-intro'
import { WelcomeButtonComponent } from './WelcomeButtonComponent'
import { WelcomeTitleComponent } from './WelcomeTitleComponent'

/** A greeting with the coach, who appears and waves. */
export function WelcomeAnimationsComponent({ title, titleBtn, type, onNext, trackShowEvent }: WelcomeProps) {
  const [coach, setCoach] = useState<VectorData | null>(null)
  const [{ fade, progress }] = useState(() => ({ fade: new Animated.Value(0), progress: new Animated.Value(0) }))

  // Loaded on demand, because only some people see it. The button works without it.
  useEffect(() => {
    import('../../../../../../assets/animations/welcome.json').then(
      file => setCoach(file.default),
      () => undefined,
    )
  }, [])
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
  return (
    <View style={styles.screen}>
      <Animated.Image source={IMAGES.LOADING_BG} style={[styles.coast, { opacity: fade }]} />
      <SafeAreaView edges={EDGES_VERTICAL} style={styles.screen}>
        <WelcomeTitleComponent animationValue={fade} title={title} isSliding={false} />
        <View style={styles.middle}>
          <View style={styles.coach}>
            {coach && <Vector source={coach} progress={progress} style={styles.coach} />}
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
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  coast: { position: 'absolute', bottom: 0, width: '100%', height: dw(260) },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  coach: { width: dw(375), height: dw(375) },
})
