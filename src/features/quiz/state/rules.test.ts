/*
 * Checks the pure rules of a quiz: the way through its cards, the progress, the count of right
 * answers and the choice of a result. The way is walked forward and then back, so both directions
 * are held to the same list of places.
 */
import {
  getCountRightAnswers,
  getEndQuizContentByAnswersCount,
  getNextPlace,
  getPreviousPlace,
  getProgress,
  type QuizPlace,
} from './rules'
import type { QuizQuestion, QuizResult } from './records'

const say = (place: QuizPlace | null) => place && `${place.step} ${place.question}`

// The result keeps the last question index, 2 of 3 questions. Without questions the start leads
// straight to it, with index 0.
it.each([
  [3, ['START 0', 'QUESTION 0', 'QUESTION 1', 'QUESTION 2', 'END 2']],
  [0, ['START 0', 'END 0']],
])('leads there and back through %i questions', (count, way) => {
  const questions = Array<QuizQuestion>(count).fill({ question: '', answers: [] })
  let place: QuizPlace = { step: 'START', question: 0 }
  const seen = [say(place)]
  const lit = [getProgress(place, { questions }).current]
  while (place.step !== 'END') {
    place = getNextPlace(place, count)
    seen.push(say(place))
    lit.push(getProgress(place, { questions }).current)
  }
  expect(seen).toEqual(way)
  // Progress runs from 0 to count + 1, so 3 questions end at 4 and none at 1.
  expect([lit[0], lit.at(-1)]).toEqual([0, count + 1])
  // A further step from the result stays there.
  expect(say(getNextPlace(place, count))).toBe(way.at(-1))

  const back = [say(place)]
  for (let previous = getPreviousPlace(place, count); previous; previous = getPreviousPlace(previous, count))
    back.push(say(previous))
  expect(back.reverse()).toEqual(way)
})

it('counts what was told to be right, also where two answers are', () => {
  const answers = [false, true, true].map(is_right => ({ answer: '', is_right }))
  const questions = Array<QuizQuestion>(4).fill({ question: '', answers })
  // Question 0 is answered wrong, 1 and 2 right with different answers, and question 3 has no
  // answer, which counts as not right.
  expect(getCountRightAnswers({ questions }, { 0: 0, 1: 1, 2: 2 })).toBe(2)
})

it('takes the first result that fits, else the last one', () => {
  const results = [
    { title: 'few', min_value: 0, max_value: 2 },
    { title: 'many', min_value: 2, max_value: 4 },
  ] as QuizResult[]
  // 2 fits both ranges and takes the first, 9 fits neither and takes the last.
  const titles = [0, 2, 3, 9].map(count => getEndQuizContentByAnswersCount(results, count)?.title)
  expect(titles).toEqual(['few', 'few', 'many', 'many'])
  expect(getEndQuizContentByAnswersCount([], 0)).toBeUndefined()
})
