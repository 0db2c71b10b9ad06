import { FIRST_SESSION_FLOW_STEPS } from '@/features/onboarding/state/first-session-steps'
import { dw } from '@/ui/theme/dimensions'
import { STEP_LOOKS } from './looks'
import { StepTutorial, type StepTutorialProps } from './StepTutorial'

/** The second step of the coach's tour, about the banner of the habit's story. */
export const TutorialSecondComponent = (props: StepTutorialProps) => (
  <StepTutorial
    {...props}
    flowStep={FIRST_SESSION_FLOW_STEPS.COACH_2}
    look={STEP_LOOKS.aboveBanner}
    texts={2}
    step={2}
    count={3}
    messagePosition="top"
    messageOffset={dw(-25)}
    // As much light below the picture as above it.
    roomBelow={dw(-6)}
  />
)
