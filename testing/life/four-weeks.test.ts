import { createTestStore } from '../store'
import { startOwnServer, type Network } from './own-server'
import { createPerson, DAYS_SHOWN } from './person'
import type { AppState } from '@/app/store/state'
import { addDays, today } from '@/core/dates/date'
import type { DailyHabits } from '@/features/courses/state/records'
import { fetchAllHabits, fetchHabitsCustomIcons } from '@/features/habits/state/loading'
import { fetchHabitStats } from '@/features/statistics/state/loading'

const DAYS = 28

const networkOf = (day: number): Network => {
  if ([5, 12, 13, 20].includes(day)) return 'none'
  return [8, 16, 24].includes(day) ? 'losing answers' : 'good'
}

const setTime = (day: number, hour: number) => jest.setSystemTime(new Date(2026, 2, 2 + day, hour, 15))
/** Waits until requests and timers in the background have finished. */
const rest = () => new Promise(resolve => setTimeout(resolve, 60))

beforeEach(() => {
  const timers = ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'setImmediate', 'clearImmediate']
  jest.useFakeTimers({ doNotFake: [...timers, 'nextTick', 'queueMicrotask', 'performance', 'hrtime'] as never[] })
  setTime(0, 8)
})
afterEach(() => void jest.useRealTimers())

/** What the screens show of the last days, of streaks and of milestones. */
function toShown(days: DailyHabits, progress: AppState['calendar']['progress'], milestones: object, ids: number[]) {
  const marks = ['is_completed', 'times', 'id', 'jobs', 'user_habit_job_id']
  return Array.from({ length: DAYS_SHOWN + 1 }, (_, i) => addDays(today(), -i)).map(day => ({
    day,
    progress: progress[day]?.progress ?? null,
    marks: ids.map(id => JSON.stringify(days[day]?.[id], marks)),
    milestones: ids.map(id => (milestones as AppState['stats']['milestones'])[id]),
  }))
}

test.each([1, 2, 3])(
  'through four weeks the app shows what the server counts (life %i)',
  async life => {
    const server = await startOwnServer()
    const store = createTestStore({ user: { accessToken: server.token } })
    const person = createPerson(store, life * 7919)

    const compare = async () => {
      const ids = person.habits().map(({ id }) => id)
      const range = `start_date=${addDays(today(), -DAYS_SHOWN)}&end_date=${today()}`
      const [days, progress, milestones] = await Promise.all(
        [`habits/daily-habits?${range}`, `courses/calendar-progress?${range}`, 'stats/milestones'].map(server.read),
      )
      const { courses, calendar, stats } = store.getState()
      expect(toShown(courses.dailyHabits, calendar.progress, stats.milestones, ids)).toEqual(
        toShown(days, progress, milestones, ids),
      )
      for (const id of ids) {
        // Like the statistics screen, which accepts numbers that were loaded earlier today.
        const shown = await store.dispatch(fetchHabitStats(id))
        expect([id, shown]).toEqual([id, await server.read(`stats/journey?user_habit_id=${id}`)])
      }
    }

    try {
      await Promise.all([store.dispatch(fetchAllHabits()), store.dispatch(fetchHabitsCustomIcons())])
      const { habits, routines } = store.getState().habits
      await person.add(Object.values(habits).flat()[0])
      await person.add(Object.values(routines).flat()[0])
      for (let day = 0; day < DAYS; day++) {
        server.network = networkOf(day)
        for (const hour of [8, 9, 13, 21]) {
          setTime(day, hour)
          await server.syncClock()
          await (hour === 8 ? person.openApp() : Promise.all([person.act(), person.act()]))
        }
        await rest()
        if (server.network === 'good') await compare()
      }
    } finally {
      server.stop()
    }
  },
  60_000,
)
