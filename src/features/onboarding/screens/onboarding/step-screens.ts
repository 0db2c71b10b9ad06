/*
 * Maps each onboarding step to the component that shows it, so that a step name from the state is
 * enough to find its screen.
 */
import type { ComponentType } from 'react'
import type { OnboardingStep } from '@/features/onboarding/state/steps'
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
import { WelcomeScreen } from './welcome/WelcomeScreen'
import { Years } from './Years'

/**
 * The `Record` type demands an entry for each step, so a new step without a screen does not
 * compile. The screens share `StepProps` and may ignore the outcome that `onNext` accepts, as the
 * questions do.
 */
export const STEP_SCREENS: Record<OnboardingStep, ComponentType<StepProps>> = {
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
