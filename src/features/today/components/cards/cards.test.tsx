/*
 * Tests the habit card and the hooks around it against a real store with answered requests and
 * fake timers. `setUp` builds the store and a wrapper that provides it, the tests render a card or
 * a hook inside that wrapper, and `pass` moves the clock on. Results are read from the sent
 * requests, the hooks' return values, mock callbacks or the store's state.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { aHabit } from '../../../../../testing/courses'
import { aCatalogueHabit, aPresetHabit } from '../../../../../testing/habits'
import { letMotionTakeTime } from '../../../../../testing/moving'
import { answerRequests, createTestStore } from '../../../../../testing/store'
import { addDays, today } from '@/core/dates/date'
import { navigationService } from '@/core/navigation/navigation-service'
import { setTodayPhase } from '@/features/coach/state/today-phase'
import type { DailyHabitTime } from '@/features/courses/state/records'
import { setDailyHabits } from '@/features/courses/state/slice'
import { setActiveDay } from '@/features/habits/state/calendar-slice'
import { setIdHabitForChoice } from '@/features/habits/state/slice'
import { isTodayHabit, selectUserHabitsToday } from '@/features/habits/state/today-selectors'
import { incrementHabitMilestone } from '@/features/statistics/state/slice'
import { useChosenHabit } from './use-chosen-habit'
import { useMilestone } from './use-milestone'
import { useTutorial } from './use-tutorial'
import { WrapperHabitComponent } from './WrapperHabitComponent'

// Jest hoists this call above the imports, so whatever imports `Vector` gets the empty component.
jest.mock('@/platform/vector-animation/Vector', () => ({ Vector: () => null }))

beforeEach(() => {
  // The phase is set without a store, so a fresh store would not reset it, and the last test
  // leaves it at 'covered'.
  setTodayPhase('still')
  jest.useFakeTimers()
  letMotionTakeTime()
})
afterEach(() => jest.useRealTimers())

const HABIT = 7
const yesterday = addDays(today(), -1)
/**
 * Jobs are numbered from 1 by position: [true, false, false] gives job 1 done and jobs 2 and 3
 * open, which is why the routine case below expects job 2. Without `jobs` the field stays
 * undefined.
 */
const slot = (id: number, is_completed = false, jobs?: boolean[]): DailyHabitTime => ({
  id,
  time: null,
  is_completed,
  jobs: jobs?.map((isDone, i) => ({ user_habit_job_id: i + 1, is_completed: isDone })),
})

/**
 * The defaults describe one open time, 71, on today's date, with tracking of past days not locked.
 */
type Options = { times?: DailyHabitTime[]; day?: string; isRoutine?: boolean; backdatingTrackingLock?: boolean }

/** The habit is old, the one with the id 9 was made today. */
function setUp({ times = [slot(71)], day = today(), isRoutine = false, backdatingTrackingLock = false }: Options = {}) {
  // The number 28 appears again in the store's list of routines below; keep the two equal.
  const habit = isRoutine ? aPresetHabit(HABIT, 28, { type: 'routine' }) : aHabit(HABIT)
  const store = createTestStore({
    habits: {
      userHabits: { [HABIT]: habit, 9: aHabit(9, { creation_datetime: `${today()} 08:00:00` }) },
      routines: { 1: [aCatalogueHabit(28, 'routine')] },
    },
    calendar: { activeDay: day },
    remoteConfig: { backdatingTrackingLock },
    courses: { dailyHabits: { [day]: { [HABIT]: { is_completed: times.every(time => time.is_completed), times } } } },
    stats: { milestonesDays: [1, 3], milestones: {} },
    'firstSession[FLOW]': { isStarted: false },
  })
  // Answers the post that checks off a time. The list returned here also records the requests, so
  // a test can look at their paths and bodies.
  const requests = answerRequests({ 'POST courses/habit-completed': () => true })
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  return { ...store, requests, wrapper }
}

/**
 * The async variant lets promises settle between timers, and `act` applies the resulting React
 * updates before the test goes on.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

// Each row holds the title, the options for `setUp`, the milliseconds the finger stays down after
// the long press has begun, and the bodies expected in the posts. An empty list means that nothing
// may be sent.
test.each<[string, Options, number, object[]]>([
  ['the first open time', { times: [slot(71, true), slot(72)] }, 1200, [{ user_habit_time_id: 72 }]],
  [
    'the first open job of a routine',
    { isRoutine: true, times: [slot(71, false, [true, false, false])] },
    1000,
    [{ user_habit_time_id: 71, user_habit_job_id: 2 }],
  ],
  ['another day than today', { day: yesterday }, 1500, [{ event_datetime: `${yesterday} 00:00:00` }]],
  ['nothing on another day if the app does not allow it', { day: yesterday, backdatingTrackingLock: true }, 1500, []],
  ['nothing when the finger leaves early', {}, 900, []],
  ['nothing on a day that is done', { times: [slot(71, true)] }, 1500, []],
])('holding the ring checks off %s', async (_, options, ms, posts) => {
  const { getState, requests, wrapper } = setUp(options)
  const openSheet = jest.spyOn(navigationService, 'navigate')
  const habit = selectUserHabitsToday(getState()).find(isTodayHabit)!
  render(<WrapperHabitComponent userHabit={habit} />, { wrapper })
  const ring = screen.getByRole('button')

  // The button fields describe a pressed main button, as a real mouse would report it.
  fireEvent.mouseDown(ring, { button: 0, buttons: 1 })
  // The first 200 ms are the card's `delayLongPress`; only then does `onLongPress` run. A row with
  // 900 thus releases 1100 ms after the press.
  await pass(200 + ms)
  fireEvent.mouseUp(ring)
  // Browsers send a click after the mouse is released, so the test does too. It must not count as
  // a tap, even in the rows where holding does nothing.
  fireEvent.click(ring)
  // Leaves time after the release for a late post, which would otherwise go unnoticed in the rows
  // that expect none.
  await pass(1000)
  const sent = requests.filter(({ path }) => path === 'courses/habit-completed').map(({ body }) => body)
  // `toMatchObject` allows further fields in a body, so a row names only those that matter to it.
  expect(sent).toMatchObject(posts)
  expect(sent).toHaveLength(posts.length)
  expect(openSheet).not.toHaveBeenCalled()
})

test('a tap does not end the tip about holding, but a key does, which cannot hold', () => {
  const { getState, wrapper } = setUp()
  const habit = selectUserHabitsToday(getState()).find(isTodayHabit)!
  const end = jest.fn()
  render(<WrapperHabitComponent userHabit={habit} isLongTapTutor onTutorPressed={end} />, { wrapper })
  const card = screen.getByTestId('habit')
  // jsdom has no layout and cannot find an element by position, so every point is said to hit the
  // card.
  document.elementFromPoint = () => card
  // A `detail` of 1 marks a click by a pointer; clicks that come from the keyboard have 0.
  fireEvent.click(card, { detail: 1 })
  expect(end).not.toHaveBeenCalled()
  fireEvent.keyDown(screen.getByRole('button'), { key: 'Enter' })
  expect(end).toHaveBeenCalledTimes(1)
})

test('a habit chosen elsewhere waits until its card is there and no finger moves the cards', () => {
  const { dispatch, getState, wrapper } = setUp({ day: yesterday })
  const [onChosen, onFadeIn] = [jest.fn(), jest.fn()]
  let isDragging = false
  const { rerender, result } = renderHook(
    ({ currentId }: { currentId: number }) => {
      // The items are read with `getState`, which does not subscribe to the store. The test
      // therefore rerenders after changing the day, so that the hook gets the new list.
      const items = selectUserHabitsToday(getState())
      return useChosenHabit({ items, currentId, canTakeOver: () => !isDragging, onChosen, onFadeIn })
    },
    { wrapper, initialProps: { currentId: HABIT } },
  )
  // Habit 9 was made today and the active day is yesterday, so it has no card yet and the choice
  // has to wait.
  act(() => void dispatch(setIdHabitForChoice(9, true)))
  expect(onChosen).not.toHaveBeenCalled()

  // Now the card exists, but `canTakeOver` returns false, so the choice is still held back.
  isDragging = true
  act(() => void dispatch(setActiveDay(today())))
  rerender({ currentId: HABIT })
  expect(onChosen).not.toHaveBeenCalled()
  isDragging = false
  // The hook returns a function that tries again. Changing `isDragging` alone triggers no render,
  // so the owner of the cards has to call it when the drag ends.
  act(() => result.current())
  expect(onChosen).toHaveBeenCalledWith(9)

  // Once the chosen habit is the current one, the hook fades it in and clears the choice in the
  // store, so that it is not applied twice.
  rerender({ currentId: 9 })
  expect(onFadeIn).toHaveBeenCalledTimes(1)
  expect(getState().habits.idHabitForChoice).toBeNull()
})

test('the tip about long presses returns after one that was too short, and never after a full one', () => {
  const { dispatch, getState, wrapper } = setUp()
  // A time completed yesterday, with the moment of its last event, which `slot` does not set.
  const done = { is_completed: true, times: [{ ...slot(71, true), last_event_datetime: `${yesterday} 08:00:00` }] }
  act(() => void dispatch(setDailyHabits({ [yesterday]: { [HABIT]: done } })))
  const card = { id: HABIT, isActiveDay: true }
  const { result } = renderHook(() => useTutorial(true, false, card), { wrapper })
  expect(result.current.isVisibleLongTap).toBe(true)
  // The tip hides as soon as the press begins. Ending with false brings it back, while ending with
  // true records in the store that it is finished.
  act(() => result.current.handlePressLong())
  expect(result.current.isVisibleLongTap).toBe(false)
  act(() => result.current.handleLongEnd(false))
  expect(result.current.isVisibleLongTap).toBe(true)
  act(() => result.current.handleLongEnd(true))
  expect(getState().coach.finishLongTapTutorial).toBe(true)
})

test('a new star is lit when it has landed, and on the large card at once when nobody looks', async () => {
  const { dispatch, wrapper } = setUp()
  const { result } = renderHook(() => useMilestone(HABIT, 0), { wrapper })
  // Both hooks are rendered in separate trees but share one store, so each increment reaches the
  // large card and the grid alike.
  const grid = renderHook(() => useMilestone(HABIT, 0, true), { wrapper }).result
  const stars = () => [result.current.currentMilestone, result.current.nextMilestone]
  act(() => void dispatch(incrementHabitMilestone(HABIT)))
  // The next milestone is known during the star's flight, while the current one stays null at 1900
  // ms and has changed by 2200 ms.
  await pass(1900)
  expect(stars()).toEqual([null, 1])
  await pass(300)
  expect(stars()).toEqual([1, 1])

  // Two more increments bring the count from 1 to 3, the second entry of `milestonesDays`. The
  // phase is set first, so the increments already happen while the cards are covered.
  act(() => {
    setTodayPhase('covered')
    dispatch(incrementHabitMilestone(HABIT))
    dispatch(incrementHabitMilestone(HABIT))
  })
  // No time passes before this check: the large card has jumped to 3, whereas the grid still shows
  // 1 and is celebrating.
  expect(stars()).toEqual([3, 3])
  expect([grid.current.currentMilestone, grid.current.isCelebrating]).toEqual([1, true])
})
