/*
 * Checks which requests leaving a course page sends and what they change in the store. `setUp`
 * builds a store with habit 7 and two modules, and its `change` dispatches `sendPageChanges` for
 * the first chapter of module 12 unless a test overrides that. `answerRequests` sets the replies
 * and returns the list of requests made, which `sent` shortens for comparison. A test that needs a
 * failure replaces a single reply before it calls `change`.
 */
import { aHabit, aModule, pagesOf } from '../../../../testing/courses'
import { answerRequests, createTestStore } from '../../../../testing/store'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { selectUserHabit } from '@/features/habits/state/selectors'
import type { TypeChapter } from './constants'
import { sendPageChanges, type PageChangeInfo } from './page-changes'
import type { CoursePage } from './page-records'

/**
 * The id matters: a page without one never sends a form. It is also the key under which the answer
 * is found in `chapterDraft`.
 */
const hookPage: CoursePage = {
  id: 5,
  type: 'selector',
  setting_type: 'habit_hook',
  content: { options: [], other_limit: 40 },
}
/**
 * Without `isSelectorAnswer`, the `use_for_result` flag added further down would not cause a
 * second request.
 */
const answer = { text: '🍳 breakfast', isSelectorAnswer: true as const }

/**
 * `done` lists the chapters of module 11 that habit 7 has completed, counted from 1. Module 12
 * starts without completions.
 */
function setUp(type: TypeChapter = 'habit_hook', done: number[] = []) {
  const modules = [aModule(11, ['default', 'default'], { 7: done }), aModule(12, [type, 'default'])]
  const store = createTestStore({
    habits: { userHabits: { 7: aHabit(7) }, userHabitDraft: { id: 7 } },
    courses: { modules: { 1: { 1: modules } } },
  })
  const module = pagesOf(modules[1])
  const info: PageChangeInfo = {
    chapter: module.chapters[0],
    module,
    page: hookPage,
    pageIndex: 1,
    isChapterCompletionPage: false,
    isLastChapter: false,
    isLastModule: false,
    routeParams: {},
    userHabit: selectUserHabit(store.getState(), { userHabitId: 7 }) as UserHabitMerged,
    isLargeCoachMessage: false,
  }
  // The merge is shallow, so a test that passes `routeParams` or `params` replaces the whole
  // object.
  const change = (changes: Partial<PageChangeInfo>) => store.dispatch(sendPageChanges({ ...info, ...changes }))
  return { ...store, modules: modules.map(each => pagesOf(each)), change }
}

const yes = () => true
const answers = {
  'PUT habits/users-habits/edit': ({ body }: { body: object }) => ({ ...aHabit(7), ...body }),
  'POST courses/save-form': yes,
  'POST courses/chapter-completed': yes,
  'POST courses/module-completed': yes,
  'GET courses/daily-progress': () => ({}),
}
/**
 * Leaves out reloads such as `daily-progress`, and keeps the last part of each path:
 * "courses/save-form" becomes "save-form".
 */
const sent = (requests: { method: string; path: string }[]) =>
  requests.filter(({ method }) => method !== 'GET').map(({ path }) => path.split('/').at(-1))

test('an answer becomes a setting, a form, or both when later pages use it again', async () => {
  const { change, getState } = setUp()
  const requests = answerRequests(answers)
  await change({ params: { draft: answer } })
  // The hook is saved as a setting, so no form follows. The habit had no hook text yet, which is
  // why the reminder of 3600 seconds is added.
  expect(sent(requests)).toEqual(['edit'])
  const withReminder = { habit_hook_text: '🍳 breakfast', habit_hook_remind_before_seconds: 3600 }
  expect(getState().habits.userHabits[7]).toMatchObject(withReminder)
  expect(getState().habits.userHabitDraft).toMatchObject(withReminder)

  await change({ params: { draft: { ...answer, use_for_result: true } } })
  // The slice skips the first change's request. Both new ones start in parallel, so they are
  // sorted to keep their order out of the test.
  expect(sent(requests).slice(1).sort()).toEqual(['edit', 'save-form'])

  // Without a `setting_type` the page matches no setting, even in a hook chapter, and the answer
  // goes out as a form instead.
  await change({ params: { draft: answer }, page: { ...hookPage, setting_type: undefined } as CoursePage })
  expect(sent(requests).slice(3)).toEqual(['save-form'])
  expect(getState().courses.habitsCourseInfo[7].chapterDraft[5].content).toEqual(answer)
})

test('a reminder also changes the draft of an edit screen below, which would undo it', async () => {
  const { change, getState } = setUp()
  answerRequests(answers)
  const earlier = { id: 71, time: '07:00', reminder: null, has_notify: false }
  // Puts a slot in front that only the draft has. The answer names no slot, so the habit's first
  // saved one, 70, must be changed, not the draft's first, 71.
  getState().habits.userHabitDraft!.times = [earlier, ...aHabit(7).times]
  const page: CoursePage = { id: 6, type: 'habit_reminder', content: { title: '' } }
  await change({ page, params: { draft: { time: '07:45', has_notify: true } } })
  expect(getState().habits.userHabitDraft!.times).toEqual([
    earlier,
    { id: 70, time: '08:00', reminder: '07:45', has_notify: true },
  ])
})

test('the player stays on the page when the server did not take a setting', async () => {
  const { change, getState } = setUp()
  answerRequests({ ...answers, 'PUT habits/users-habits/edit': undefined })
  await expect(change({ params: { draft: answer } })).rejects.toThrow()
  expect(getState().habits.userHabits[7].habit_hook_text).toBeUndefined()
  // The draft is changed after the edit has succeeded, so a failed edit leaves it as it was.
  expect(getState().habits.userHabitDraft).toEqual({ id: 7 })
})

test('a completion counts once the server has it', async () => {
  const { change, getState } = setUp('default', [1, 2])
  answerRequests({ ...answers, 'POST courses/chapter-completed': () => false })
  await expect(change({ isChapterCompletionPage: true })).rejects.toThrow()
  // The keys are course 1, version 1 and then index 1 in the list, which is module 12.
  const completions = () => getState().courses.modules[1][1][1].chapter_completions
  expect(completions()).toEqual({})
  // The chapter is completed even if reloading the numbers fails.
  answerRequests({ ...answers, 'GET courses/daily-progress': undefined })
  // The chapter request now succeeds, and the failed reload behind it is swallowed, so this must
  // not reject.
  await change({ isChapterCompletionPage: true })
  expect(completions()).toMatchObject({ 7: { 121: { chapter_number: -1 } } })
})

test('nobody waits long for numbers that later screens show', async () => {
  jest.useFakeTimers()
  const { change } = setUp()
  const never = () => new Promise(() => {})
  answerRequests({ ...answers, 'GET courses/daily-progress': never, 'GET stats/journey': never })
  const ended = jest.fn()
  // Page index 0 of the last chapter in the last module is what triggers the statistics reload.
  // The promise isn't awaited here, because it can't settle until the fake clock moves.
  void change({ isChapterCompletionPage: true, isLastChapter: true, isLastModule: true, pageIndex: 0 }).then(ended)
  // Each reload is given up after 2000 ms. They run side by side, so 3000 ms is enough; one after
  // the other they would need 4000.
  await jest.advanceTimersByTimeAsync(3000)
  expect(ended).toHaveBeenCalled()
  jest.useRealTimers()
})

// Each row gives the completed chapters of module 11, the changes to the page info and the
// requests expected in order. `of` holds indexes from 0, unlike `done`: with [2] done, [0, 0] is
// the chapter still open, so the module is completed too, although `isLastChapter` is false.
test.each<[string, number[], Partial<PageChangeInfo> & { of?: [module: number, chapter: number] }, string[]]>([
  ['the last chapter of a module', [], { isLastChapter: true }, ['chapter-completed', 'module-completed']],
  [
    'the last chapter, opened from settings',
    [],
    { isLastChapter: true, routeParams: { isFromSettings: true } },
    ['chapter-completed'],
  ],
  ['a chapter of a later module while the current one waits for one', [1], {}, ['chapter-completed']],
  ['the one chapter that was left', [2], { of: [0, 0] }, ['chapter-completed', 'module-completed']],
  ['a chapter whose module was not taken with it', [1, 2], { of: [0, 1] }, ['chapter-completed', 'module-completed']],
  ['a chapter once more, while another one is left', [2], { of: [0, 1] }, ['chapter-completed']],
  ['a repeated chapter', [], { isLastChapter: true, routeParams: { isRepeating: true } }, []],
  ['a preview', [], { isLastChapter: true, routeParams: { isPreview: true }, params: { draft: answer } }, []],
])('%s sends its completions', async (_, done, { of, ...changes }, expected) => {
  const { change, modules } = setUp('default', done)
  const requests = answerRequests(answers)
  // Rows without `of` leave this undefined, and spreading it keeps the default chapter in module
  // 12.
  const place = of && { module: modules[of[0]], chapter: modules[of[0]].chapters[of[1]] }
  await change({ isChapterCompletionPage: true, ...place, ...changes })
  expect(sent(requests)).toEqual(expected)
})
