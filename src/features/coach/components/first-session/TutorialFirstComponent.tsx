import { FIRST_SESSION_FLOW_STEPS } from '@/features/onboarding/state/first-session-steps'
import { dw } from '@/ui/theme/dimensions'
import { STEP_LOOKS } from './looks'
import { StepTutorial, type StepTutorialProps } from './StepTutorial'

type Props = StepTutorialProps & {
  /** The coach's message is large. */
  isBigMessage?: boolean
  /** The tour continues with the banner. */
  hasBanner?: boolean
}

/** The first step of the coach's tour, about her messages. */
export const TutorialFirstComponent = ({ isBigMessage = false, hasBanner = false, ...props }: Props) => (
  <StepTutorial
    {...props}
    {...(isBigMessage ? BIG : SMALL)}
    flowStep={FIRST_SESSION_FLOW_STEPS.COACH_1}
    texts={1}
    step={1}
    count={hasBanner ? 3 : 2}
  />
)

const BIG = {
  look: STEP_LOOKS.besideLargeBubble,
  messagePosition: 'bottom',
  messageOffset: dw(-125),
  // The bubble's tail reaches out of the area.
  roomBelow: dw(10),
} as const
const SMALL = { look: STEP_LOOKS.aboveSmallBubble, messagePosition: 'top', messageOffset: dw(-25) } as const
