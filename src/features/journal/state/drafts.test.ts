/*
 * Checks the request bodies built from drafts, and the greetings for people with and without a
 * name. The cases share one written draft and one expected body; each overrides a few fields in
 * both, so a case shows just what it changes.
 */
import { parseDate } from '@/core/dates/date'
import { createDraft, DAY_SUBJECT, transformReflectionForCreate, transformReflectionForSend } from './drafts'
import { greet } from './greeting'
import { MOODS_BY_VALUE } from './moods'

const question = (diary_id: number, mood: number) => ({ diary_id, mood, text: '', hint: '', tag: '' })
/**
 * The keys are those of `getQuestionKey`, not diary ids. A missed habit is looked up under 6
 * whatever its mood, so that case expects diary_id 16 although the draft has mood 4.
 */
const diaries = { 4: question(4, 4), 6: question(16, 6) }
const written = {
  ...createDraft(),
  ...transformReflectionForCreate(DAY_SUBJECT),
  mood: MOODS_BY_VALUE[4]!,
  date: parseDate('2026-06-11'),
  answers: [null, 'Ruth'],
  spheres: [{ id: 0, name: 'WORK' } as const, { id: -1, title: 'Garden' } as const],
}
const sent = {
  user_habit_id: undefined,
  diary_id: 4,
  date: '2026-06-11',
  general_answer: '',
  diary_answer: 'Ruth',
  reflection_name: '',
  life_spheres: [{ id: 0 }, { title: 'Garden' }],
  mood: 4,
  missed_habit: false,
}

it.each([
  ['a new entry about the day', {}, sent],
  [
    'a missed habit',
    { user_habit_id: 7, missed_habit: true },
    { ...sent, user_habit_id: 7, diary_id: 16, missed_habit: true },
  ],
  ['a changed entry', { id: 12, title: 'Cake' }, { ...sent, id: 12, reflection_name: 'Cake' }],
  ['an entry whose question has not come', { mood: MOODS_BY_VALUE[1]! }, { ...sent, mood: 1, diary_id: undefined }],
])('sends %s', (_, fields, body) => {
  // Just the case with an id counts as an edit. `toEqual` treats an undefined property like an
  // absent one.
  expect(transformReflectionForSend({ ...written, ...fields }, diaries, 'id' in fields)).toEqual(body)
})

it('greets people without a name as well', () => {
  const keys = ['REFLECTION.TITLE_0', 'REFLECTION.SETTINGS.TITLE', 'REFLECTION.SETTINGS.DAY.TITLE.QUESTION'] as const
  expect(keys.map(key => greet(key, null))).toEqual([
    'Hi!',
    "You're doing great!",
    'Great job! What is a good title for your notes?',
  ])
  expect(greet(keys[1], 'Ann')).toBe("You're doing great,\nAnn!")
})
