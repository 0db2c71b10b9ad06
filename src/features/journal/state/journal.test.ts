/*
 * Runs the journal's thunks and selectors together on a test store, with requests answered by
 * handlers that each test supplies. Most expectations read the store or a selector after the
 * thunks have finished, and some look at the recorded requests. Tests about text fields replace
 * `navigate` with a mock and take the field's callbacks from the parameters of its last call.
 * Where the order of responses matters, a handler returns a promise that the test resolves by
 * hand.
 */
import { aCatalogueHabit, aPresetHabit } from '../../../../testing/habits'
import { aDiaryEntry, anAnswer } from '../../../../testing/journal'
import { answerRequests, createTestStore, Refusal } from '../../../../testing/store'
import { navigationService } from '@/core/navigation/navigation-service'
import type { TextInputParams } from '@/core/navigation/route-params'
import { answerQuestion, changeAnswer } from './answer-question'
import { addReflectionInsightToUser, type ReflectionInsightView } from './insight-answers'
import { fetchDiary, fetchHasReflectionOfDeletedHabits, fetchNextPageReflections, fetchReflections } from './loading'
import type { ReflectionRecord } from './records'
import { deleteReflection, deleteReflectionInsight, updateReflection } from './saving'
import {
  selectIsDeletedHabit,
  selectorCategories,
  selectReflectionBadgeType,
  selectReflectionQuestion,
  selectReflections,
} from './selectors'

type Store = ReturnType<typeof createTestStore>

/**
 * Ids run downwards, newest first: `entries(81, 82)` gives 82, then 81. All share one date, so
 * just the ids tell their order.
 */
const entries = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, i) => aDiaryEntry(last - i, '2026-06-11'))
const listOf = ({ getState }: Store, key = 'all') => getState().journal.reflections[key]
/**
 * Integer keys of an object come in ascending order, so this reads '7,8' whichever page was loaded
 * first.
 */
const pagesOf = (store: Store) => Object.keys(listOf(store)?.list ?? {}).join()
/**
 * Waits for a timer, which runs after the promise callbacks already queued, so that work a thunk
 * has started without awaiting it can finish.
 */
const settled = () => new Promise(resolve => setTimeout(resolve))

/** A journal on the server: the newest page has the highest number. */
const serve = (pages: Record<number, ReflectionRecord[]>, others: Parameters<typeof answerRequests>[0] = {}) =>
  answerRequests({
    ...others,
    'GET journal/reflections': ({ query }) => {
      // A request without a page gets the highest one. The response names its page, since the
      // client can't know the number beforehand.
      const page = Number(query.page ?? Math.max(...Object.keys(pages).map(Number)))
      return { data: pages[page], page }
    },
  })

it('loads a list from its newest entries on, and fills a short first page', async () => {
  const store = createTestStore()
  const pages = { 6: entries(61, 70), 7: entries(71, 80), 8: entries(81, 82) }
  const requests = serve(pages)
  await store.dispatch(fetchReflections())
  await settled()
  // Page 8 has just two entries, so page 7 is fetched as well without being asked for, and 6 is
  // the next one to load.
  expect([pagesOf(store), listOf(store).nextPage]).toEqual(['7,8', 6])
  await store.dispatch(fetchNextPageReflections())
  expect(pagesOf(store)).toBe('6,7,8')
  expect(requests.map(({ query }) => query)).toEqual([{}, { page: '7' }, { page: '6' }])

  // Loaded pages are kept unless something is new.
  await store.dispatch(fetchReflections('all', null, true))
  // Page 8 came back with the same two entries, so the older pages remain.
  expect(pagesOf(store)).toBe('6,7,8')
  pages[8] = entries(81, 86)
  await store.dispatch(fetchReflections('all', null, true))
  // With ids 83 to 86 added to page 8, the list starts over from that page.
  expect(pagesOf(store)).toBe('8')
  await store.dispatch(fetchReflections('habit', 7))
  expect(requests.at(-1)!.query).toEqual({ type: 'habit', user_habit_id: '7' })
})

it('leaves no gap and no older state when answers overtake each other', async () => {
  const store = createTestStore()
  // Each held response adds its resolver here, so `answers[0]` releases the first one and
  // `answers[1]` the second.
  const answers: (() => void)[] = []
  const held = (value: unknown) => new Promise(resolve => answers.push(() => resolve(value)))
  // Ten entries fill the page, so no older page is fetched on its own and page 7 is left for the
  // explicit request below.
  await serve({ 8: entries(81, 90) })
  await store.dispatch(fetchReflections())

  answerRequests({
    'GET journal/reflections': ({ query }) =>
      query.page ? held({ data: entries(71, 80), page: 7 }) : { data: entries(91, 95), page: 9 },
  })
  const older = store.dispatch(fetchNextPageReflections())
  // An entry was just saved: the reload waits for the running request of an older page.
  await store.dispatch(fetchReflections())
  // Page 7 arrives only now, after the reload has been asked for.
  answers[0]()
  await older
  await settled()
  // Page 7 must not stand beside page 9, because page 8 would be missing between them. Loading
  // goes on from page 8 instead.
  expect([pagesOf(store), listOf(store)]).toEqual(['9', expect.objectContaining({ nextPage: 8, isLoad: false })])

  answerRequests({
    'GET journal/reflections': () => held({ data: entries(91, 95), page: 9 }),
    'DELETE diaries/delete-from-user': () => true,
  })
  // The response to this reload is fixed while entry 95 still exists, but it is held back until
  // the deletion has finished.
  const fresh = store.dispatch(fetchReflections())
  await store.dispatch(deleteReflection(95))
  answers[1]()
  await fresh
  // The late response still contains 95, yet the deleted entry must not return to the list.
  expect(listOf(store).list![9].map(({ id }) => id)).toEqual([94, 93, 92, 91])
})

it('lists the newest day first, and of a day what came last, with the names of deleted habits too', async () => {
  const store = createTestStore({
    habits: {
      habits: { 1: [aCatalogueHabit(17, 'habit', { name: 'Drink water' })] },
      userHabits: { 3: aPresetHabit(3, 17, { is_deleted: true }), 4: aPresetHabit(4, 17) },
    },
  })
  // Sent out of order on purpose: the ids 3, 9, 12 and 5 have to come out as 12, 9, 5 and then 3,
  // which is from an earlier day.
  serve({
    0: [
      aDiaryEntry(3, '2026-06-09', { user_habit_id: 3 }),
      aDiaryEntry(9, '2026-06-11', { user_habit_id: 99 }),
      anAnswer(12, '2026-06-11'),
      // Saved before its question was loaded, by an app version with more spheres.
      aDiaryEntry(5, '2026-06-11', { diary: null, mood: 1, life_spheres: [{ id: 0 }, { title: 'Yoga' }, { id: 9 }] }),
    ],
  })
  // Besides giving the answer, this call fills the `deleted_habit` list that is read next.
  expect(await store.dispatch(fetchHasReflectionOfDeletedHabits())).toBe(true)
  const views = selectReflections(store.getState()).deleted_habit
  expect(views.map(view => ('data' in view ? [view.data.id, view.data.subtitle] : [view.id, view.answer]))).toEqual([
    [12, 'The sea'],
    [9, ''],
    [5, 'Daily reflection'],
    [3, 'Drink water'],
  ])
  // Sphere 9 is beyond the end of `SPHERES_LIST`, whose ids run from 0 to 7, and is dropped;
  // `toMatchObject` also compares the length of arrays. Without a diary, the second question is
  // still there, with an empty tag.
  expect(views[2]).toMatchObject({
    data: {
      spheres: [
        { id: 0, name: 'WORK' },
        { id: -1, title: 'Yoga' },
      ],
    },
    questions: [{ question: 'Remind your future self why you feel really terrible today' }, { tag: '' }],
  })
  const tabs = (isAddPassedCategory: boolean) =>
    selectorCategories(store.getState(), { isAddPassedCategory }).map(({ id }) => id)
  // Habit 4 has a tab of its own, but the deleted habit 3 has none; its entries are found under
  // `deleted_habit`, which is added on request.
  expect(tabs(false)).toEqual(['all', 'instant', 'daily', 4])
  expect(tabs(true).at(-1)).toBe('deleted_habit')
  // Habit 5 isn't in the store at all, and an unknown habit doesn't count as deleted.
  expect([3, 4, 5].map(userHabitId => selectIsDeletedHabit(store.getState(), { userHabitId }))).toEqual([
    true,
    false,
    false,
  ])
})

it('asks the question of a habit until its answer is saved, then invites to write', async () => {
  const question = { insight_id: 1601, question: 'Why water?', habit_id: 17 }
  const store = createTestStore({
    habits: {
      userHabits: {
        1: aPresetHabit(1, 17),
        2: aPresetHabit(2, 18),
        3: aPresetHabit(3, 18, { type: 'routine' }),
        4: aPresetHabit(4, 19, { habit_id: null, is_custom: true }),
      },
    },
    remoteConfig: { habitsWithDailyReflection: [18, 'custom'] },
    journal: { habitReflectionQuestions: { 17: question } },
  })
  const badges = () => [1, 2, 3, 4, 5].map(userHabitId => selectReflectionBadgeType(store.getState(), { userHabitId }))
  // Habit 1 has an open question. Habits 2 and 3 share the catalogue id 18, which is configured
  // for daily reflection, but being a routine comes first. Habit 4 matches through 'custom', and
  // the unknown 5 falls back to 'habit'.
  expect(badges()).toEqual(['question', 'daily', 'routine', 'daily', 'habit'])

  let isTaken = false
  answerRequests({ 'POST users-insights-answers/add-to-user': () => isTaken, 'GET journal/reflections/count': () => 3 })
  const save = () => store.dispatch(addReflectionInsightToUser(1601, '2026-06-11', 'Thirst', 1, 17))
  // The server refuses the first attempt, so the question has to stay open.
  expect(await save()).toBe(false)
  expect(selectReflectionQuestion(store.getState(), { userHabitId: 1 })).toBe(question)
  isTaken = true
  await save()
  await settled()
  // Catalogue habit 17 isn't configured for daily reflection, so its badge becomes 'habit' once
  // the question is gone. The count is requested in the background, which is why the test waits
  // first.
  expect([badges()[0], store.getState().journal.countOfReflections]).toEqual(['habit', 3])
})

it('keeps what is typed for a question until it is saved or given up', () => {
  const { dispatch } = createTestStore()
  const navigate = jest.spyOn(navigationService, 'navigate').mockImplementation(() => {})
  const ask = () => {
    dispatch(answerQuestion({ insight_id: 1601, question: 'Why water?' }, { from: 'TODAY' }))
    return navigate.mock.calls.at(-1)![1] as TextInputParams
  }
  // The text is stored outside the field, under the key of the question, so a second opening finds
  // it.
  ask().onTyped!('Because')
  const again = ask()
  expect(again.draft).toBe('Because')
  // Leaving without finishing deletes the draft, so the third opening starts without one.
  again.callback!({ finished: false, route: 'TEXT_INPUT' })
  expect(ask().draft).toBeUndefined()
})

it.each([
  ['still open', 'INSIGHT_REFLECTION_PREVIEW', [true]],
  ['left', 'TEXT_INPUT', [false]],
])('praises a saved answer if its field is %s', async (field, opened, ends) => {
  const { dispatch } = createTestStore()
  const navigate = jest.spyOn(navigationService, 'navigate').mockImplementation(() => {})
  // Lets the preview open at once when the field wasn't left.
  jest.spyOn(navigationService, 'waitUntilOnTop').mockResolvedValue(true)
  answerRequests({ 'POST users-insights-answers/add-to-user': () => true })
  const onEnd = jest.fn()
  dispatch(answerQuestion({ insight_id: 1601, question: 'Why water?' }, { from: 'TODAY', onEnd }))
  const { callback } = navigate.mock.calls.at(-1)![1] as TextInputParams
  // Not awaited yet: the save is still running when the next line leaves the field. That sets
  // `isLeft` before the result arrives, so no preview opens and `onEnd` hears just `false`.
  const saved = callback!({ finished: true, route: 'TEXT_INPUT', value: 'Thirst' })
  if (field === 'left') callback!({ finished: false, route: 'TEXT_INPUT' })
  await saved
  expect([navigate.mock.calls.at(-1)![0], onEnd.mock.calls.flat()]).toEqual([opened, ends])
})

it('lists an edited entry with the question that belongs to its new mood', async () => {
  const store = createTestStore()
  serve({ 0: [aDiaryEntry(5, '2026-06-11', { mood: 1, diary: { text: 'What hurt?', hint: '', tag: '' } })] })
  await store.dispatch(fetchReflections())
  const question = { diary_id: 14, mood: 4, text: 'What helped?', hint: '', tag: '' }
  answerRequests({ 'GET diaries': () => question, 'PUT diaries/edit': () => true })
  // The update below carries only diary_id 14 and no question text, so the new question has to be
  // loaded beforehand.
  await store.dispatch(fetchDiary('daily', 4))
  const texts = { general_answer: '', diary_answer: 'Ruth', reflection_name: '', life_spheres: [], missed_habit: false }
  await store.dispatch(updateReflection({ id: 5, diary_id: 14, mood: 4, date: '2026-06-11', ...texts }))
  expect(selectReflections(store.getState()).all[0]).toMatchObject({
    data: { answers: ['', 'Ruth'] },
    questions: [{}, { question: 'What helped?' }],
  })
})

it('shows a changed answer on older pages too, and never takes it for the work of another device', async () => {
  const store = createTestStore()
  const pages = { 0: [anAnswer(12, '2026-06-11')], 1: entries(21, 30) }
  let isLost = true
  // Stores the new text before it fails, as when a response is lost on its way: the server has
  // changed, but the client sees an error.
  const requests = serve(pages, {
    'PUT users-insights-answers/edit'({ body: { answer } }) {
      pages[0] = [anAnswer(12, '2026-06-11', { answer })]
      if (isLost) throw new Error('The response got lost')
      return true
    },
  })
  await store.dispatch(fetchReflections())
  await store.dispatch(fetchNextPageReflections())
  const navigate = jest.spyOn(navigationService, 'navigate').mockImplementation(() => {})
  const getAnswer = () => selectReflections(store.getState()).all.at(-1) as ReflectionInsightView
  const open = () => {
    store.dispatch(changeAnswer(getAnswer(), 'REFLECTION_LIST'))
    const { callback } = navigate.mock.calls.at(-1)![1] as TextInputParams
    return (value: string) => callback!({ finished: true, route: 'TEXT_INPUT', value })
  }
  // Both attempts below use this one field and therefore the same list of known texts.
  const save = open()
  expect(await save('The see')).toBe(false)
  isLost = false
  // The server now holds 'The see', which differs from the listed answer. It was noted as known
  // before the first attempt, so this save is still an edit and not a new entry.
  expect(await save('The lake')).toBe(true)
  expect(getAnswer().answer).toBe('The lake')
  expect(await open()('The river')).toBe(true)
  // A POST would mean that an edit was saved as a second entry beside the first.
  expect(requests.filter(({ method }) => method === 'POST')).toEqual([])

  // Here it is still listed, but another device has deleted it.
  answerRequests({ 'DELETE users-insights-answers/delete-from-user': () => new Refusal(404) })
  await store.dispatch(deleteReflectionInsight(12))
  // The 404 counts as deleted, so of eleven listed entries the ten from page 1 remain.
  expect(selectReflections(store.getState()).all).toHaveLength(10)
})
