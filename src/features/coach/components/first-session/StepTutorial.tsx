/*
 * Connects one step of the tour to the queue of tips and to the first-session flow. A press
 * doesn't finish the step at once: it sets `isPressed`, which withdraws the request for a turn,
 * and the step is finished when the spotlight has faded out and calls `onHide`.
 */
import { useState, type ComponentProps, type ReactNode } from 'react'
import { firstSessionFlowManager } from '@/features/onboarding/state/first-session-flow-manager'
import type { FirstSessionStep } from '@/features/onboarding/state/first-session-steps'
import { useTipTurn } from '../../state/tips'
import { TutorialNode } from '../TutorialNode'
import type { StepLook } from './looks'
import { StepMessage, type StepCount } from './StepMessage'

export type StepTutorialProps = Pick<ComponentProps<typeof TutorialNode>, 'scrollTo' | 'style'> & {
  isVisible?: boolean
  children: ReactNode
}

type Props = StepTutorialProps &
  StepCount &
  Pick<ComponentProps<typeof TutorialNode>, 'messagePosition' | 'messageOffset' | 'overScroll' | 'roomBelow'> & {
    flowStep: FirstSessionStep
    look: StepLook
    texts: 1 | 2 | 3
    /** Called when the person has pressed the button. */
    onEnd?: () => void
  }

/**
 * One step of the coach's tour of Today. Only its button ends the step; if it hides for another reason, it is shown
 * again.
 */
export function StepTutorial(props: Props) {
  // What remains in `light` is passed on to `TutorialNode`: the scrolling, the style and the
  // placement of the message.
  const { flowStep, look, texts, step, count, isVisible = false, onEnd, children, ...light } = props
  // Remembers during the fade-out that the button was the reason for hiding.
  const [isPressed, setIsPressed] = useState(false)
  const hasTurn = useTipTurn('firstSession', isVisible && !isPressed)
  const endStep = () => {
    // Hidden without a press, for instance because the turn was lost: the flow stays at this step,
    // so it can be shown again.
    if (!isPressed) return
    firstSessionFlowManager.finishCurrStep(flowStep)
    onEnd?.()
    // Reset last, so that the same component can request a turn again if it is still visible.
    setIsPressed(false)
  }
  return (
    <TutorialNode
      {...light}
      visible={hasTurn}
      messageRender={({ animValue }) => (
        <StepMessage
          look={look}
          texts={texts}
          step={step}
          count={count}
          animValue={animValue}
          onPressBtn={() => setIsPressed(true)}
        />
      )}
      onHide={endStep}
    >
      {children}
    </TutorialNode>
  )
}
