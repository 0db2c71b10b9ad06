/*
 * Applies checks and progress to stored days without changing the objects passed in. A mark on a
 * job decides its slot, and the slots decide the habit's entry, so the flags above follow those
 * below. Where nothing can change, the same object is returned, which lets callers compare by
 * identity.
 */
import { mergeChanges } from '@/core/store/keep-unchanged'
import type { DailyHabitEntry, DailyHabits, DailyHabitTime, DailyProgress } from './records'

type Day = DailyHabits[string]

type Done = { is_completed: boolean }
/**
 * An empty list counts as done, because `every` is true for it.
 */
const allDone = (parts: Done[]) => parts.every(part => part.is_completed)

function changeEntry(day: Day, userHabitId: number, change: (times: DailyHabitTime[]) => DailyHabitTime[]): Day {
  const entry: DailyHabitEntry | undefined = day[userHabitId]
  if (!entry?.times) return day
  const times = change(entry.times)
  return { ...day, [userHabitId]: { ...entry, times, is_completed: allDone(times) } }
}

type HabitMark = { userHabitId: number; userHabitTimeId: number; isCompleted: boolean }

/** `now` is the time of the mark, even if it belongs to another day. */
export const markTime = (day: Day, mark: HabitMark, now: string | null) =>
  changeEntry(day, mark.userHabitId, times =>
    times.map(time =>
      time.id === mark.userHabitTimeId ? { ...time, is_completed: mark.isCompleted, last_event_datetime: now } : time,
    ),
  )

export const markJob = (day: Day, mark: HabitMark & { userHabitJobId: number }, now: string | null) =>
  changeEntry(day, mark.userHabitId, times =>
    times.map(time => {
      // A slot without jobs is left alone, as it has nothing from which its own flag could be
      // worked out.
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

/** Adds a day's progress and keeps the last ten days. `isRenewed` moves a known day to the end. */
export function addProgress(
  days: Record<string, DailyProgress>,
  date: string,
  added: DailyProgress,
  isRenewed: boolean,
) {
  const { [date]: known, ...others } = days
  const merged = mergeChanges(known ?? {}, added)
  // Renewing a day that is unchanged and already last would alter nothing, so the old object is
  // kept.
  if (merged === known && (!isRenewed || Object.keys(days).at(-1) === date)) return days
  // Taking the date out and adding it again puts its key at the end; spreading `days` whole keeps
  // its old place. The order matters because the cut below drops from the front: an eleventh day
  // pushes out the first.
  const all = isRenewed ? { ...others, [date]: merged } : { ...days, [date]: merged }
  return Object.fromEntries(Object.entries(all).slice(-DAYS_OF_PROGRESS))
}
