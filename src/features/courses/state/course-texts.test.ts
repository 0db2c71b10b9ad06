/*
 * Checks how the texts of a course are made: filling placeholders, turning a habit's name into
 * words inside a sentence, choosing what a settings page opens with, and joining selector answers
 * into one text. The first two tables call plain functions. The other tests put habit 7, module 11
 * and, where needed, drafts into a store and read the result through selectors, so they also cover
 * how these records are found from the habit's id.
 */
import { aHabit, aModule, pagesOf } from '../../../../testing/courses'
import { createTestStore } from '../../../../testing/store'
import type { UserHabit } from '@/features/habits/state/records'
import type { TypeChapter } from './constants'
import type { CoursePage } from './page-records'
import { sprintf, toLowerCaseWords } from './placeholders'
import { defaultHabitCourseInfo } from './slice'
import { selectCurrentModuleDataWithSprintf, selectPageDraft, selectSelectorResult } from './text-selectors'

// With params, an unknown placeholder turns into its own name; without params the text stays as it
// is. A null value leaves nothing behind, and braces with inner spaces are not placeholders. The
// last row guards two traps: `$&` and `$$` must not be read as replacement patterns, and
// `toString` must not be found on the object's prototype.
test.each([
  ['Hi {{user_name}}, {{x}} and {{ y }}', { user_name: 'Ann' }, 'Hi Ann, x and {{ y }}'],
  ['Hi {{user_name}}', undefined, 'Hi {{user_name}}'],
  ['Hi {{user_name}}!', { user_name: null }, 'Hi !'],
  ['{{a}} {{toString}}', { a: '$& $$' }, '$& $$ toString'],
])('%s', (text, params, result) => expect(sprintf(text, params)).toBe(result))

// An apostrophe vanishes without a gap, while a capital inside a word and a digit before a letter
// open a new word. Latin accents are dropped, but the й of чай must survive, although Unicode can
// split it into и and a mark just like é.
test.each([
  ['Drink Water', 'drink water'],
  ["Don't smoke", 'dont smoke'],
  ['readBook', 'read book'],
  ['Read 10 Pages', 'read 10 pages'],
  ['Run 5km, slowly!', 'run 5 km slowly'],
  ['Café – Straße', 'cafe strasse'],
  ['Пить чай', 'пить чай'],
])('%s inside a sentence', (name, words) => expect(toLowerCaseWords(name)).toBe(words))

/**
 * `chapterDraft` is keyed by page id and belongs to habit 7, the one that the tests ask for.
 */
function storeWith(habit: Partial<UserHabit>, pages: CoursePage[] = [], chapterDraft = {}) {
  const module = aModule(11, ['default'])
  return createTestStore({
    habits: { userHabits: { 7: aHabit(7, habit) } },
    courses: {
      modules: { 1: { 1: [module] } },
      modulesData: { 11: pagesOf(module, pages) },
      habitsCourseInfo: { 7: { ...defaultHabitCourseInfo, userHabitId: 7, chapterDraft } },
    },
  })
}

test('names are filled in, and in HTML their signs are no markup', () => {
  const text = '{{habit_name_capitalize}} for {{user_name}}'
  const pages: CoursePage[] = [
    {
      id: 1,
      type: 'course_article',
      content: [
        { type: 'title', content: { text, style: 'title' } },
        { type: 'text', content: { text: `<p>${text}</p>` } },
        { type: 'highlight', content: { type: 'tip', text } },
      ],
      button: { type: 'big', name: '{{habit_name}}' },
    },
  ]
  const { getState } = storeWith({ name: '<b>fun & games' }, pages)
  const [page] = selectCurrentModuleDataWithSprintf(getState(), { userHabitId: 7 })!.chapters[0].blocks[0].pages
  // The same name comes out in three forms: raw in the title, escaped in the text and the
  // highlight, and as the bare words 'b fun games' for `{{habit_name}}` in the button. The `<p>`
  // of the text itself stays markup, since only the inserted values are escaped.
  expect(page).toEqual({
    ...pages[0],
    content: [
      { type: 'title', content: { text: '<b>fun & games for Ann', style: 'title' } },
      { type: 'text', content: { text: '<p>&lt;b&gt;fun &amp; games for Ann</p>' } },
      { type: 'highlight', content: { type: 'tip', text: '&lt;b&gt;fun &amp; games for Ann' } },
    ],
    button: { type: 'big', name: 'b fun games' },
  })
})

const picker = { title: '', picker_type: 'units' as const }
/**
 * The slot has no reminder, so the page proposes five minutes earlier, and 00:03 wraps past
 * midnight to 23:58.
 */
const slot = { id: 70, time: '00:03', reminder: null, has_notify: false }
const everyDay = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday']

test.each<[string, Partial<UserHabit>, TypeChapter, CoursePage, unknown]>([
  [
    'a small step of 0',
    { small_steps_value: 0, small_steps_unit: 'page' },
    'small_steps',
    { id: 1, type: 'picker', setting_type: 'small_steps', content: picker },
    { value: 0, unit: 'page' },
  ],
  [
    'a reminder five minutes before the habit',
    { times: [slot] },
    'default',
    { id: 1, type: 'habit_reminder', content: {} },
    { time: '23:58', has_notify: false, id: 70 },
  ],
  [
    'all days where none was chosen',
    { repeat_days: [] },
    'intention',
    { id: 1, type: 'week_days', setting_type: 'intention_days', content: {} },
    { days: everyDay },
  ],
  [
    'the place of the habit instead of an earlier answer',
    { places: ['🏠 at home'] },
    'intention',
    {
      id: 1,
      type: 'selector',
      setting_type: 'intention_location',
      content: { title: 'Where?', options: [], other_limit: 9 },
    },
    { text: '🏠 at home', title: 'Where?', use_for_photo: false, use_for_result: false, isSelectorAnswer: true },
  ],
  [
    'the earlier answer in a chapter that sets something else',
    { places: ['at home'] },
    'reward',
    { id: 1, type: 'selector', setting_type: 'intention_location', content: { options: [], other_limit: 9 } },
    { text: 'earlier' },
  ],
])('a settings page opens with %s', (_, habit, chapterType, page, content) => {
  // Each case starts with an earlier answer for page 1, so a different result shows that the
  // habit's own settings win. The small step of 0 must count as a setting too, not as a missing
  // one.
  const { getState } = storeWith(habit, [], { 1: { idPage: 1, content: { text: 'earlier' } } })
  const of = { userHabitId: 7, page, pageId: page.id, chapterType }
  expect(selectPageDraft(getState(), of)).toEqual({ idPage: 1, content })
  // An equal but new argument object must give the identical draft. `toEqual` would not notice a
  // fresh copy, which would make subscribed components render again.
  expect(selectPageDraft(getState(), { ...of })).toBe(selectPageDraft(getState(), of))
})

test('the answers for the result make one text, in the order of their pages', () => {
  const answer = (text: string, title: string, use_for_result = true) => ({
    content: { text, title, use_for_result, isSelectorAnswer: true },
  })
  // Integer keys are walked in ascending order, so page 7 comes before page 12 however they are
  // written here. Page 3 is left out because its answer is not meant for the result.
  const { getState } = storeWith({}, [], {
    12: answer('After lunch', 'When?'),
    7: answer(' 🏠 At home', 'Where will you do it? '),
    3: answer('No', 'Sure?', false),
  })
  expect(selectSelectorResult(getState(), { userHabitId: 7 })).toBe(
    'Where will you do it? at home. When? after lunch. ',
  )
})
