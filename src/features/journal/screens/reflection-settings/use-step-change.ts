import { useEffect, useMemo, useRef, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { parallel, sequence, timing, type AnimationHandle } from '@/ui/animations/combinators'
import { isMotionReduced } from '@/ui/animations/reduced-motion'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import type { Position, Step } from '@/features/journal/state/wizard'

/**
 * The final values of the animated parts on each step: 1 is shown, 0 is hidden. At 0.5 a step shows its question
 * without the field.
 */
type Layout = { step: number; card: number; title: number }
const SHOWN: Layout = { step: 1, card: 1, title: 0 }
const HALF: Layout = { step: 0.5, card: 1, title: 0 }
const WRITING: Layout = { step: 1, card: 0, title: 0 }
const LAYOUTS: Record<Step, Layout> = {
  MOOD: SHOWN,
  SPHERE: SHOWN,
  QUESTION: HALF,
  ANSWER: WRITING,
  TITLE: HALF,
  ENTER_TITLE: WRITING,
  FINISH: { step: 0, card: 1, title: 1 },
}

const isQuestion = (step: Step) => step === 'QUESTION' || step === 'TITLE'
/** A question and its field belong together and are animated as one step. */
const SUBJECTS: Partial<Record<Step, string>> = {
  QUESTION: 'answer',
  ANSWER: 'answer',
  TITLE: 'title',
  ENTER_TITLE: 'title',
}
const isSameQuestion = (from: Position, to: Position) => {
  const subject = SUBJECTS[from.currentStep]
  return subject !== undefined && subject === SUBJECTS[to.currentStep] && from.currentQuestion === to.currentQuestion
}

const isSame = (one: Position, other: Position) =>
  one.currentStep === other.currentStep && one.currentQuestion === other.currentQuestion

type Values = Record<'step' | 'card' | 'title' | 'button', Animated.Value>

/** Creates the animations of the parts. An animation to the current value finishes at once. */
function createMoves({ step, card, title, button }: Values) {
  const places = new Map<Animated.Value, number>()
  const run = (value: Animated.Value, toValue: number, duration: number, easing = Easing.linear): AnimationHandle => {
    const animation = timing(value, { toValue, duration: isMotionReduced() ? 1 : duration, easing })
    return {
      start(onEnd) {
        if (places.get(value) === toValue) return onEnd?.({ finished: true })
        places.delete(value)
        animation.start(end => {
          if (end.finished) places.set(value, toValue)
          onEnd?.(end)
        })
      },
      stop: animation.stop,
    }
  }
  return {
    step: (toValue: number, duration = 1000 * toValue) => run(step, toValue, duration),
    card: (toValue: number) => run(card, toValue, 500),
    title: (toValue: number) => run(title, toValue, 500),
    button: (toValue: number) => run(button, toValue, 350, Easing.ease),
  }
}

type Phase = 'opening' | 'leaving' | 'entering' | 'rest'

type Options = {
  target: Position
  /** A mood is chosen. Before that the mood step has no button. */
  hasMood: boolean
  /** The parts appear one after the other when the screen opens. */
  isOpening: boolean
}

/** Animates the change between steps. `shown` is the step that is currently rendered. */
export function useStepChange({ target, hasMood, isOpening }: Options) {
  const controller = useAnimationController()
  const [shown, setShown] = useState(target)
  const [phase, setPhase] = useState<Phase>(isOpening ? 'opening' : 'rest')
  const [hasOpened, setHasOpened] = useState(!isOpening)
  const [values] = useState(() => {
    const layout = isOpening ? { step: 0, card: 0, title: 0 } : LAYOUTS[target.currentStep]
    return {
      step: new Animated.Value(layout.step),
      card: new Animated.Value(layout.card),
      title: new Animated.Value(layout.title),
      button: new Animated.Value(isOpening || (target.currentStep === 'MOOD' && !hasMood) ? 0 : 1),
    }
  })

  const move = useMemo(() => createMoves(values), [values])
  const isButtonShown = (step: Step) => step !== 'MOOD' || hasMood

  const open = useLatestCallback(async () => {
    const layout = LAYOUTS[target.currentStep]
    const parts = sequence([move.card(layout.card), move.step(layout.step), move.title(layout.title)])
    const { finished } = await controller.start(parts)
    setHasOpened(true)
    if (finished) setPhase('rest')
  })

  const leave = useLatestCallback(async () => {
    const to = LAYOUTS[target.currentStep]
    setPhase('leaving')
    const animation = isSameQuestion(shown, target)
      ? parallel([move.step(to.step, 500), move.card(to.card)])
      : sequence([move.title(0), move.step(0, isQuestion(shown.currentStep) ? 500 : 1000)])
    const { finished } = await controller.start(parallel([animation, move.button(0)]))
    if (!finished) return
    setPhase('entering')
    setShown({ ...target })
  })
  /** Runs after the new step is rendered, because an animation stops when the views that use it are unmounted. */
  const enter = useLatestCallback(async () => {
    const to = LAYOUTS[shown.currentStep]
    const animation = sequence([move.card(to.card), move.title(to.title), move.step(to.step)])
    const { finished } = await controller.start(
      parallel([animation, isButtonShown(shown.currentStep) && move.button(1)]),
    )
    if (finished) setPhase('rest')
  })
  useEffect(() => {
    if (phase === 'entering') void enter()
  }, [phase, shown, enter])

  const hasBegun = useRef(false)
  const { currentStep, currentQuestion } = target
  useEffect(() => {
    if (hasBegun.current) void leave()
    else if (isOpening) void open()
    hasBegun.current = true
    // Depends on the step only, so that other updates don't restart the animation.
  }, [currentStep, currentQuestion, leave, open, isOpening])

  const isAtRest = phase === 'rest' && isSame(shown, target)
  const wantsButton = isButtonShown(currentStep)
  useEffect(() => {
    // A step that is about to leave hides the button itself. If that were interrupted, the next step would never come.
    if (isAtRest) void controller.start(move.button(wantsButton ? 1 : 0), 'button')
  }, [isAtRest, wantsButton, controller, move])

  return {
    shown,
    values,
    hasOpened,
    /** Ignore presses while a step disappears. A step that appears can already be used. */
    isLocked: phase === 'leaving' || phase === 'opening',
    isAtRest,
  }
}
