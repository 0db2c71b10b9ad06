import { FIRST_SESSION_FLOW_STEPS } from '@/features/onboarding/state/first-session-steps'
import { dw } from '@/ui/theme/dimensions'
import type { StepLook } from './StepMessage'
import { StepTutorial, type StepTutorialProps } from './StepTutorial'

type Props = StepTutorialProps & {
  /** The coach speaks in the large bubble. */
  isBigMessage?: boolean
  /** The tour goes on to the banner. */
  hasBanner?: boolean
}

/** The first step of the coach's tour: her bubble. */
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

const beside = { marginLeft: dw(-35), marginRight: dw(15) }

const bigGirl: StepLook = {
  picture: require('../big-girl.png'),
  girl: { width: dw(150), height: dw(270) },
  bubble: { ...beside, marginTop: dw(160) },
  isGirlLeft: true,
}
const smallGirl: StepLook = {
  picture: require('../small-girl.png'),
  girl: { width: dw(155), height: dw(255) },
  bubble: { ...beside, marginTop: dw(25) },
  isGirlLeft: true,
}
const BIG = { look: bigGirl, messagePosition: 'bottom', messageOffset: dw(-141) } as const
const SMALL = { look: smallGirl, messagePosition: 'top', messageOffset: dw(-25) } as const
