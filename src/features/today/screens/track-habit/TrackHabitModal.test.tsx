/*
 * Runs the real sheet, with its store and navigation, against scripted server answers and a fake
 * clock. Each test opens it through open(), taps boxes or buttons as a person would, and lets time
 * pass with settle(). What counts is what is on the screen, which requests went out and what the
 * store holds. Ticks are sent with a delay, so requests can be compared only after time has moved
 * on or the sheet is unmounted.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { aHabit } from '../../../../../testing/courses'
import { aCatalogueHabit, aPresetHabit } from '../../../../../testing/habits'
import { answerRequests, createTestStore } from '../../../../../testing/store'
import { connectBackend } from '@/core/backend/connection'
import { addDays } from '@/core/dates/date'
import { navigationRef, navigationService } from '@/core/navigation/navigation-service'
import { setVisibleTrackHabitTutorialAC } from '@/features/coach/state/slice'
import { setActiveDay } from '@/features/habits/state/calendar-slice'
import { incrementHabitsFullCompletionsAction, setUserHabits } from '@/features/habits/state/slice'
import { setFirstSessionGuide } from '@/features/onboarding/state/first-session-flow-manager'
import { ZERO_MILESTONE } from '@/features/statistics/state/milestone-steps'
import { setMilestones, setMilestonesDays } from '@/features/statistics/state/slice'
import { BannerHost } from '@/ui/dialogs/BannerHost'
import { formatDate } from './date-texts'
import { TrackHabitModalComponent } from './TrackHabitModalComponent'

jest.mock('@/platform/vector-animation/Vector', () => ({ Vector: () => null }))
jest.mock('@/platform/audio/sound', () => ({ createSound: () => ({ play() {}, destroy() {}, setMuted() {} }) }))
// Fixes the 12-hour clock, since the labels of the boxes contain times such as "9:00 AM".
jest.mock('@/platform/device/clock', () => ({ uses24HourClock: () => false }))

const WATER = 7
const ROUTINE = 8
/**
 * Months count from 0 in Date, so this is 6 March 2026 in local time, the same day as the text in
 * today.
 */
const NOON = new Date(2026, 2, 6, 12)
const today = '2026-03-06'
const yesterday = '2026-03-05'
const Stack = createStackNavigator()

// Sets the date as well as the timers. Midnight can therefore be crossed with setSystemTime, and
// delays pass only when a test advances them or a findBy query does so while it waits.
beforeEach(() => jest.useFakeTimers({ now: NOON }))
afterEach(() => jest.useRealTimers())

/** Water at two times a day, and a routine of two jobs. Nothing is done on any day. */
const aDay = () => ({
  [WATER]: { is_completed: false, times: [slot(71, '18:00'), slot(72, '09:00')] },
  [ROUTINE]: {
    is_completed: false,
    times: [{ ...slot(81, null), jobs: [11, 12].map(id => ({ user_habit_job_id: id, is_completed: false })) }],
  },
})
/**
 * The times above are given out of order, 18:00 before 09:00, so a test can see that the rows are
 * sorted: slot 72 comes first on the screen, 71 second.
 */
const slot = (id: number, time: string | null) => ({ id, time, is_completed: false })

/**
 * The habit, the active day and the server's answers for one test. prepare runs before the sheet
 * is opened, for tests in which it was made ready earlier.
 */
type Options = {
  userHabitId?: number
  day?: string
  answer?: () => unknown
  loadDays?: () => unknown
  prepare?: () => void
}

/**
 * Builds the store, connects the fake backend to it, renders the navigator and opens the sheet on
 * top of TODAY. The order matters: requests need the connected store, and navigation needs the
 * rendered container.
 */
async function open({ userHabitId = WATER, day = today, answer = () => true, loadDays, prepare }: Options = {}) {
  // The days from 4 to 8 March are in the store from the start. A test that needs a day still to
  // be loaded must go before 4 March.
  const days = [addDays(yesterday, -1), yesterday, today, addDays(today, 1), addDays(today, 2)]
  // Gives job 12 before job 11, the reverse of the order in the day's slot, so rows that merely
  // followed this list would stand the wrong way round.
  const users_jobs = [2, 1].map(pos => ({ id: 10 + pos, habit_job_id: 280 + pos }))
  const store = createTestStore({
    calendar: { activeDay: day },
    courses: { dailyHabits: Object.fromEntries(days.map(each => [each, aDay()])) },
    habits: {
      userHabits: { [WATER]: aHabit(WATER), [ROUTINE]: aPresetHabit(ROUTINE, 28, { type: 'routine', users_jobs }) },
      routines: { 1: [aCatalogueHabit(28, 'routine')] },
    },
  })
  const showError = jest.fn()
  connectBackend({ getState: store.getState, dispatch: store.dispatch, showError, onSessionLost: () => {} })
  const requests = answerRequests({ 'POST courses/habit-completed': answer, 'GET habits/daily-habits': loadDays })
  const { unmount } = render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen name="TODAY">{() => null}</Stack.Screen>
          <Stack.Screen
            name="TRACK_HABIT_MODAL"
            component={TrackHabitModalComponent as () => React.ReactNode}
            initialParams={{ userHabitId, isModeMany: false }}
          />
        </Stack.Navigator>
      </NavigationContainer>
      <BannerHost />
    </Provider>,
  )
  // The sheet is prepared while the calendar is still at the day passed in; only then does the
  // active day move to today. A sheet that kept its first state would open on the wrong day.
  if (prepare) {
    act(prepare)
    await settle(50)
    act(() => void store.dispatch(setActiveDay(today)))
  }
  act(() => navigationService.navigate('TRACK_HABIT_MODAL', { userHabitId, isModeMany: false }))
  await screen.findAllByRole('checkbox')
  // A function, so each call reads the requests sent up to then. A tick becomes [id, day, state],
  // where the id is the job's for a routine and otherwise the slot's: ticking 9:00 today gives
  // [72, '2026-03-06', true].
  const checks = () =>
    requests
      .filter(({ path }) => path === 'courses/habit-completed')
      .map(({ body }) => [
        body.user_habit_job_id ?? body.user_habit_time_id,
        body.event_datetime.slice(0, 10),
        body.is_completed,
      ])
  return { ...store, checks, showError, unmount }
}

/**
 * Looks the boxes up anew each time, since a change of day replaces the rows and kept elements
 * would be stale.
 */
const boxes = () => screen.getAllByRole('checkbox')
const isDone = () => boxes().map(box => box.getAttribute('aria-checked') === 'true')
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }))
/** Waits until the taps are sent and answered. */
const settle = (ms = 600) => act(() => jest.advanceTimersByTimeAsync(ms))

test('a tick belongs to the day whose box was pressed, also when another day comes in meanwhile', async () => {
  const { checks, getState } = await open()
  expect(boxes().map(box => box.getAttribute('aria-label'))).toEqual(['Drink Water, 9:00 AM', 'Drink Water, 6:00 PM'])
  fireEvent.click(boxes()[0])
  press('Previous day')
  // Today offers a "Next day" button as well, so the second tap relies on the boxes found after
  // this wait belonging to yesterday.
  await screen.findByRole('button', { name: 'Next day' })
  fireEvent.click(boxes()[1])
  await settle()
  expect(checks()).toEqual([
    [72, today, true],
    [71, yesterday, true],
  ])
  expect(getState().calendar.activeDay).toBe(yesterday)
  expect(isDone()).toEqual([false, true])
  screen.getByText('1/2 done')
})

test('quick taps send what they end in, and nothing when that is what was there', async () => {
  const { checks, unmount } = await open()
  // Box 0 is tapped twice and ends unticked, as it began, so nothing is sent for slot 72. Box 1 is
  // tapped three times and ends ticked, which makes one request for slot 71.
  for (const index of [0, 1, 0, 1, 1]) fireEvent.click(boxes()[index])
  expect(isDone()).toEqual([false, true])
  await settle()
  expect(checks()).toEqual([[71, today, true]])

  fireEvent.click(boxes()[0])
  // Unmounting sends the waiting tick at once: no time is advanced afterwards, yet a second
  // request is there.
  unmount()
  await settle(0)
  expect(checks()).toHaveLength(2)
})

test('a tick that the server does not take goes back, and the person is told', async () => {
  const { showError } = await open({ answer: () => Promise.reject(new Error('offline')) })
  fireEvent.click(boxes()[0])
  // The tick shows before the server has been asked. Only the rejected answer takes it back.
  expect(isDone()).toEqual([true, false])
  await settle()
  expect(isDone()).toEqual([false, false])
  expect(showError).toHaveBeenCalledWith('Your changes were not saved. Please try again.')
})

test('the first session praises and goes on only if the server takes the first check', async () => {
  const finishCurrStep = jest.fn()
  setFirstSessionGuide(() => ({ finishCurrStep, skipCurrStep: jest.fn() }) as never)
  let isTaken = false
  // The answer reads isTaken at each request, so the same sheet first meets a refusal and later an
  // acceptance. An answer of false counts as a refusal just as an error does.
  const { dispatch, showError } = await open({ answer: () => isTaken })
  // In steps, because React renders a step's changes at its end.
  const wait = async (steps: number) => {
    for (let i = 0; i < steps; i++) await settle(100)
  }
  const isPraised = () => screen.queryByText('You’ve done it!') !== null

  act(() => void dispatch(setVisibleTrackHabitTutorialAC(true)))
  await wait(10)
  fireEvent.click(boxes()[0]) // the copy in the spotlight
  await wait(3)
  // The praise doesn't wait for the server: it is up after 300 ms and goes again once the refusal
  // is in, together with the tick.
  expect(isPraised()).toBe(true)
  await wait(8)
  expect([isPraised(), isDone()]).toEqual([false, [false, false]])
  expect(showError).toHaveBeenCalledTimes(1)

  isTaken = true
  fireEvent.click(boxes()[0])
  await wait(12)
  // An accepted check alone doesn't finish the guided step. That happens when the praise is closed
  // with its button.
  expect([isPraised(), finishCurrStep.mock.calls]).toEqual([true, []])
  press('Let’s go!')
  await wait(8)
  expect(finishCurrStep.mock.calls).toEqual([['track_modal_and_reward', null]])
})

test('a first check is praised also when the box is pressed before the tip has come in', async () => {
  const { dispatch } = await open()
  await settle()
  act(() => void dispatch(setVisibleTrackHabitTutorialAC(true)))
  // No time passes between turning the tip on and the tap, so the box pressed here is the one in
  // the list and not a copy in the spotlight.
  fireEvent.click(boxes()[0])
  await settle()
  screen.getByText('You’ve done it!')
})

test('an answer that comes late leaves what was tapped since', async () => {
  const answers: ((isTaken: boolean) => void)[] = []
  // Each request stays open until the test calls its resolver, which lets the first answer arrive
  // after the second tap.
  const { checks } = await open({ answer: () => new Promise(resolve => answers.push(resolve)) })
  fireEvent.click(boxes()[0])
  await settle()
  fireEvent.click(boxes()[0])
  // This confirms the first tick although the box has been unticked since. The late yes must not
  // tick it again, and the second request must still go out with false.
  answers[0](true)
  await settle()
  answers[1](true)
  await settle(50)
  expect(checks().map(check => check[2])).toEqual([true, false])
  expect(isDone()).toEqual([false, false])
})

test('a new milestone is celebrated on the row that was tapped last, and on no other', async () => {
  const { dispatch } = await open()
  act(() => void dispatch(setMilestonesDays([3])))
  // Both boxes are tapped, the 6:00 PM one last, so the star belongs to the second row.
  for (const box of boxes()) fireEvent.click(box)
  // Short enough that the milestone comes in while the taps are still fresh; settle() at the end
  // lets the rest run out.
  await settle(100)
  act(() => void dispatch(setMilestones({ [WATER]: { ...ZERO_MILESTONE, milestone: 3 } })))
  const star = await screen.findByText('3')
  expect(boxes().map(box => box.parentElement?.contains(star))).toEqual([false, true])
  await settle()
})

test('the jobs of a routine stand in its order and are counted', async () => {
  const { checks } = await open({ userHabitId: ROUTINE })
  expect(boxes().map(box => box.getAttribute('aria-label'))).toEqual(['Job 1', 'Job 2'])
  fireEvent.click(boxes()[1])
  await settle()
  // One of the two jobs is done, but the routine's single slot is not, so the count for the day
  // stays at 0/1.
  screen.getByText('1/2')
  expect(checks()).toEqual([[12, today, true]])
  screen.getByText('0/1')
})

test('a sheet that was made ready opens for the habit and the day that are wanted by then', async () => {
  // Prepared for the routine on yesterday, then opened for Water on today. The request for slot 72
  // proves that both were exchanged.
  const prepare = () => navigationService.preload('TRACK_HABIT_MODAL', { userHabitId: ROUTINE, isModeMany: false })
  const { checks } = await open({ day: yesterday, prepare })
  screen.getByText('Today')
  fireEvent.click(boxes()[0])
  await settle()
  expect(checks()).toEqual([[72, today, true]])
})

test('a sheet that stays open over midnight no longer calls its day today', async () => {
  const { checks } = await open()
  screen.getByText('Today')
  jest.setSystemTime(new Date(2026, 2, 7, 0, 1))
  // Moving the clock alone tells the app nothing; this event makes it look at the date again.
  act(() => void document.dispatchEvent(new Event('visibilitychange')))
  await screen.findByText('6 March, Fri')
  await screen.findByRole('button', { name: 'Next day' })
  fireEvent.click(boxes()[0])
  await settle()
  // The sheet stays on the day it was opened for, so the tick still goes to 6 March, now shown by
  // its date.
  expect(checks()).toEqual([[72, today, true]])
})

test('the coach points at the first check of the new day when midnight passes', async () => {
  const { checks, dispatch } = await open()
  act(() => void dispatch(setVisibleTrackHabitTutorialAC(true)))
  const tomorrow = addDays(today, 1)
  jest.setSystemTime(new Date(2026, 2, 7, 0, 1))
  // Unlike the sheet without the coach, this one follows the active day after it has opened, and
  // the tick goes to 7 March.
  act(() => void dispatch(setActiveDay(tomorrow)))
  await settle()
  fireEvent.click(boxes()[0])
  await settle()
  expect(checks()).toEqual([[72, tomorrow, true]])
})

test('a day that is still on its way is not called a day of rest', async () => {
  // This is 3 March, one day before the days the store starts with, so going there must load it.
  const farDay = addDays(yesterday, -2)
  let arrive = () => {}
  const loadDays = () => new Promise(resolve => (arrive = () => resolve({ [farDay]: aDay() })))
  await open({ day: addDays(yesterday, -1), loadDays })
  press('Previous day')
  await screen.findByText(formatDate(farDay, false))
  // Neither the text for a day of rest nor a count may appear before the slots are known.
  expect([screen.queryByText(/Take a break/), screen.queryByText('0/2')]).toEqual([null, null])
  arrive()
  await screen.findByText('0/2')
})

test('nothing can be done ahead of time', async () => {
  const { checks } = await open({ day: addDays(today, 1) })
  fireEvent.click(boxes()[0])
  expect([isDone(), checks()]).toEqual([[false, false], []])
  // From today one can look at tomorrow, but no further, so tomorrow has no button to the next
  // day.
  expect(screen.queryByRole('button', { name: 'Next day' })).toBeNull()
})

test('the badge counts the days to the goal and goes once it is reached', async () => {
  const { dispatch } = await open()
  // The goal is three full days. The first leaves 2 and the second leaves 1; after the third the
  // badge still reads 1 until it has left the screen, which the last check waits for.
  const texts = [today, yesterday, '2026-03-04'].map(day => {
    act(() => void dispatch(incrementHabitsFullCompletionsAction(WATER, day)))
    return screen.getByText(/more days?/).textContent
  })
  expect(texts).toEqual([2, 1, 1].map(days => `${days} more ${days === 1 ? 'day' : 'days'} to meet your goal`))
  await settle()
  expect(screen.queryByText(/more days?/)).toBeNull()
})

test('a habit is deleted after a second question; a failure is told', async () => {
  const { getState } = await open()
  press('Edit')
  fireEvent.click(await screen.findByText('Delete'))
  fireEvent.click(await screen.findByText('Delete Habit', undefined, { timeout: 2000 }))
  await screen.findByText('Your habit was not deleted. Please try again.')
  // The sheet has closed although the deletion failed, so the message has to be seen on TODAY, and
  // the habit must still be there.
  expect(navigationRef.getCurrentRoute()?.name).toBe('TODAY')
  expect(getState().habits.userHabits[WATER].is_deleted).toBeFalsy()
})

test('closes when it turns out that another device has deleted the habit', async () => {
  const { dispatch } = await open()
  // The new list marks the open habit as deleted without any action in the sheet.
  await act(async () => void dispatch(setUserHabits([aHabit(WATER, { is_deleted: true }), aHabit(9)])))
  expect(navigationRef.getCurrentRoute()?.name).toBe('TODAY')
})
