/*
 * Wraps the carousel in the last step of the tour, passing its own props through and fixing the
 * look, the texts and the message's place. When the step ends, the page scrolls back to its top.
 */
import { useAppSelector } from '@/core/store/hooks'
import { STEP_LOOKS } from '@/features/coach/components/first-session/looks'
import { StepTutorial, type StepTutorialProps } from '@/features/coach/components/first-session/StepTutorial'
import { getHasSecondStep } from '@/features/onboarding/state/first-session-selectors'
import { FIRST_SESSION_FLOW_STEPS } from '@/features/onboarding/state/first-session-steps'
import { dw } from '@/ui/theme/dimensions'
import { TAB_BAR_FULL_HEIGHT } from '@/ui/theme/tab-bar'

/** The last step of the coach's tour, about the content carousel. */
export function TutorialThirdComponent(props: StepTutorialProps) {
  // This step is the last one, so the same number serves as its position and as the total: 3 of 3
  // with the second step, 2 of 2 without it.
  const count = useAppSelector(getHasSecondStep) ? 3 : 2
  return (
    <StepTutorial
      {...props}
      flowStep={FIRST_SESSION_FLOW_STEPS.COACH_3}
      look={STEP_LOOKS.aboveInsights}
      texts={3}
      step={count}
      count={count}
      messagePosition="top"
      messageOffset={dw(-20)}
      overScroll={TAB_BAR_FULL_HEIGHT}
      onEnd={() => props.scrollTo?.({ y: 0 })}
    />
  )
}
