/*
 * Plays the chapter screen in a real stack navigator with a test store, while stubbed requests
 * stand in for the server. Each test sets the answers with answerRequests, mounts the app with
 * open, then presses buttons and lets the fake clock run before it looks at the page, the routes,
 * the store or the requests. The navigation reference and the mocks are shared by the module, so
 * calls have to be cleared where a test counts them.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { aHabit, aModule, pagesOf } from '../../../../../testing/courses'
import { answerRequests, createTestStore } from '../../../../../testing/store'
import { trackEvent } from '@/core/analytics/track-event'
import { today } from '@/core/dates/date'
import { navigationRef, navigationService } from '@/core/navigation/navigation-service'
import type { RouteParams } from '@/core/navigation/route-params'
import type { CoursePage } from '@/features/courses/state/page-records'
import { fetchForms } from '@/features/courses/state/drafts'
import { setChapterDraft, setStatusChapter } from '@/features/courses/state/slice'
import { showNotificationError } from '@/ui/dialogs/banner'
import { ChapterScreen } from './ChapterScreen'

// The factory supplies a bare mock, so one test below can read the exact list of events.
jest.mock('@/core/analytics/track-event', () => ({ trackEvent: jest.fn() }))
jest.mock('@/ui/dialogs/banner')
// Draws nothing, so no test depends on the animation renderer.
jest.mock('@/platform/vector-animation/Vector', () => ({ Vector: () => null }))

// The fake clock has to be in place before anything renders, otherwise wait would not reach the
// timers that were started earlier.
beforeEach(() => {
  jest.useFakeTimers()
  // One test expects no error at all, so calls from earlier tests must not remain.
  jest.mocked(showNotificationError).mockClear()
})
afterEach(() => jest.useRealTimers())

/**
 * The async variant also lets promises settle between timers, so a request, the state change after
 * it and the next animation can follow one another within one wait. The default is well above the
 * 500 ms entrance of a normal page.
 */
const wait = (ms = 2500) => act(() => jest.advanceTimersByTimeAsync(ms))
/**
 * Fails if there is no button with this name, so each press also checks that the button is there.
 */
const press = (name: string, times = 1) => {
  // The last one, because dialogs follow the views that they cover.
  const button = screen.getAllByRole('button', { name }).at(-1)!
  // No time passes between the clicks, and they go to the same element even if the first one has
  // already started a move. This imitates an impatient double tap.
  for (let i = 0; i < times; i++) fireEvent.click(button)
}

/**
 * The title is what the tests search for to tell which page is shown.
 */
const aReward = (id: number, title: string): CoursePage => ({
  id,
  type: 'exercise_complete',
  content: { exercise_name: 'Walk', icon: '', title, text: '' },
})
/**
 * Its id is 9, so opening with lastPage 9 starts on it, and its draft is stored under the key 9.
 */
const aForm: CoursePage = {
  id: 9,
  type: 'form_single',
  content: { title: 'A form', text_before: 'I', text_after: '' },
}

const Stack = createStackNavigator()
const yes = () => true
/**
 * The answers for a chapter that goes well. A test that leaves out one of the POST entries makes
 * that save fail.
 */
const taken = {
  'POST courses/chapter-completed': yes,
  'POST courses/module-completed': yes,
  'GET courses/forms': () => [],
}

/**
 * What a test may change about the start. lastPage is the id of a page, not its index, and status
 * concerns chapter 11 alone.
 */
type Opening = {
  pages?: CoursePage[]
  params?: Partial<RouteParams['CHAPTER']>
  status?: string
  lastPage?: number
  /** Numbers of the completed chapters in both modules. */
  done?: [number[], number[]]
}

/** Two modules of two chapters each, all with the same pages; the second module is not loaded. */
async function open({ pages = [aReward(1, 'One'), aReward(2, 'Two'), aReward(3, 'Three')], ...rest }: Opening = {}) {
  // The inner lists hold chapter numbers, counted from 1 within their module, and are stored for
  // habit 7.
  const [done1, done2] = rest.done ?? [[], []]
  const modules = [aModule(1, ['default', 'default'], { 7: done1 }), aModule(2, ['default', 'default'], { 7: done2 })]
  // Data is stored for module 1 alone, so entering module 2 needs an answer to 'GET
  // courses/module'. The last page is stored for chapter 11 alone, so chapter 12 starts at its
  // first page.
  const store = createTestStore({
    habits: { userHabits: { 7: aHabit(7) } },
    courses: {
      modules: { 1: { 1: modules } },
      modulesData: { 1: pagesOf(modules[0], pages) },
      chaptersStatus: { 11: rest.status ?? 'DONE', 12: 'DONE' } as never,
      habitsCourseInfo: { 7: { chapterDraft: {}, lastPagesIds: { 11: { idPage: rest.lastPage ?? null } } } } as never,
    },
  })
  // The given parameters come last and replace the defaults, for example numberChapter 2 instead
  // of 1.
  const params = { userHabitId: 7, idModule: 1, numberChapter: 1, ...rest.params }
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen name="TODAY">{() => null}</Stack.Screen>
          <Stack.Screen name="JOURNEY">{() => null}</Stack.Screen>
          <Stack.Screen name="HABIT_STATISTICS">{() => null}</Stack.Screen>
          <Stack.Screen name="TEXT_INPUT">{() => null}</Stack.Screen>
          <Stack.Screen name="CHAPTER" component={ChapterScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  )
  // The navigator has to be mounted before the navigation service can use its reference.
  await wait(100)
  // Puts JOURNEY between TODAY and CHAPTER, so a chapter that closes twice by mistake would show
  // up as a missing JOURNEY.
  act(() => navigationService.navigate('JOURNEY', { userHabitId: 7 }))
  act(() => navigationService.navigate('CHAPTER', params))
  await wait()
  return store
}

const routes = () => navigationRef.getRootState()!.routes.map(({ name }) => name)
/**
 * The stack after the chapter has closed exactly once.
 */
const LEFT = ['TODAY', 'JOURNEY']

test('a quick second press moves on once, and the chapter opens again where it was left', async () => {
  answerRequests(taken)
  const { getState } = await open()
  // Three moves would run past page 'Two', which is expected here.
  press('Next', 3)
  await wait()
  screen.getByText('Two')
  expect(getState().courses.habitsCourseInfo[7]).toMatchObject({
    didStarted: today(),
    lastPagesIds: { 11: { idPage: 2 } },
  })
  press('Close', 2)
  await wait()
  expect(routes()).toEqual(LEFT)
  // The parameters name no page, so 'Two' can come only from the stored last page.
  act(() => navigationService.navigate('CHAPTER', { userHabitId: 7, idModule: 1, numberChapter: 1 }))
  await wait()
  screen.getByText('Two')
})

test('what could not be saved is said, and the page is still there to try again', async () => {
  // There is no answer for 'courses/chapter-completed', so Next on the second of three pages can't
  // be saved.
  answerRequests({ 'GET courses/forms': () => [] })
  await open({ lastPage: 2 })
  press('Next')
  await wait()
  screen.getByText('Two')
  expect(showNotificationError).toHaveBeenCalledWith({ text: 'This page could not be saved. Please try again.' })

  // Replaces the answers and records requests from here on, so the failed attempt above is not
  // counted.
  const requests = answerRequests(taken)
  press('Next', 2)
  await wait()
  screen.getByText('Three')
  expect(requests.filter(({ path }) => path === 'courses/chapter-completed')).toHaveLength(1)
})

test('an answer that could not be saved is not left behind by the arrow beside it', async () => {
  // The server already has 'tea' for this page, which makes the new choice differ from the saved
  // one.
  answerRequests({ 'GET courses/forms': () => [{ page_id: 2, content: { text: 'tea', isSelectorAnswer: true } }] })
  const question: CoursePage = { id: 2, type: 'selector', content: { options: ['tea', 'a song'], other_limit: 40 } }
  await open({ pages: [aReward(1, 'One'), question, aReward(3, 'Three'), aReward(4, 'Four')], lastPage: 2 })
  fireEvent.click(screen.getByRole('radio', { name: 'a song' }))
  await wait()
  // The new choice can't be saved yet, so the question stays on the screen.
  screen.getByRole('radio', { name: 'a song' })

  const requests = answerRequests({ ...taken, 'POST courses/save-form': yes })
  press('Next')
  await wait()
  screen.getByText('Three')
  // Next has to send the new choice first instead of moving on with the saved 'tea'.
  expect(requests[0]).toMatchObject({ path: 'courses/save-form', body: { content: { text: 'a song' } } })
})

test('the next chapter follows, and the next module only once it is loaded', async () => {
  answerRequests(taken)
  // Chapter 2 is the last one of module 1, so its end leads into module 2.
  await open({ params: { numberChapter: 2 } })
  for (const title of ['One', 'Two', 'Three']) {
    screen.getByText(title)
    press('Next')
    await wait()
  }
  // The last Next found no answer for module 2, so the page stays and the same button can be tried
  // again.
  screen.getByText('Three')
  expect(showNotificationError).toHaveBeenCalledWith({ text: 'The chapter could not be loaded. Please try again.' })

  answerRequests({ ...taken, 'GET courses/module': () => pagesOf(aModule(2, ['default']), [aReward(21, 'Four')]) })
  press('Next')
  await wait()
  screen.getByText('Four')
  // The player moved by itself, and the route parameters have to follow it.
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ idModule: 2, numberChapter: 1 })
})

test('chapters that were completed from the settings are passed over', async () => {
  const next = aModule(2, ['default', 'default'])
  answerRequests({ ...taken, 'GET courses/module': () => pagesOf(next, [aReward(21, 'Four')]) })
  // Chapter 2 of module 1 and chapter 1 of module 2 are done, so chapter 1 of module 1 is followed
  // by chapter 2 of module 2.
  await open({ pages: [aReward(1, 'One')], done: [[2], [1]] })
  press('Next')
  await wait()
  screen.getByText('Four')
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ idModule: 2, numberChapter: 2 })
})

test('a chapter closes once its habit turns out to be deleted on another device', async () => {
  // The save has no answer and the list of habits comes back empty, so habit 7 no longer exists.
  // The chapter then closes without an error message.
  answerRequests({ 'GET courses/forms': () => [], 'GET habits/users-habits': () => [] })
  await open({ pages: [aReward(1, 'One')] })
  press('Next')
  await wait()
  expect(routes()).toEqual(LEFT)
  expect(showNotificationError).not.toHaveBeenCalled()
})

test('a chapter played from the settings closes at its end, and nothing below it', async () => {
  answerRequests(taken)
  // Chapter 2 is still open, yet the end of this single page has to close the player instead of
  // going on.
  await open({ pages: [aReward(1, 'One')], params: { isFromSettings: true } })
  press('Next', 2)
  await wait()
  expect(routes()).toEqual(LEFT)
})

test('a button that leads out of the chapter leads there once', async () => {
  answerRequests(taken)
  await open({ pages: [{ id: 1, type: 'module_complete', content: { title: 'Done' } }] })
  // The spy still calls the real method, so both the number of calls and the resulting stack can
  // be checked.
  const modifyStack = jest.spyOn(navigationService, 'modifyStack')
  press('Check the Journey', 2)
  await wait()
  expect(modifyStack).toHaveBeenCalledTimes(1)
  expect(routes()).toEqual(['TODAY', 'HABIT_STATISTICS'])
})

test('the loading page stays until the files are there, and can be left', async () => {
  answerRequests(taken)
  const { dispatch } = await open({ status: 'IN_PROCESS' })
  expect(screen.queryByText('One')).toBeNull()
  screen.getByRole('button', { name: 'Back' })
  // This is the status that loadFiles waits for.
  act(() => void dispatch(setStatusChapter({ idChapter: 11, status: 'DONE' })))
  await wait()
  screen.getByText('One')
})

test('a form is not left with typed words unless the person says so', async () => {
  answerRequests(taken)
  await open({ pages: [aReward(1, 'One'), aForm, aReward(3, 'Three')], lastPage: 9 })
  // An empty form can be left without a question, and Next leads back to it.
  press('Back')
  await wait()
  press('Next')
  await wait()
  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'will walk' } })
  press('Back')
  await wait()
  screen.getByText('This form won’t be saved')
  press('Stay')
  await wait()
  expect(screen.getByRole<HTMLInputElement>('textbox').value).toBe('will walk')
  // The first press brings up the question again. The second finds the dialog's own 'Close', since
  // press takes the last match.
  press('Close')
  await wait()
  press('Close')
  await wait()
  expect(routes()).toEqual(LEFT)
})

test('the words of a form are kept when the person leaves the app, until the server has them', async () => {
  answerRequests(taken)
  const { dispatch, getState } = await open({ pages: [aForm, aReward(3, 'Three')] })
  const getKept = () => getState().courses.habitsCourseInfo[7].chapterDraft[9]
  // The blank at the end matters: the stored words are trimmed, but the field has to keep it.
  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'will walk ' } })
  jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden')
  fireEvent(document, new Event('visibilitychange'))
  // Makes the document visible again before the test goes on.
  jest.restoreAllMocks()
  // The next start asks the server, which has no answer yet.
  await act(() => dispatch(fetchForms(7, 11)))
  expect(getKept().content).toEqual({ 0: 'will walk' })
  // Back in the app the next word follows the blank.
  expect(screen.getByRole<HTMLInputElement>('textbox').value).toBe('will walk ')

  answerRequests({ ...taken, 'POST courses/save-form': yes })
  // Now the save has an answer, and the draft may go once the server has taken the words.
  fireEvent.blur(screen.getByRole('textbox'))
  await wait()
  press('Next')
  await wait()
  await act(() => dispatch(fetchForms(7, 11)))
  expect(getKept()).toBeUndefined()
})

test('a save that takes long can be left, and is heard of when it fails', async () => {
  // Does nothing until the request is made, which then puts its own reject function here.
  let fail = () => {}
  const slow = () => new Promise((_, reject) => (fail = () => reject(new Error('offline'))))
  answerRequests({ ...taken, 'POST courses/save-form': slow })
  await open({ pages: [aReward(1, 'One'), aForm, aReward(3, 'Three')], lastPage: 9 })
  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'will walk' } })
  fireEvent.blur(screen.getByRole('textbox'))
  await wait()
  press('Next')
  await wait()
  press('Close')
  await wait()
  expect(routes()).toEqual(LEFT)
  // The request fails only after the screen is gone, and the message still has to appear.
  fail()
  await wait()
  expect(showNotificationError).toHaveBeenCalledWith({ text: 'This page could not be saved. Please try again.' })
})

test('a button that asks for words leads on once they are written, and finds those that could not be saved', async () => {
  const requests = answerRequests({ ...taken, 'POST courses/save-form': yes })
  const button = { type: 'big', name: 'Write', action: 'open_text_input' } as const
  const picture: CoursePage = { id: 1, type: 'infographic', content: { file: '' }, button }
  const { dispatch, getState } = await open({ pages: [picture, aReward(2, 'Two')] })
  const getKept = () => getState().courses.habitsCourseInfo[7].chapterDraft[1].content.text
  // Stands for words that were typed earlier but did not reach the server.
  act(() => void dispatch(setChapterDraft({ userHabitId: 7, idPage: 1, content: { text: 'A long story' } })))
  press('Write')
  await wait()
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'TEXT_INPUT', params: { value: 'A long story' } })

  // The phone may end the app while somebody types.
  const { onTyped } = navigationRef.getCurrentRoute()?.params as { onTyped: (text: string) => void }
  act(() => onTyped('A longer story'))
  expect(getKept()).toBe('A longer story')
  jest.mocked(trackEvent).mockClear()
  // Going back without finishing drops 'A longer story' and restores the words from before. It
  // counts as opening the page again, hence the single event.
  act(() => navigationService.goBack())
  await wait()
  expect(getKept()).toBe('A long story')
  expect(jest.mocked(trackEvent).mock.calls.map(([, event]) => event)).toEqual(['page_1_open'])

  press('Write')
  await wait()
  // The TEXT_INPUT screen is empty here, so the test hands back the result in its place, through
  // the parameters of CHAPTER.
  const result = { route: 'TEXT_INPUT', finished: true, value: 'The end' }
  act(() => navigationService.navigate<string>('CHAPTER', { result }))
  await wait()
  screen.getByText('Two')
  expect(requests.find(({ path }) => path === 'courses/save-form')?.body).toMatchObject({
    content: { text: 'The end' },
  })
})

test('another chapter that is opened meanwhile begins anew', async () => {
  answerRequests(taken)
  await open({ lastPage: 2 })
  // Starting on page 2 shows that the new chapter doesn't take over the old page. The open CHAPTER
  // route is used again, so the stack doesn't grow.
  act(() => navigationService.navigate('CHAPTER', { userHabitId: 7, idModule: 1, numberChapter: 2 }))
  await wait()
  screen.getByText('One')
  expect(routes()).toEqual([...LEFT, 'CHAPTER'])
})
