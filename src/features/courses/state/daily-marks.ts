import type { DailyHabitEntry, DailyHabits, DailyHabitTime, DailyProgress } from './records'

type Done = { is_completed: boolean }
const allDone = (parts: Done[]) => parts.every(part => part.is_completed)

function changeEntry(
  days: DailyHabits,
  date: string,
  userHabitId: number,
  change: (times: DailyHabitTime[]) => DailyHabitTime[],
): DailyHabits {
  const entry: DailyHabitEntry | undefined = days[date]?.[userHabitId]
  if (!entry?.times) return days
  const times = change(entry.times)
  return { ...days, [date]: { ...days[date], [userHabitId]: { ...entry, times, is_completed: allDone(times) } } }
}

export type HabitMark = { userHabitId: number; userHabitTimeId: number; isCompleted: boolean; date: string }

/** `now` is the moment of the mark, also when it is put on another day. */
export const markTime = (days: DailyHabits, mark: HabitMark, now: string | null) =>
  changeEntry(days, mark.date, mark.userHabitId, times =>
    times.map(time =>
      time.id === mark.userHabitTimeId ? { ...time, is_completed: mark.isCompleted, last_event_datetime: now } : time,
    ),
  )

export const markJob = (days: DailyHabits, mark: HabitMark & { userHabitJobId: number }, now: string | null) =>
  changeEntry(days, mark.date, mark.userHabitId, times =>
    times.map(time => {
      if (time.id !== mark.userHabitTimeId || !time.jobs) return time
      const jobs = time.jobs.map(job =>
        job.user_habit_job_id === mark.userHabitJobId
          ? { ...job, is_completed: mark.isCompleted, last_event_datetime: now }
          : job,
      )
      return { ...time, jobs, is_completed: allDone(jobs) }
    }),
  )

const DAYS_OF_PROGRESS = 10

/** Adds a day's progress and keeps the ten days that were added last; `isRenewed` makes a known day the newest. */
export function addProgress(
  days: Record<string, DailyProgress>,
  date: string,
  added: DailyProgress,
  isRenewed: boolean,
) {
  const { [date]: known, ...others } = days
  const merged = { ...known, ...added }
  const all = isRenewed ? { ...others, [date]: merged } : { ...days, [date]: merged }
  return Object.fromEntries(Object.entries(all).slice(-DAYS_OF_PROGRESS))
}
