import { Animated, StyleSheet, View } from 'react-native'
import { FullScreenLoaderComponent } from '@/ui/animations/FullScreenLoaderComponent'
import { COLORS } from '@/ui/theme/colors'
import { STEP_SCREENS } from './step-screens'
import { useKnownPerson } from './use-known-person'
import { useSteps } from './use-steps'

/** Also a route. `screens.ts` imports it from here, because `import()` can't load a part of another lazy bundle. */
export { OnboardingSupport } from './OnboardingSupport'

/** The onboarding for new people, one step at a time. */
export function OnboardingIntro() {
  const { step, opacity, isMoving, isEnding, onNext } = useSteps()
  useKnownPerson()
  const Step = STEP_SCREENS[step]
  return (
    <View style={styles.screen}>
      <Animated.View style={[styles.step, { opacity, pointerEvents: isMoving ? 'none' : 'auto' }]}>
        <Step onNext={onNext} />
      </Animated.View>
      <FullScreenLoaderComponent isLoading={isEnding} />
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: COLORS.WHITE }, step: { flex: 1 } })
