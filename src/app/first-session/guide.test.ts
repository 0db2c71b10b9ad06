/*
 * Plays the first session through without rendering a screen: a real store and guide, fake time,
 * and a navigation that is just the variable `route`. Tests put habits and statistics into the
 * store, call `init`, and end steps with `finish`. The guide reacts to changes in the store and to
 * `goOn()`. What it reports and opens goes into one `log`, so that the order of events and screens
 * can be compared.
 */
import { aHabit, aModule, pagesOf } from '../../../testing/courses'
import { answerRequests } from '../../../testing/store'
import { createStore } from '@/app/store/store'
import { registerTracker } from '@/core/analytics/hub'
import { addDays, today, weekdayOf } from '@/core/dates/date'
import { navigationService } from '@/core/navigation/navigation-service'
import { setDailyHabits, setModuleData, setModules } from '@/features/courses/state/slice'
import { setActiveDay } from '@/features/habits/state/calendar-slice'
import { setIdHabitForChoice, setUserHabits } from '@/features/habits/state/slice'
import { setFirstSessionGuide } from '@/features/onboarding/state/first-session-flow-manager'
import {
  getHasSecondStep,
  getIsFinishedFirstSession,
  selectFirstSessionFlow,
} from '@/features/onboarding/state/first-session-selectors'
import { setProfileStats } from '@/features/statistics/state/slice'
import { createFirstSessionGuide } from './guide'

/** Events of the session and the screens that it opens, in their order. */
let log: string[] = []
// Registered once for all tests. It looks up `log` at each event, so it also fills the new array
// that `beforeEach` assigns.
registerTracker('test', { trackEvent: (_, event) => log.push(event) })
let route = 'TODAY_screen'
// Both questions are answered from `route`. A test that assigns it acts like a user who changes
// screens, and leaves no entry in `log`.
jest.spyOn(navigationService, 'getCurrentRoute').mockImplementation(() => ({ key: '', name: route }))
jest.spyOn(navigationService, 'isOpen').mockImplementation(name => route === name)
jest.spyOn(navigationService, 'navigate').mockImplementation((name: string) => {
  route = name
  log.push(name)
})
// Logs "TODAY" only if another screen was open, so a reset on Today itself leaves no trace.
jest.spyOn(navigationService, 'resetToRoute').mockImplementation(() => {
  if (route !== 'TODAY_screen') log.push('TODAY')
  route = 'TODAY_screen'
})

const module = aModule(1, ['intention', undefined])
/**
 * Due on today's weekday only, thus again in seven days. The day is worked out at each call, after
 * the clock may have been moved.
 */
const aDailyHabit = (fields = {}) => aHabit(7, { repeat_days: [weekdayOf(today())], ...fields })

beforeEach(() => {
  // Fakes the date as well as the timers, which `setSystemTime` needs.
  jest.useFakeTimers()
  log = []
  route = 'TODAY_screen'
})
afterEach(() => jest.useRealTimers())

/**
 * Each call makes a separate store and guide, but `log`, `route` and the registered guide are
 * shared, and the latest guide replaces the one before.
 */
function begin() {
  const store = createStore()
  const guide = createFirstSessionGuide(store)
  setFirstSessionGuide(() => guide)
  const state = () => store.getState()
  const addHabit = (habit = aDailyHabit()) => {
    store.dispatch(setModules({ 1: { 1: [module] } }))
    store.dispatch(setModuleData(pagesOf(module)))
    store.dispatch(setUserHabits([habit]))
  }
  // Reads the flow from the state at the time of the call, so a habit that should exist from the
  // outset has to be added before.
  const init = () => guide.init(selectFirstSessionFlow(state()))
  /** Ends the steps one after the other, each as soon as it is the current one. */
  async function finish(...steps: string[]) {
    for (const step of steps) {
      // Checked before ending the step, so that a skipped or delayed step fails here by name. The
      // 300 ms afterwards let the guide's timers bring up the next one.
      expect(guide.getCurrStep()).toBe(step)
      guide.finishCurrStep(step)
      await jest.advanceTimersByTimeAsync(300)
    }
  }
  return { ...store, guide, state, addHabit, init, finish }
}

it('leads from the first tap to the free app', async () => {
  const { guide, state, addHabit, init, finish } = begin()
  init()
  expect(state().firstSession.hasGoalStep).toBe(true)
  await finish('start')
  // The habit has to be there before `select_preset` ends. Without one the guide would open the
  // list of habits next instead of going on to `setup`.
  addHabit()
  await finish('select_preset', 'setup', 'act')
  await finish('track_list', 'track_modal_and_reward', 'milestone')
  expect(state().firstSession.isShowGoalModal).toBe(true)
  await finish('goal', 'promise', 'coach_1')
  expect(getHasSecondStep(state())).toBe(false)
  expect(getIsFinishedFirstSession(state())).toBe(false)
  await finish('coach_3')
  expect(getIsFinishedFirstSession(state())).toBe(true)
  expect(state()).toMatchObject({
    firstSession: { isShowGoalModal: false },
    coach: { visibleTrackHabitTutorial: false },
  })
  expect(guide.getCurrStep()).toBeNull()
  // A group reports one opening and one success, however many steps it has: `track_list` gives
  // "track_open", and `track_modal_and_reward` gives "track_success". No "TODAY" follows the
  // milestone and the goal, because they open no screen.
  expect(log).toEqual([
    ...['start', 'select_open', 'SELECT_FIRST_HABIT', 'TODAY', 'select_success'],
    ...['setup_open', 'core_open', 'core_start', 'CHAPTER', 'setup_success', 'TODAY'],
    ...['act_open', 'ACT', 'act_success', 'TODAY'],
    ...['track_open', 'TRACK_HABIT_MODAL', 'track_success', 'TODAY'],
    ...['milestone_open', 'milestone_success', 'goal_open', 'goal_success'],
    ...['promise_open', 'PROMISE', 'promise_success', 'TODAY'],
    ...['coach_open', 'coach_success', 'complete'],
  ])
})

it('returns from the list of habits to the proposal', async () => {
  const { guide, init, finish } = begin()
  init()
  await finish('start', 'select_preset')
  guide.toPrevStep()
  expect(guide.getCurrStep()).toBe('select_preset')
  // Once at the first showing and once on the return, since `select_preset` begins its group. The
  // list in between reports no opening.
  expect(log.filter(name => name === 'select_open')).toHaveLength(2)
  expect(log.slice(-4)).toEqual(['SELECT_FIRST_HABIT', 'HABIT_TOP_LIST', 'select_open', 'SELECT_FIRST_HABIT'])
})

it('goes on without a chapter that cannot be loaded', async () => {
  const { guide, dispatch, init } = begin()
  // Neither the store nor the requests provide the pages of the chapter, so `setup` has to give up
  // by itself.
  answerRequests({})
  dispatch(setUserHabits([aDailyHabit()]))
  init()
  expect(guide.getCurrStep()).toBe('setup')
  await jest.advanceTimersByTimeAsync(5000)
  expect(guide.getCurrStep()).toBe('act')
  expect(log).not.toContain('CHAPTER')
})

it('waits for the day of the habit, and takes nobody away from another screen then', async () => {
  const tomorrow = addDays(today(), 1)
  const { guide, dispatch, state, addHabit, init, finish } = begin()
  addHabit(aDailyHabit({ repeat_days: [weekdayOf(tomorrow)] }))
  init()
  await finish('setup')
  // Choosing tomorrow in the calendar must not be enough; the step waits for the date itself.
  dispatch(setActiveDay(tomorrow))
  expect(guide.getCurrStep()).toBeNull()

  route = 'TEXT_INPUT'
  jest.setSystemTime(Date.now() + 24 * 3600 * 1000)
  // Gives the guide a change to react to on the right day, but with another screen open it must
  // hold back until `goOn()` is called on Today.
  dispatch(setProfileStats({ activeDays: 0, activeHabits: 1, userReflections: 0 }))
  expect(guide.getCurrStep()).toBeNull()
  route = 'TODAY_screen'
  guide.goOn()
  await finish('act')
  expect(guide.getCurrStep()).toBe('track_list')
  expect(state().habits.idHabitForChoice).toBe(7)
})

it('puts a step back whose day has passed, and shows it again a week later', async () => {
  const { guide, dispatch, addHabit, init, finish } = begin()
  addHabit()
  init()
  await finish('setup')
  // Moving the clock runs no timers, so the guide notices the new day through the dispatch.
  const pass = (days: number) => {
    jest.setSystemTime(Date.now() + days * 24 * 3600 * 1000)
    dispatch(setActiveDay(today()))
  }
  expect(guide.getCurrStep()).toBe('act')
  pass(1)
  expect([guide.getCurrStep(), route]).toEqual([null, 'TODAY_screen'])
  // 1 + 6 days make a full week, so the weekday of the habit has come round again.
  pass(6)
  expect([guide.getCurrStep(), route]).toEqual(['act', 'ACT'])
})

it('opens the first chapter on Today only, and only for a habit that is still there', async () => {
  const { guide, dispatch, addHabit, init } = begin()
  addHabit()
  dispatch(setIdHabitForChoice(7, true)) // its card fades in first
  init()
  route = 'REFLECTION_LIST'
  guide.goOn()
  await jest.advanceTimersByTimeAsync(5000)
  expect(route).toBe('REFLECTION_LIST')

  route = 'TODAY_screen'
  guide.goOn()
  await jest.advanceTimersByTimeAsync(1000)
  // After one second the chapter is still on its way. The habit disappears now, so nothing may
  // open when the wait is over.
  addHabit(aDailyHabit({ is_deleted: true }))
  await jest.advanceTimersByTimeAsync(5000)
  expect([guide.getCurrStep(), route]).toEqual([null, 'TODAY_screen'])

  // The habit goes and comes once more while its chapter is on the way.
  addHabit()
  await jest.advanceTimersByTimeAsync(1000)
  addHabit(aDailyHabit({ is_deleted: true }))
  addHabit()
  await jest.advanceTimersByTimeAsync(5000)
  expect([guide.getCurrStep(), route]).toEqual(['setup', 'CHAPTER'])
  // The wait from before the removal must not open the chapter a second time.
  expect(log.filter(name => name === 'CHAPTER')).toHaveLength(1)
})

it('asks nobody to do and check off what is done today', async () => {
  const { guide, dispatch, addHabit, init, finish } = begin()
  addHabit()
  dispatch(setDailyHabits({ [today()]: { 7: { is_completed: true, times: [] } } }))
  init()
  await finish('setup')
  // `act`, `track_list` and `track_modal_and_reward` are passed over, because the habit is already
  // completed today.
  expect(guide.getCurrStep()).toBe('milestone')
})

it('ends the start when a habit was found in another way, and the session for people with a past', () => {
  const { guide, addHabit, init } = begin()
  init()
  addHabit()
  // Nobody ended `start` or a selection step here; the habit in the store is enough to pass them.
  guide.goOn()
  expect(guide.getCurrStep()).toBe('setup')

  const known = begin()
  known.init()
  known.addHabit()
  // The twelve active days make the difference: the same steps without them led to `setup` above.
  known.dispatch(setProfileStats({ activeDays: 12, activeHabits: 1, userReflections: 0 }))
  known.guide.goOn()
  expect(getIsFinishedFirstSession(known.state())).toBe(true)

  // Developers can see it all the same.
  known.guide.restart(selectFirstSessionFlow(known.state()))
  // The store still holds the twelve active days, so it is `restart` that keeps this call from
  // ending the session again.
  known.guide.goOn()
  expect(known.guide.getCurrStep()).toBe('setup')
})
