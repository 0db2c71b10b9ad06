/*
 * Shows the step that `useSteps` names by looking it up in a table of components and giving the
 * chosen one `onNext` as its sole prop. The hook also supplies the opacity and the two flags used
 * around the step, so moving on is driven from one place and the steps only call back. The loader
 * is a sibling of the animated view, so the step's opacity doesn't dim it.
 */
import type { ComponentType } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import type { OnboardingStep } from '@/features/onboarding/state/steps'
import { FullScreenLoaderComponent } from '@/ui/animations/FullScreenLoaderComponent'
import { COLORS } from '@/ui/theme/colors'
import { AddNameScreen } from './AddNameScreen'
import { Gender } from './Gender'
import { LandingComponent } from './landing/LandingComponent'
import { MagicComponent } from './magic/MagicComponent'
import { Notification } from './notification/Notification'
import { OnboardingSupport } from './OnboardingSupport'
import { ProgramComponent } from './program/ProgramComponent'
import { Onboarding } from './questions/Onboarding'
import { ScreenMessage } from './ScreenMessage'
import type { StepProps } from './step-props'
import { useKnownPerson } from './use-known-person'
import { useSteps } from './use-steps'
import { WelcomeScreen } from './welcome/WelcomeScreen'
import { Years } from './Years'

/** Also a route. `screens.ts` imports it from here, because `import()` can't load a part of another lazy bundle. */
export { OnboardingSupport } from './OnboardingSupport'

/**
 * The `Record` type makes the compiler demand a component for each `OnboardingStep`, so a new step
 * name can't be added without its screen. The order of the entries has no effect.
 */
const STEP_SCREENS: Record<OnboardingStep, ComponentType<StepProps>> = {
  WELCOME: WelcomeScreen,
  ADD_NAME: AddNameScreen,
  GENDER: Gender,
  YEARS: Years,
  SUPPORT: OnboardingSupport,
  QUESTIONS: Onboarding,
  PROGRAM: ProgramComponent,
  MAGIC: MagicComponent,
  LANDING: LandingComponent,
  NOTIFICATION: Notification,
  MESSAGE: ScreenMessage,
}

/** The onboarding for new people, one step at a time. */
export function OnboardingIntro() {
  // While `isMoving` is true the step takes no touches, so a second tap during the change can't
  // call `onNext` again.
  const { step, opacity, isMoving, isEnding, onNext } = useSteps()
  useKnownPerson()
  // The capital letter matters, because JSX reads a lower-case tag as a native element. Another
  // step means another component type, so React unmounts the old screen and its local state is
  // lost.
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
