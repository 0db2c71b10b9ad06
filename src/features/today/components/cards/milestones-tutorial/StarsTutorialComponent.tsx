/*
 * Shows the row of stars and, during the milestone step of the first session, puts a coach overlay
 * around it. Showing the overlay starts the tour, which brings in the cards and then enables the
 * message button; presses of that button move the tour on. When the tour is finished, the overlay
 * gives up its turn, and its hide event completes the step.
 */
import { memo, type ReactNode } from 'react'
import { useAppSelector } from '@/core/store/hooks'
import { CoachTutorialComponent } from '@/features/coach/components/CoachTutorialComponent'
import { useTipTurn } from '@/features/coach/state/tips'
import { firstSessionFlowManager } from '@/features/onboarding/state/first-session-flow-manager'
import { getIsFirstSessionMilestones } from '@/features/onboarding/state/first-session-selectors'
import { FIRST_SESSION_FLOW_STEPS } from '@/features/onboarding/state/first-session-steps'
import { dw } from '@/ui/theme/dimensions'
import { MessageComponent } from './MessageComponent'
import { MilestonesComponent } from './MilestonesComponent'
import { useMilestonesTour } from './use-milestones-tour'

type Props = {
  /** The row of stars. */
  children: ReactNode
  canExplain: boolean
  /** The habit has reached its first milestone, so its card lights up. */
  hasStar: boolean
}

/** Wraps the row of stars, which the coach explains during the guided first session. */
export const StarsTutorialComponent = memo(function StarsTutorialComponent(props: Props) {
  const isStep = useAppSelector(getIsFirstSessionMilestones)
  // The tour's hooks and state exist only while the step lasts. Entering or leaving the step also
  // remounts the children, because their place in the tree changes.
  return isStep ? <Tour {...props} /> : props.children
})

function Tour({ children, canExplain, hasStar }: Props) {
  const tour = useMilestonesTour()
  const isVisible = useTipTurn('firstSession', canExplain && !tour.isFinished)
  const endStep = () => {
    // It also hides when another screen opens, and continues afterwards.
    if (tour.isFinished) firstSessionFlowManager.finishCurrStep(FIRST_SESSION_FLOW_STEPS.MILESTONE)
  }
  // With a star, the highlighted index is -1 in step 1 and 0 in steps 2 and 3, so the first card
  // changes together with the start of its burst. Without one it stays -1 and the burst has no
  // card to act on.
  return (
    <CoachTutorialComponent
      visible={isVisible}
      wrapperBorderRadius={999}
      wrapperPadding={dw(4)}
      showAlternativeContent={tour.isShowingCards}
      alternativeContent={
        <MilestonesComponent
          animValue={tour.cards}
          animValueMilestone={hasStar ? tour.firstCard : undefined}
          currMilestoneIndex={hasStar && tour.step > 1 ? 0 : -1}
        />
      }
      hideMainWithAlternative={false}
      message={({ animValueShowing }) => (
        <MessageComponent
          animValueChange={tour.message}
          animValueShow={animValueShowing}
          currStep={tour.step}
          disabledBtn={tour.isButtonDisabled}
          onPressBtn={tour.showNextStep}
        />
      )}
      onModalShow={tour.start}
      onModalHide={endStep}
    >
      {children}
    </CoachTutorialComponent>
  )
}
