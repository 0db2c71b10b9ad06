/*
 * Renders the map in a real navigator and store with prepared answers to its requests, and checks
 * what a person can see and press. `open` builds the course, the store and the screen. The tests
 * then press buttons by their spoken names, and read the parameters of the route that was opened
 * or the state of the store. The cases cover locked, next and completed chapters, failed loading,
 * the large button and the coach's bubbles.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { Provider } from 'react-redux'
import { aHabit, aModule, pagesOf } from '../../../../../testing/courses'
import { answerRequests, createTestStore } from '../../../../../testing/store'
import { navigationRef } from '@/core/navigation/navigation-service'
import type { RouteParams } from '@/core/navigation/route-params'
import type { JourneyModule } from '../../state/records'
import { setCompletedChapter } from '../../state/slice'
import { JourneyScreen } from './JourneyScreen'

/** Chapters are named "2.3"; `done` says how many of the module's four are completed. */
const aJourneyModule = (id: number, done: number, is_completed = done === 4): JourneyModule => ({
  id,
  module_number: id,
  is_completed,
  journey_title: `Module ${id}`,
  chapters: [1, 2, 3, 4].map(n => ({
    id: id * 10 + n,
    chapter_number: n,
    is_completed: n <= done,
    journey_title: `${id}.${n}`,
    journey_active_icon: '',
    journey_inactive_icon: '',
  })),
})

const Stack = createStackNavigator()

// The tests don't wait for the animations of the screen.
beforeEach(() => Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false }))

/**
 * `answer` runs at each request for the map, so a test can let it throw first and succeed later.
 * `params` are spread last and can replace the default habit.
 */
async function open(course: JourneyModule[], params: Partial<RouteParams['JOURNEY']> = {}, answer = () => course) {
  const four = [undefined, undefined, undefined, undefined]
  const modules = course.map(({ id }) => aModule(id, four))
  const store = createTestStore({
    habits: { userHabits: { 7: aHabit(7) } },
    courses: { modules: { 1: { 1: modules } } },
  })
  answerRequests({
    'GET courses/journey': answer,
    'GET courses/module': ({ query }) => pagesOf(modules.find(({ id }) => String(id) === query.id)!),
  })
  // The chapter screen renders nothing, since the tests read just the parameters it was opened
  // with.
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen name="JOURNEY" component={JourneyScreen} initialParams={{ userHabitId: 7, ...params }} />
          <Stack.Screen name="CHAPTER">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  )
  // The title appears once the map has loaded. A course without modules has no title to wait for.
  if (course.length) await screen.findByText(course[0].journey_title)
  return store
}

/**
 * Finds a chapter by its title and state, such as "2.2, next", so a wrong state fails here too.
 */
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }))
const openedChapter = () => navigationRef.getCurrentRoute()?.params

test('a map under way: counts, a locked chapter, and the way on', async () => {
  // One module of each sort. In the second, 2.1 is done, which makes 2.2 the next chapter and
  // leaves 2.3 locked. "Locked" has to be there exactly once, for the third module.
  await open([aJourneyModule(1, 4), aJourneyModule(2, 1), aJourneyModule(3, 0)])
  for (const text of ['4/4 done', '1/4 done', 'Locked']) screen.getByText(text)

  press('2.3, locked')
  await screen.findByText("Don't rush!")
  press('OK, I understand')
  await waitFor(() => expect(screen.queryByText("Don't rush!")).toBeNull())

  await act(async () => press('2.2, next'))
  expect(openedChapter()).toMatchObject({ userHabitId: 7, idModule: 2, numberChapter: 2, isRepeating: false })
})

test('a map that could not be loaded is loaded on request', async () => {
  let isBroken = true
  const course = [aJourneyModule(1, 0)]
  // Not awaited yet: `open` waits for a title that can't appear before loading has been repeated.
  const opened = open(course, {}, () => {
    if (isBroken) throw new Error('No connection')
    return course
  })
  const again = await screen.findByRole('button', { name: 'Try again' })
  isBroken = false
  fireEvent.click(again)
  // This is the check itself: it fails if the title doesn't appear after the second attempt.
  await opened
})

test('a completed chapter opens once more', async () => {
  // `isModuleCompleted` is expected because all four chapters of the first module are done.
  await open([aJourneyModule(1, 4), aJourneyModule(2, 1)])
  await act(async () => press('1.3, done'))
  expect(openedChapter()).toMatchObject({ idModule: 1, numberChapter: 3, isRepeating: true, isModuleCompleted: true })
})

test.each<[string, JourneyModule[], string | null, object | null]>([
  ['a new course', [aJourneyModule(1, 0)], 'Start With Joy', { idModule: 1, numberChapter: 1 }],
  ['a finished course', [aJourneyModule(1, 4)], null, null],
  ['a course without modules', [], null, null],
])('%s: the large button', async (_, course, caption, chapter) => {
  await open(course)
  // The pattern fits both captions, "Start With Joy" and "Continue With Joy", so neither may be
  // there.
  if (!caption) return expect(screen.queryByRole('button', { name: /With Joy/ })).toBeNull()
  await act(async () => press(caption))
  expect(openedChapter()).toMatchObject(chapter!)
})

test('the large button of a new course stays after its first chapter', async () => {
  const { dispatch } = await open([aJourneyModule(1, 0)])
  // Chapter 11 is 1.1, from 1 * 10 + 1. The store is changed while the screen is open, which turns
  // the course from new to started.
  dispatch(setCompletedChapter({ userHabitId: 7, idCourse: 1, versionCourse: 1, idModule: 1, idChapter: 11, date: '' }))
  await screen.findByRole('button', { name: 'Continue With Joy' })
})

test('after a module the coach points at it, then at the next one; the first bubble comes once in a life', async () => {
  // The second module has just been completed, so the first bubble names it and the second one
  // points at the third module.
  const course = [aJourneyModule(1, 4), aJourneyModule(2, 4), aJourneyModule(3, 0)]
  const opening = { showTutorial: true, from: 'CHAPTER', courseNumberModule: 2 } as const
  const { getState } = await open(course, opening)
  await screen.findByText(/completed the 2nd module/)
  press('Got It')
  await screen.findByText("Here's what's next, Ann!")
  // Checked while the second bubble is open: the first one alone sets the flag.
  expect(getState().coach.finishFirstModuleTutorial).toBe(true)
  press('Yes!')
  await waitFor(() => expect(screen.queryByText("Here's what's next, Ann!")).toBeNull())
})

test('no bubble without a module that it could point at', async () => {
  // The opening names module 1 as completed, but none of its chapters are done. The flag must stay
  // unset, so that the bubble can still come later.
  const { getState } = await open([aJourneyModule(1, 0)], {
    showTutorial: true,
    from: 'CHAPTER',
    courseNumberModule: 1,
  })
  expect(screen.queryByText('Track your progress')).toBeNull()
  expect(getState().coach.finishFirstModuleTutorial).toBe(false)
})
