/*
 * Checks loading of days, module lists, modules and chapter files, mostly at moments when
 * something else happens during a request. The tests answer the requests themselves, so they
 * decide when an answer comes and what it says. The store holds habit 7 and two modules, 11 with
 * two chapters and 12 with one; a chapter's id is the module's id followed by its number, so 112
 * is the second chapter of module 11.
 */
import { aHabit, aModule, pagesOf } from '../../../../testing/courses'
import { answerRequests, createTestStore } from '../../../../testing/store'
import { downloadAndCacheUrl } from '@/core/files/cache-manager'
import { today } from '@/core/dates/date'
import { beginChange } from '@/features/habits/state/changed-days'
import { cachingChapter } from './cache-chapters'
import { downloadChapter, preloadPictures, PROGRESS_CHAPTERS } from './chapter-media'
import { fetchDailyHabits, fetchModule, fetchModules } from './loading'
import type { CoursePage } from './page-records'
import { setCompletedModule, setHabitCompleted } from './slice'

// Only the download is replaced, and by default it succeeds at once with the address it was given.
jest.mock('@/core/files/cache-manager', () => ({
  ...jest.requireActual('@/core/files/cache-manager'),
  downloadAndCacheUrl: jest.fn(async (url: string) => url),
}))
const cache = downloadAndCacheUrl as jest.Mock
// Clears the recorded calls so that each test counts from zero; a replaced implementation is not
// undone by this.
beforeEach(() => cache.mockClear())

const modules = [aModule(11, [undefined, undefined]), aModule(12, [undefined])]
const picture = (file: string) => ({ id: 1, type: 'infographic' as const, content: { file } })
const newStore = () =>
  createTestStore({ habits: { userHabits: { 7: aHabit(7) } }, courses: { modules: { 1: { 1: modules } } } })

test('a check made while its day is loading stays, and the day is loaded again', async () => {
  const { dispatch, getState } = newStore()
  // Plays the server's knowledge of the check: answers show the habit as open until this is true.
  let isSent = false
  const day = () => {
    const times = [{ id: 70, time: null, is_completed: isSent }]
    return { [today()]: { 7: { is_completed: isSent, times } } }
  }
  const requests = answerRequests({ 'GET habits/daily-habits': day })
  await dispatch(fetchDailyHabits())

  const loading = dispatch(fetchDailyHabits())
  // The change begins after the second request was sent, so that request's answer is already out
  // of date for today.
  const endChange = beginChange(today())
  dispatch(setHabitCompleted({ userHabitId: 7, userHabitTimeId: 70, isCompleted: true, date: today() }))
  // Gives the outdated answer time to arrive. It must not be stored, or the check would disappear.
  await new Promise(resolve => setTimeout(resolve, 10))
  const isDone = () => getState().courses.dailyHabits[today()][7].is_completed
  expect(isDone()).toBe(true)
  // Must come before the change ends, because that releases the reload, which would otherwise
  // bring back the open state.
  isSent = true
  endChange()
  await loading
  expect(isDone()).toBe(true)
  // The first load, the one overtaken by the check, and the reload after the change.
  expect(requests).toHaveLength(3)
})

test('a chapter completed while the module lists load stays completed', async () => {
  const { dispatch, getState } = newStore()
  // Collects the resolvers, so the test can answer each request at a moment of its choice.
  const answers: ((list: unknown) => void)[] = []
  answerRequests({ 'GET courses/modules': () => new Promise(resolve => answers.push(resolve)) })
  const loading = dispatch(fetchModules())
  dispatch(setCompletedModule({ userHabitId: 7, idCourse: 1, versionCourse: 1, idModule: 11, date: today() }))
  answers[0]({ 1: { 1: modules } })
  // Lets the loader notice the completion and ask again; before that there is no second resolver
  // to call.
  await new Promise(resolve => setTimeout(resolve))
  const completions = () => getState().courses.modules[1][1][0].module_completions
  expect(completions()).toHaveProperty('7')
  answers[1]({ 1: { 1: [aModule(11, [undefined, undefined], {}, [7])] } })
  await loading
  expect(completions()).toHaveProperty('7')
  // The first answer had two modules and the second has one, so this shows that the second was the
  // one stored.
  expect(getState().courses.modules[1][1]).toHaveLength(1)
})

test('a module is asked for once at a time, and again after a failure', async () => {
  const { dispatch, getState } = newStore()
  const requests = answerRequests({})
  // Both calls wait for the same request, so its one 404 rejects both. The later call must send a
  // new one, which shows that a failed request isn't kept.
  await expect(Promise.all([dispatch(fetchModule(11)), dispatch(fetchModule(11))])).rejects.toMatchObject({
    status: 404,
  })
  expect(requests).toHaveLength(1)
  answerRequests({ 'GET courses/module': ({ query }) => ({ ...pagesOf(modules[0]), id: Number(query.id) }) })
  await dispatch(fetchModule(11))
  expect(getState().courses.modulesData[11].chapters).toHaveLength(2)
})

test('pages and elements that lack a needed field are left out, and the others stay', async () => {
  const { dispatch, getState } = newStore()
  const text = { type: 'text', content: { text: 'Hello' } }
  // This list has no items, so the element is dropped while the article around it stays.
  const article = { id: 1, type: 'course_article', content: [{ type: 'list', content: { type: 'bullets' } }, text] }
  // These lack, in turn, the whole content, the `multiple_answers` and the `options`, which their
  // pages can't do without.
  const incomplete = [
    { id: 2, type: 'letter' },
    { id: 3, type: 'form_multiple', content: { title: 'My plan B' } },
    { id: 4, type: 'selector', content: { title: 'Where?' } },
  ]
  const pages = [article, ...incomplete, picture('a.png')] as CoursePage[]
  answerRequests({ 'GET courses/module': () => pagesOf(modules[1], pages) })
  await dispatch(fetchModule(12))
  const [block] = getState().courses.modulesData[12].chapters[0].blocks
  expect(block.pages).toEqual([{ ...article, content: [text] }, picture('a.png')])
})

test('after the last chapter of a module comes the first one of the next', async () => {
  const { dispatch, getState } = newStore()
  const requests = answerRequests({
    'GET courses/module': ({ query }) => pagesOf(modules[query.id === '11' ? 0 : 1], [picture(`${query.id}.png`)]),
  })
  await dispatch(cachingChapter(11, 'NEXT', { indexCurrentChapter: 0, userHabitId: 7 }))
  // The call resolves before the files are there, so the chapter is still in process here.
  expect(getState().courses.chaptersStatus).toMatchObject({ 112: 'IN_PROCESS' })
  await dispatch(cachingChapter(11, 'NEXT', { indexCurrentChapter: 1, userHabitId: 7 }))
  await new Promise(resolve => setTimeout(resolve))
  // From the last chapter of module 11 the next one is chapter 121, the first of module 12.
  expect(getState().courses.chaptersStatus).toEqual({ 112: 'DONE', 121: 'DONE' })
  await dispatch(cachingChapter(12, 'NEXT', { indexCurrentChapter: 0, userHabitId: 7 }))
  // Module 12 is the last one, so asking for what follows sends nothing, and module 11 was loaded
  // only once.
  expect(requests.map(({ query }) => query.id)).toEqual(['11', '12'])
  await expect(dispatch(cachingChapter(null))).rejects.toThrow('For caching chapter need `idModule`')
  await expect(dispatch(cachingChapter(12, 'CURRENT', { indexCurrentChapter: 1 }))).rejects.toThrow('no chapter 2')
})

test('a chapter opens although one of its files hangs, which is not asked for again', async () => {
  jest.useFakeTimers()
  const { dispatch, getState } = newStore()
  // The promise for the video never settles, so only the time limit can end the wait for it.
  cache.mockImplementation((url: string) => (url === 'slow.mp4' ? new Promise(() => {}) : Promise.resolve(url)))
  const video = { id: 1, type: 'video', content: { file: 'slow.mp4' } } as never
  const module = pagesOf(modules[1], [picture('quick.png'), video])
  const loading = dispatch(downloadChapter(module.chapters[0]))
  await dispatch(downloadChapter(module.chapters[0]))
  // One call for each of the two files; the second download of the chapter added none.
  expect(cache).toHaveBeenCalledTimes(2)
  // The two steps enclose the limit: at 59 seconds the chapter still waits with one of two files
  // ready, hence 0.5, and at 61 seconds it is done.
  await jest.advanceTimersByTimeAsync(59_000)
  expect(getState().courses.chaptersStatus[121]).toBe('IN_PROCESS')
  expect(PROGRESS_CHAPTERS[121]).toBe(0.5)
  await jest.advanceTimersByTimeAsync(2_000)
  await loading
  expect(getState().courses.chaptersStatus[121]).toBe('DONE')
  void preloadPictures(module.chapters[0])
  // Preloading doesn't ask again either, neither for the finished picture nor for the video that
  // still hangs.
  expect(cache).toHaveBeenCalledTimes(2)
  jest.useRealTimers()
})
