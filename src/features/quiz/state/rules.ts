import type { Quiz, QuizResult } from './records'
import type { QuizSavedState } from './slice'

export const QUIZ_STEPS = { START: 'START', QUESTION: 'QUESTION', END: 'END' } as const
export type QuizStep = (typeof QUIZ_STEPS)[keyof typeof QUIZ_STEPS]

const { START, QUESTION, END } = QUIZ_STEPS
/** In the order in which a person sees them. */
const QUIZ_FLOW: QuizStep[] = [START, QUESTION, END]

/** `question` is an index; on the result it is the last one. */
export type QuizPlace = { step: QuizStep; question: number }
export type QuizAnswers = QuizSavedState['answers']

export function getNextPlace({ step, question }: QuizPlace, count: number): QuizPlace {
  const next = step === START ? 0 : question + 1
  return step !== END && next < count
    ? { step: QUESTION, question: next }
    : { step: END, question: Math.max(0, count - 1) }
}

/** Null on the start card. */
export function getPreviousPlace({ step, question }: QuizPlace, count: number): QuizPlace | null {
  if (step === START) return null
  const previous = step === END ? count - 1 : question - 1
  return previous < 0 ? { step: START, question: 0 } : { step: QUESTION, question: previous }
}

/** The start card, each question and the result count as one step each. */
export const getProgress = ({ step, question }: QuizPlace, { questions }: Pick<Quiz, 'questions'>) => ({
  count: questions.length + 2,
  current: step === END ? questions.length + 1 : QUIZ_FLOW.indexOf(step) + question,
})

export const getCountRightAnswers = ({ questions }: Pick<Quiz, 'questions'>, answers: QuizAnswers) =>
  questions.filter((question, index) => question.answers[answers[index]]?.is_right).length

/** The first result for this number of right answers, or the last one if none matches. */
export const getEndQuizContentByAnswersCount = (results: QuizResult[], count: number): QuizResult | undefined =>
  results.find(({ min_value, max_value }) => min_value <= count && count <= max_value) ?? results.at(-1)
