/*
 * Runs the calendar against a test store with recorded requests and fake time. One test follows a
 * single story, and each step relies on the requests and the active day left by the one before.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { aHabit } from '../../../../../../testing/courses'
import { answerRequests, createTestStore } from '../../../../../../testing/store'
import { setIsConnectedAC } from '@/core/app-status/actions'
import { addDays } from '@/core/dates/date'
import { setActiveDay } from '@/features/habits/state/calendar-slice'
import { Calendar } from './Calendar'

const TODAY = '2026-06-11'

// Noon without a time zone is local time, so the date is TODAY wherever the test runs.
beforeEach(() => jest.useFakeTimers({ now: new Date(`${TODAY}T12:00:00`) }))
afterEach(() => jest.useRealTimers())

test('a pressed day is marked; days that could not be loaded are asked for with it, and with the connection', async () => {
  const progress = 'GET courses/calendar-progress'
  // Empty at first, so progress can't be loaded. An entry added later changes the outcome for the
  // same store.
  const answers: Parameters<typeof answerRequests>[0] = {}
  const requests = answerRequests(answers)
  const store = createTestStore({
    calendar: { activeDay: TODAY },
    user: { id: 1, accessToken: 'token' },
    habits: { userHabits: { 7: aHabit(7, { creation_datetime: '2026-05-01 08:00:00' }) } },
  })
  render(
    <Provider store={store}>
      <Calendar />
    </Provider>,
  )
  await act(() => jest.advanceTimersByTimeAsync(500))
  const ranges = () =>
    requests.filter(({ path }) => progress.endsWith(path)).map(({ query }) => [query.start_date, query.end_date])
  // One request covers all 19 days from 24 May to 11 June.
  expect(ranges()).toEqual([['2026-05-24', TODAY]])
  // Going offline and online again must repeat the failed range exactly once.
  for (const isConnected of [false, true]) act(() => void store.dispatch(setIsConnectedAC(isConnected)))
  await act(() => jest.advanceTimersByTimeAsync(1000))
  expect(ranges().slice(1)).toEqual([['2026-05-24', TODAY]])
  const marked = () => screen.getAllByRole('button', { current: 'date' }).map(day => day.getAttribute('aria-label'))

  // From here on progress loads, but with no entries.
  answers[progress] = () => ({})
  fireEvent.click(screen.getByRole('button', { name: 'Tuesday, 9 June' }))
  expect(marked()).toEqual(['Tuesday, 9 June'])
  expect(store.getState().calendar.activeDay).toBe(addDays(TODAY, -2))
  // The press on 9 June asks for the whole range that is still missing, not for that day alone.
  expect(ranges().slice(2)).toEqual([['2026-05-24', TODAY]])

  fireEvent.click(screen.getByRole('button', { name: /^Today/ }))
  await act(() => jest.advanceTimersByTimeAsync(100))
  expect(marked()).toEqual(['Today, 11 June, done'])
  // The range has loaded by now, so just the pressed day is asked for again.
  expect(ranges().slice(3)).toEqual([[TODAY, TODAY]])

  // In the sheet of a habit a person can go back to another week.
  const scrollTo = (Element.prototype.scrollTo = jest.fn())
  // The habit dates from Friday 1 May, and 20 May is a Wednesday three weekly pages later, so the
  // list must scroll to 3 * 375 = 1125.
  await act(async () => void store.dispatch(setActiveDay('2026-05-20')))
  expect(scrollTo).toHaveBeenCalledWith(expect.objectContaining({ left: 3 * 375 }))
})
