import { FIRST_SESSION_FLOW_STEPS } from '@/features/onboarding/state/first-session-steps'
import { dw } from '@/ui/theme/dimensions'
import type { StepLook } from './StepMessage'
import { StepTutorial, type StepTutorialProps } from './StepTutorial'

/** The second step of the coach's tour: the banner of the habit's story. */
export const TutorialSecondComponent = (props: StepTutorialProps) => (
  <StepTutorial
    {...props}
    flowStep={FIRST_SESSION_FLOW_STEPS.COACH_2}
    look={look}
    texts={2}
    step={2}
    count={3}
    messagePosition="top"
    messageOffset={dw(-25)}
  />
)

const look: StepLook = {
  picture: require('../small-girl.png'),
  girl: { width: dw(150), height: dw(270), transform: [{ scaleX: -1 }] },
  bubble: { justifyContent: 'flex-end', marginBottom: dw(140), marginLeft: dw(15), marginRight: dw(-35) },
  isGirlLeft: false,
}
