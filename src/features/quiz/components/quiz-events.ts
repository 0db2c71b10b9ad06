/*
 * Reports the course of a quiz to analytics, with the quiz id on each event. The place passed in
 * is the card a person sees at that moment, so next, back, close and answer events belong to the
 * card before the move, and the shown event to the one that has just opened. Question indexes
 * start at 0 in the state, while the events count from 1.
 */
import { AC, AE, AP } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import type { Quiz } from '../state/records'
import { getCountRightAnswers, QUIZ_STEPS, type QuizAnswers, type QuizPlace } from '../state/rules'

const { start, question, result } = AE.QUIZ
const { START, QUESTION } = QUIZ_STEPS

/** Where the quiz was opened. */
export type QuizSource = { source?: string; habitId: unknown; courseId: unknown; courseVersion: unknown }

const track = (event: string, quiz: Quiz, params?: object) =>
  trackEvent(AC.QUIZ, event, { quiz_id: quiz.id, ...params })

export function trackQuizShown(quiz: Quiz, place: QuizPlace, answers: QuizAnswers, opened: QuizSource) {
  const { source, habitId: habit_id, courseId: course_id, courseVersion: course_version } = opened
  const from = { habit_id, course_id, course_version }
  if (place.step === START) return track(start.open, quiz, { source, ...from })
  if (place.step === QUESTION) return track(question.open(place.question + 1), quiz)
  // Reached on the result only. The number is that of right answers, so 2 right out of 5 sends 2.
  track(result.open, quiz, { result_number: getCountRightAnswers(quiz, answers), ...from })
}

export function trackQuizNext(quiz: Quiz, { step, question: index }: QuizPlace) {
  if (step === START) track(start.success, quiz)
  // Index 0 is sent as question 1. Going on from the result sends nothing.
  if (step === QUESTION) track(question.next(index + 1), quiz)
}

export const trackQuizBack = (quiz: Quiz, { step, question: index }: QuizPlace) =>
  track(step === QUESTION ? question.back(index + 1) : result.back, quiz)

export const trackQuizClose = (quiz: Quiz, { step, question: index }: QuizPlace) =>
  track(step === START ? start.close : step === QUESTION ? question.close(index + 1) : result.close, quiz)

export function trackQuizAnswer(quiz: Quiz, { question: index }: QuizPlace, answer: number) {
  const { right, wrong } = AP.QUIZ.question_n.success
  // Both indexes must exist in the quiz, otherwise this throws before anything is sent.
  const choice = quiz.questions[index].answers[answer].is_right ? right : wrong
  track(question.success(index + 1), quiz, { answer_number: answer + 1, choice })
}
