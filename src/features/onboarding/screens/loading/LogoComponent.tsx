import { useEffect, useState } from 'react'
import { Animated, Easing, StyleSheet } from 'react-native'
import { AE } from '@/core/analytics/names'
import { Vector } from '@/platform/vector-animation/Vector'
import type { VectorData } from '@/platform/vector-animation/types'
import { jump, loop, sequence, timing } from '@/ui/animations/combinators'
import { isMotionReduced } from '@/ui/animations/reduced-motion'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { trackSplash } from './track-splash'

/** Most starts are faster, and a logo that is visible for a moment only flickers. */
const DELAY = 1000
/** The lighthouse rises up to the first value; the part between the two, one turn of the beam, is looped. */
const RISEN = 0.3
const TURNED = 0.62

/** The loading animation, shown when the start takes longer. */
export function LogoComponent() {
  const [logo, setLogo] = useState<VectorData | null>(null)
  const [progress] = useState(() => new Animated.Value(0))
  const controller = useAnimationController()

  useEffect(() => {
    const load = () =>
      import('../../../../../assets/animations/logo.json').then(
        file => setLogo(file.default),
        () => undefined, // offline, the screen stays white
      )
    const timer = setTimeout(load, DELAY)
    return () => clearTimeout(timer)
  }, [])

  useEffect(() => {
    if (!logo) return
    const move = (toValue: number, duration: number) =>
      timing(progress, { toValue, duration, easing: Easing.linear, useNativeDriver: false })
    trackSplash(AE.SPLASH.anim_logo.start, { onboarding: false })
    void controller.start(move(RISEN, 2999.7)).then(({ finished }) => {
      trackSplash(AE.SPLASH.anim_logo.finish, { onboarding: false, finished })
      if (finished && !isMotionReduced()) {
        void controller.start(loop(sequence([move(TURNED, 2133.12), jump(progress, RISEN)])))
      }
    })
  }, [controller, logo, progress])

  return logo && <Vector source={logo} progress={progress} fit="cover" style={styles.logo} />
}

const styles = StyleSheet.create({ logo: { width: '100%', aspectRatio: 886 / 600, overflow: 'hidden' } })
