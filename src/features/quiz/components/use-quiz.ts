/*
 * Drives a quiz from card to card and tells its view what to show and how far it has faded. A step
 * locks the quiz, fades the old card out, sets the new place and lets an effect fade the new card
 * in, which opens the lock again. Answers are kept locally and reach the store only when a quiz
 * that shows its result is unmounted. A quiz opened later starts from that saved state.
 */
import { useEffect, useRef, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { parallel, timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import type { Quiz } from '../state/records'
import { getNextPlace, getPreviousPlace, QUIZ_STEPS, type QuizAnswers, type QuizPlace } from '../state/rules'
import { getQuizSavedState, saveQuizState } from '../state/slice'
import { trackQuizAnswer, trackQuizBack, trackQuizNext, trackQuizShown, type QuizSource } from './quiz-events'

const { START, QUESTION, END } = QUIZ_STEPS

type Options = QuizSource & {
  quiz: Quiz
  /** A neighbour of the open page, which must not report events. */
  isDummy: boolean
  hasButtonAtEnd: boolean
  /** Called before each step. Return true to handle the step yourself; the quiz then stays where it is. */
  onNext?: (from: QuizPlace, to: QuizPlace) => boolean | void
  onPlaceLeft: () => void
  onFinished?: () => void
}

/** The state of a quiz. A finished quiz opens with its result and the given answers. */
export function useQuiz({ quiz, isDummy, hasButtonAtEnd, onNext, onPlaceLeft, onFinished, ...opened }: Options) {
  const dispatch = useAppDispatch()
  // The saved state only gives the first values of the two states below. Later changes in the
  // store do not move an open quiz.
  const saved = useAppSelector(state => getQuizSavedState(state, quiz.id))
  const [answers, setAnswers] = useState<QuizAnswers>(saved?.answers ?? {})
  const [place, setPlace] = useState<QuizPlace>({
    step: saved?.currentStep ?? START,
    question: saved?.currentQuestion ?? 0,
  })

  // Checks for the key, not its value, because 0 is a valid answer: { 0: 0 } gives question 0 a
  // button, and question 1 none.
  const hasButton = ({ step, question }: QuizPlace) =>
    step === QUESTION ? question in answers : step === START || hasButtonAtEnd
  const { pageValue, buttonValue, isButtonReady, isChanging, change } = useQuizFades(hasButton(place), place)
  // The button fades out if the next card has none or belongs to another step. Between two
  // answered questions it stays, from the start card to a question it leaves even if that question
  // has an answer.
  const goTo = (next: QuizPlace) =>
    change(hasButton(place) && (!hasButton(next) || next.step !== place.step), () => {
      setPlace(next)
      onPlaceLeft()
    })

  const tellShown = useLatestCallback(() => {
    trackQuizShown(quiz, place, answers, opened)
    if (place.step === END) onFinished?.()
  })
  // Depends on the fields of the place, so a new object for the same card is not reported again.
  useEffect(() => {
    if (!isDummy) tellShown()
  }, [isDummy, place.step, place.question, tellShown])

  const keepResult = useLatestCallback(() => {
    if (place.step !== END || isDummy) return
    dispatch(saveQuizState({ id: quiz.id, answers, currentQuestion: place.question, currentStep: END }))
  })
  // Returns the callback as the cleanup, so the result is saved on leaving and not while it is
  // shown.
  useEffect(() => keepResult, [keepResult])

  return {
    place,
    answers,
    pageValue,
    hasButton: hasButton(place),
    buttonValue,
    isButtonReady,
    next() {
      if (isChanging.current) return
      // Reported before onNext is asked, so a step the caller handles itself counts too.
      trackQuizNext(quiz, place)
      const to = getNextPlace(place, quiz.questions.length)
      if (!onNext?.(place, to)) goTo(to)
    },
    back() {
      const to = getPreviousPlace(place, quiz.questions.length)
      // There is no previous place on the start card, so nothing is reported there.
      if (!to || isChanging.current) return
      trackQuizBack(quiz, place)
      goTo(to)
    },
    answer(index: number) {
      if (isChanging.current) return
      trackQuizAnswer(quiz, place, index)
      // Replaces an earlier answer to the same question. The place stays, and the first answer
      // makes the button appear.
      setAnswers({ ...answers, [place.question]: index })
    },
  }
}

const FADE = { duration: 400, easing: Easing.ease }

/** Fades out the old card before the new one fades in. The button stays visible if both cards have it. */
function useQuizFades(hasButton: boolean, place: QuizPlace) {
  const controller = useAnimationController()
  const [pageValue] = useState(() => new Animated.Value(1))
  const [buttonValue] = useState(() => new Animated.Value(hasButton ? 1 : 0))
  const [isButtonReady, setIsButtonReady] = useState(hasButton)
  const isChanging = useRef(false)

  // The step is a dependency because the button may have faded out between two cards that both
  // have one. Then hasButton stays true and could not bring it back alone.
  useEffect(() => {
    if (!hasButton) return
    void controller
      .start(timing(buttonValue, { toValue: 1, ...FADE }), 'button')
      .then(({ finished }) => finished && setIsButtonReady(true))
  }, [controller, buttonValue, hasButton, place.step])

  // Starts after the new card is rendered, because an animation stops when no view uses its value.
  useEffect(() => {
    // Opens the lock only after a complete fade. The effect depends on the place object, so it
    // also runs after a step from the result to itself, where the fields stay equal.
    void controller.start(timing(pageValue, { toValue: 1, ...FADE })).then(({ finished }) => {
      if (finished) isChanging.current = false
    })
  }, [controller, pageValue, place])

  const change = async (isButtonLeaving: boolean, apply: () => void) => {
    isChanging.current = true
    if (isButtonLeaving) {
      // Stops a fade-in that still runs, so that it cannot mark the button as ready after the next
      // line.
      controller.stop('button')
      setIsButtonReady(false)
    }
    const leave = parallel(
      [pageValue, isButtonLeaving && buttonValue].map(value => value && timing(value, { toValue: 0, ...FADE })),
    )
    const { finished } = await controller.start(leave)
    // The place changes only once the old card is invisible; an interrupted fade leaves it as it
    // is.
    if (finished) apply()
  }
  return { pageValue, buttonValue, isButtonReady, isChanging, change }
}
