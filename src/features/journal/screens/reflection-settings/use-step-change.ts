import { useEffect, useMemo, useRef, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { parallel, sequence, timing, type AnimationHandle } from '@/ui/animations/combinators'
import { isMotionReduced } from '@/ui/animations/reduced-motion'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'
import type { Position, Step } from '@/features/journal/state/wizard'

/** Where the parts stand on each step: 1 for shown, 0 for hidden; a question without its field is half of its step. */
type Rest = { step: number; card: number; title: number }
const SHOWN: Rest = { step: 1, card: 1, title: 0 }
const HALF: Rest = { step: 0.5, card: 1, title: 0 }
const WRITING: Rest = { step: 1, card: 0, title: 0 }
const RESTS: Record<Step, Rest> = {
  MOOD: SHOWN,
  SPHERE: SHOWN,
  QUESTION: HALF,
  ANSWER: WRITING,
  TITLE: HALF,
  ENTER_TITLE: WRITING,
  FINISH: { step: 0, card: 1, title: 1 },
}

const isQuestion = (step: Step) => step === 'QUESTION' || step === 'TITLE'
/** A question and its field are one step that opens and closes. */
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

/** Movements of the single parts. One that leads to where its part already stands takes no time. */
function createMoves({ step, card, title, button }: Values) {
  const places = new Map<Animated.Value, number>()
  const run = (value: Animated.Value, toValue: number, duration: number, easing = Easing.linear): AnimationHandle => {
    const way = timing(value, { toValue, duration: isMotionReduced() ? 1 : duration, easing })
    return {
      start(onEnd) {
        if (places.get(value) === toValue) return onEnd?.({ finished: true })
        places.delete(value)
        way.start(end => {
          if (end.finished) places.set(value, toValue)
          onEnd?.(end)
        })
      },
      stop: way.stop,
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
  /** The mood step has a button only once a face is chosen. */
  hasMood: boolean
  /** The screen comes in with its parts, one after the other. */
  isOpening: boolean
}

/** Glides from one step of the wizard to the next. `shown` is the step that is drawn while that goes on. */
export function useStepChange({ target, hasMood, isOpening }: Options) {
  const controller = useAnimationController()
  const [shown, setShown] = useState(target)
  const [phase, setPhase] = useState<Phase>(isOpening ? 'opening' : 'rest')
  const [hasOpened, setHasOpened] = useState(!isOpening)
  const [values] = useState(() => {
    const rest = isOpening ? { step: 0, card: 0, title: 0 } : RESTS[target.currentStep]
    return {
      step: new Animated.Value(rest.step),
      card: new Animated.Value(rest.card),
      title: new Animated.Value(rest.title),
      button: new Animated.Value(isOpening || (target.currentStep === 'MOOD' && !hasMood) ? 0 : 1),
    }
  })

  const move = useMemo(() => createMoves(values), [values])
  const isButtonShown = (step: Step) => step !== 'MOOD' || hasMood

  const open = useLatestCallback(async () => {
    const rest = RESTS[target.currentStep]
    const parts = sequence([move.card(rest.card), move.step(rest.step), move.title(rest.title)])
    const { finished } = await controller.start(parts)
    setHasOpened(true)
    if (finished) setPhase('rest')
  })

  const leave = useLatestCallback(async () => {
    const to = RESTS[target.currentStep]
    setPhase('leaving')
    const way = isSameQuestion(shown, target)
      ? parallel([move.step(to.step, 500), move.card(to.card)])
      : sequence([move.title(0), move.step(0, isQuestion(shown.currentStep) ? 500 : 1000)])
    const { finished } = await controller.start(parallel([way, move.button(0)]))
    if (!finished) return
    setPhase('entering')
    setShown({ ...target })
  })
  /** Once the new step is drawn: a value stops when nothing of the old one is left that it moves. */
  const enter = useLatestCallback(async () => {
    const to = RESTS[shown.currentStep]
    const way = sequence([move.card(to.card), move.title(to.title), move.step(to.step)])
    const { finished } = await controller.start(parallel([way, isButtonShown(shown.currentStep) && move.button(1)]))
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
    // Each new step starts one change, whatever else is drawn anew.
  }, [currentStep, currentQuestion, leave, open, isOpening])

  const wantsButton = isButtonShown(currentStep)
  useEffect(() => {
    if (phase === 'rest') void controller.start(move.button(wantsButton ? 1 : 0), 'button')
  }, [phase, wantsButton, controller, move])

  return {
    shown,
    values,
    hasOpened,
    /** The step that is drawn takes no more presses. One that still comes in does: nobody has to wait for it. */
    isLocked: phase === 'leaving' || phase === 'opening',
    isAtRest: phase === 'rest' && isSame(shown, target),
  }
}
