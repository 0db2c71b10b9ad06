/*
 * Runs the hooks that choose the coach's message against a real store and a fake clock. `open`
 * sets the time, fills the store and renders both hooks; the tests then move the clock, check the
 * habit or answer the message, and compare titles and tracked events. The phase of the day's
 * screen lives outside the store, so it is reset before each test.
 */
import { act, renderHook } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import * as events from '@/core/analytics/track-event'
import type { DailyHabitEntry } from '@/features/courses/state/records'
import { setDailyHabits } from '@/features/courses/state/slice'
import type { SuperStoryItem } from '@/features/discover/state/records'
import type { UserHabit } from '@/features/habits/state/records'
import { aHabit, aModule, pagesOf } from '../../../../testing/courses'
import { createTestStore } from '../../../../testing/store'
import type { CoachState } from '../state/slice'
import { setTodayPhase } from '../state/today-phase'
import { answerMessage, closeMessage } from './answer-message'
import { useSpokenMessage, useTimedMessages } from './use-get-coach-message'

/** A Tuesday. */
const DAY = '2026-03-10'
/**
 * The emoji are there to be stripped: the expected texts say "waking up" and "a cup of tea"
 * without them. The id 70 has to match the slot in `entry`.
 */
const HABIT = {
  habit_hook_text: '🌞 waking up',
  reward_key: '🍵 a cup of tea',
  places: ['🏠 at home'],
  times: [{ id: 70, time: '09:00', reminder: null, has_notify: false }],
}

beforeEach(() => {
  // Has to come before `open`, which sets the system time of the fake clock.
  jest.useFakeTimers()
  setTodayPhase('still')
})
afterEach(() => jest.useRealTimers())

/**
 * With a time the habit is done, without one it is planned but not done, which for yesterday means
 * a missed day.
 */
const entry = (doneAt?: string): DailyHabitEntry => ({
  is_completed: Boolean(doneAt),
  times: [{ id: 70, time: '09:00', is_completed: Boolean(doneAt), last_event_datetime: doneAt ?? null }],
})

type Given = {
  habit?: Partial<UserHabit>
  /** Null: not loaded. */
  yesterday?: DailyHabitEntry | null
  course?: boolean
  /** Of the course's first chapter. */
  variant?: string
  story?: boolean
  coach?: Partial<CoachState>
}

/**
 * Starts a test at a local time on `DAY`. The clock is set before the store and the hooks exist,
 * so their first render already sees that time.
 */
function open(time: string, given: Given = {}) {
  // The default replaces only undefined: leaving `yesterday` out gives a completed day, `entry()`
  // a missed one, and null leaves the day out of the store.
  const { habit, yesterday = entry(`2026-03-09 09:00:00`), course, variant = 'short', story, coach } = given
  jest.setSystemTime(new Date(`${DAY}T${time}`))
  // Spying again returns the same spy, so a second `open` in one test would still hold the first
  // one's calls without `mockClear`.
  const track = jest.spyOn(events, 'trackEvent').mockClear()
  const module = aModule(1, ['intention', 'default'])
  const pages = pagesOf(module)
  Object.assign(pages.chapters[0], { variant, journey_title: 'Plan' })
  const store = createTestStore({
    habits: { userHabits: { 7: aHabit(7, { ...HABIT, ...habit }) } },
    courses: {
      dailyHabits: { [DAY]: { 7: entry() }, ...(yesterday && { '2026-03-09': { 7: yesterday } }) },
      ...(course && { modules: { 1: { 1: [module] } }, moduleSummaries: { 1: pages } }),
    },
    coach,
    stories: { superStories: story ? { 7: { id: 5 } as SuperStoryItem } : {} },
  })
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  // Filled during render, so it also catches a title that an effect replaces at once. Undefined
  // stands for a render without a message.
  const said = new Set<string | undefined>()
  const { result } = renderHook(
    () => {
      useTimedMessages(7, true)
      const spoken = useSpokenMessage(7, true)
      said.add(spoken.message?.title)
      return spoken
    },
    { wrapper },
  )
  // Reads `result.current` at each call, because every render replaces it.
  const message = () => result.current.message
  return {
    ...store,
    message,
    isWaiting: () => result.current.isWaiting,
    ask: () => act(() => result.current.ask()),
    /** All titles that were rendered, even briefly. */
    said,
    title: () => message()?.title ?? null,
    press: () => act(() => void store.dispatch(answerMessage(message()!))),
    // Ends the message and also the question she was asked, so that beside a banner she goes back
    // to waiting.
    close: () =>
      act(() => {
        store.dispatch(closeMessage(message()!))
        result.current.stopAsking()
      }),
    // Moves the clock by the difference to now: from 07:00 to 08:00:01 that is 3,601,000 ms. The
    // async variant also lets promises settle between timers.
    at: (next: string) => act(() => jest.advanceTimersByTimeAsync(+new Date(next) - Date.now())),
    // Replaces the entry of `DAY`; without an argument it unchecks the habit again.
    check: (doneAt?: string) => act(() => store.dispatch(setDailyHabits({ [DAY]: { 7: entry(doneAt) } }))),
    events: () => track.mock.calls.map(([, name]) => name),
  }
}

const HOOK = 'Ann, complete the habit-hook:'
const REWARD = 'Ann, you’ve done your habit!'
const REFLECTION = 'Ann, your thoughts matter!'
const INTENTION = 'Ann, do you remember your intention?'

it('speaks of the hook in the hour before the habit, and of the reward after it', async () => {
  const coach = open('07:00')
  expect(coach.title()).toBeNull()
  // The habit is at 09:00, so its hour begins at 08:00 and the message is due one second ago.
  await coach.at(`${DAY}T08:00:01`)
  expect([coach.title(), coach.message()?.message]).toEqual([HOOK, 'Drink Water after waking up'])
  coach.check(`${DAY} 08:00:01`)
  expect([coach.title(), coach.message()?.message]).toEqual([REWARD, 'Reward yourself with a cup of tea!'])
  // Unchecking brings the hook back, as its hour still runs. The events below hold a single
  // `habitHook_show`, so the return isn't counted again.
  coach.check()
  expect(coach.title()).toBe(HOOK)
  coach.check(`${DAY} 08:10:00`)
  coach.press()
  expect(coach.title()).toBeNull()
  // The reward has already been shown today.
  coach.check()
  coach.check(`${DAY} 08:20:00`)
  expect(coach.title()).toBeNull()
  expect(coach.events()).toEqual(['habitHook_show', 'reward_show', 'reward_close'])
})

// The habit is at 09:00 on a Tuesday, so a window would run from 08:00 to 09:00. A habit created
// at 08:10 missed the start of that window and gets no message.
it.each<[string, string, Given, string | null]>([
  ['opened late', '08:30', {}, HOOK],
  ['after the time of the habit', '09:01', {}, null],
  ['on a day without the habit', '08:30', { habit: { repeat_days: ['monday'] } }, null],
  ['for a habit that began within the hour', '08:30', { habit: { creation_datetime: `${DAY} 08:10:00` } }, null],
  ['for a habit without a hook', '08:30', { habit: { habit_hook_text: '' } }, null],
])('knows whether to speak of the hook: %s', (_, time, given, title) => {
  expect(open(time, given).title()).toBe(title)
})

// The first reward appears ten minutes before midnight, so this would fail if one reward blocked
// the next for a fixed number of hours.
it('gives another reward on the day after a late one', async () => {
  const coach = open('23:50')
  coach.check(`${DAY} 23:50:00`)
  expect(coach.title()).toBe(REWARD)
  await coach.at('2026-03-11T10:00')
  // `check` writes only to `DAY`, so the entry of the next day is dispatched by hand.
  const next = { is_completed: true, times: [{ ...entry('2026-03-11 10:00:00').times[0] }] }
  act(() => coach.dispatch(setDailyHabits({ '2026-03-11': { 7: next } })))
  expect(coach.title()).toBe(REWARD)
})

it('asks once about a missed day until it was made up for, and then reminds of the intention', async () => {
  const coach = open('10:00', { yesterday: entry() })
  // One title and no undefined: the question is there from the first render and nothing flashes
  // before it.
  expect([...coach.said]).toEqual([REFLECTION])
  coach.close()
  expect([coach.title(), coach.message()?.message]).toEqual([
    INTENTION,
    'I’m going to drink water today at 9:00 AM at home',
  ])
  // The intention opened at 10:00, when the question was closed, and is gone an hour and a second
  // later.
  await coach.at(`${DAY}T11:00:01`)
  expect(coach.title()).toBeNull()
  expect(coach.events()).toEqual(['reflection_show', 'reflection_close', 'intention_show', 'intention_timeout'])

  // Without a place there can be no intention, so null proves that making up for the day removed
  // the question itself.
  const other = open('10:00', { yesterday: entry(), habit: { places: [] } })
  act(() => other.dispatch(setDailyHabits({ '2026-03-09': { 7: entry('2026-03-10 10:00:00') } })))
  expect(other.title()).toBeNull()
})

it('does not remind of the intention while the habit is done', () => {
  // An empty reward keeps the completed habit from bringing up the reward message, which would
  // hide what is tested here.
  const coach = open('10:00', { yesterday: entry(), habit: { reward_key: '' } })
  coach.check(`${DAY} 10:00:00`)
  coach.close()
  expect(coach.title()).toBeNull()
  coach.check()
  expect(coach.title()).toBe(INTENTION)
})

it.each(['habitHook', 'reflection', 'intention'] as const)(
  'ends what ran out while the app was closed without showing it: %s',
  kind => {
    // The hook's item belongs to the time slot 70; the other two kinds belong to the whole habit
    // and are stored under -1.
    const timeId = kind === 'habitHook' ? 70 : -1
    const times = { dateStart: `${DAY} 08:00:00`, dateEnd: `${DAY} 09:00:00` }
    const item = { userHabitId: 7, timeId, ...times, isFinish: false }
    // Ending the reflection would make the intention due, so the habit has no place in that case.
    const habit = kind === 'reflection' ? { places: [] } : {}
    const yesterday = entry(kind === 'reflection' ? undefined : '2026-03-09 09:00:00')
    const coach = open('10:00', { habit, yesterday, coach: { [kind]: { 7: item } } })
    // No title in any render, yet the end is tracked: the stored item ran from 08:00 to 09:00 and
    // the app opens at 10:00.
    expect([[...coach.said], coach.events()]).toEqual([[undefined], [`${kind}_timeout`]])
  },
)

// Yesterday was missed in the first two cases, so the reflection competes with the chapter. In the
// third it isn't loaded, and even the chapter has to wait.
it.each<[string, Given, string | null, boolean | undefined]>([
  ['one that has to be read', { habit: { required_chapters_count: 1 } }, 'Chapter 11', true],
  ['one that has to wait', { habit: { required_chapters_count: 0 } }, REFLECTION, false],
  ['none before that is known', { yesterday: null }, null, undefined],
])('lets chapters take the place of a question: %s', (_, given, title, isLarge) => {
  const coach = open('10:00', { yesterday: entry(), course: true, ...given })
  expect([coach.title(), coach.message()?.isLarge]).toEqual([title, isLarge])
})

it('offers a chapter large until it is put off', () => {
  const coach = open('10:00', { course: true })
  expect([coach.title(), coach.message()?.btnText]).toEqual(['Chapter 11', 'Continue'])
  coach.close()
  // The first close only makes the message small, where "1/2" is the first of the module's two
  // chapters. The second close removes it.
  expect([coach.message()?.progress, coach.title()]).toEqual(['Coach ·  · 1/2', 'Chapter 11'])
  coach.close()
  expect(coach.title()).toBeNull()
  expect(coach.events()).toEqual(['config_skip', 'config_close'])
})

// Beside a banner she stays silent until `ask`, then gives one message in a fixed order:
// reflection, intention, chapter. The reflection is large here, though it is small without a
// banner.
it('says one thing beside a banner each time she is pressed', () => {
  const coach = open('10:00', { yesterday: entry(), course: true, story: true })
  const isFree = () => coach.title() === null && coach.isWaiting()
  expect(isFree()).toBe(true)
  coach.ask()
  expect([coach.title(), coach.message()?.isLarge]).toEqual([REFLECTION, true])
  coach.close()
  expect(isFree()).toBe(true)
  coach.ask()
  expect(coach.title()).toBe(INTENTION)
  coach.press()
  expect(isFree()).toBe(true)
  coach.ask()
  expect(coach.title()).toBe('Chapter 11')
  coach.close()
  expect(isFree()).toBe(true)
  // Closing the chapter doesn't use it up: she offers it again when asked.
  coach.ask()
  expect(coach.title()).toBe('Chapter 11')
  // The chapter was opened, or the person has gone elsewhere.
  act(() => setTodayPhase('covered'))
  act(() => setTodayPhase('still'))
  expect(isFree()).toBe(true)
})

it.each([
  ['default', { required_chapters_count: 1 }, null],
  ['short', { required_chapters_count: 1 }, 'Chapter 11'],
  ['short', { required_chapters_count: 0 }, null],
])('covers the habit beside a banner only with a short chapter that is required: %s, %j', (variant, habit, title) => {
  expect(open('10:00', { habit, variant, course: true, story: true }).title()).toBe(title)
})
