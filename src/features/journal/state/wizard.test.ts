/*
 * Runs lists of button presses through the journal wizard's state functions and checks the step,
 * question, history length and draft they lead to. `walk` folds the presses over a start state, so
 * one walk can carry on from the result of another. The table covers single runs, and the last
 * test follows how a second answer is put aside and brought back when the question changes.
 */
import { MOODS_BY_VALUE } from './moods'
import { beginWizard, changeDraft, goBack, goOn, type ButtonType, type StepData, type WizardState } from './wizard'

type Press = [ButtonType | 'BACK', StepData?]
/**
 * Left-out data reaches `goOn` as null, which is why NEXT without a mood stays on MOOD. `goBack`
 * gets it as undefined, so nothing is kept.
 */
const walk = (presses: Press[], hasSpheres = true, start = beginWizard()) =>
  presses.reduce<WizardState>(
    (state, [button, data]) =>
      button === 'BACK'
        ? goBack(state, data)
        : goOn(state, button, data ?? null, { hasSpheres, hasSecondQuestion: true }),
    start,
  )
const [bad, good] = [MOODS_BY_VALUE[2]!, MOODS_BY_VALUE[4]!]
/**
 * 'FINISH,1,7' means the step FINISH, question index 1 and seven steps to go back through, one for
 * each press that moved on.
 */
const place = ({ currentStep, currentQuestion, stackSteps }: WizardState) =>
  [currentStep, currentQuestion, stackSteps.length].join()

it.each<[string, Press[], boolean, string, object]>([
  ['needs a mood', [['NEXT']], true, 'MOOD,0,0', { mood: null }],
  [
    'leads through all steps of a day',
    [['NEXT', good], ['NEXT', []], ['YES'], ['APPLY', ' Sun '], ['NO'], ['SET_TITLE'], ['APPLY_TITLE', 'June']],
    true,
    'FINISH,1,7',
    { answers: [' Sun ', null], title: 'June' },
  ],
  [
    'keeps spheres that were chosen before going back',
    [
      ['NEXT', good],
      ['BACK', [{ id: -1, title: 'Garden' }]],
      ['NEXT', bad],
    ],
    true,
    'SPHERE,0,1',
    { spheres: [{ id: -1, title: 'Garden' }] },
  ],
  ['has no spheres for a habit', [['NEXT', good]], false, 'QUESTION,0,1', {}],
  [
    'keeps an answer that is passed over later, and a text that was not confirmed',
    [['NEXT', good], ['YES'], ['APPLY', 'Sun'], ['YES'], ['BACK', 'Half a'], ['BACK'], ['BACK'], ['NO']],
    false,
    'QUESTION,1,2',
    { answers: ['Sun', 'Half a'] },
  ],
])('%s', (_, presses, hasSpheres, expected, draft) => {
  const state = walk(presses, hasSpheres)
  expect(place(state)).toBe(expected)
  expect(state.draft).toMatchObject(draft)
})

it('asks another second question for another mood, and brings its answer back with the first mood', () => {
  const answered = walk([['NEXT', good], ['YES'], ['APPLY', 'Sun'], ['YES'], ['APPLY', 'Ruth']], false)
  // `answered` took five presses that moved on, so five times BACK ends at MOOD.
  const toMood: Press[] = Array.from({ length: 5 }, () => ['BACK'])
  const other = walk([...toMood, ['NEXT', bad]], false, answered)
  expect(other.draft.answers).toEqual(['Sun'])
  expect(walk([['BACK'], ['NEXT', good]], false, other).draft.answers).toEqual(['Sun', 'Ruth'])
  // A missed habit has another question, but one for all moods.
  const missed = changeDraft(answered, { missed_habit: true })
  expect(missed.draft.answers).toEqual(['Sun'])
  const answeredToo = walk([['APPLY', 'Rain']], false, missed)
  expect(walk([...toMood, ['NEXT', bad]], false, answeredToo).draft.answers).toEqual(['Sun', 'Rain'])
  // Without the flag the first question's key applies again, and 'Ruth' was put aside under it.
  expect(changeDraft(answeredToo, { missed_habit: false }).draft.answers).toEqual(['Sun', 'Ruth'])
})
