import type { DailyHabitJob } from '@/features/courses/state/records'
import type { UserHabitJobMerged } from '@/features/habits/state/records'

type JobPair = { daily: DailyHabitJob; job: UserHabitJobMerged | null }

/** The day's jobs in the routine's order. Jobs that the catalogue no longer has come last, but still count. */
export function pairJobs(dailyJobs: DailyHabitJob[] = [], jobs: UserHabitJobMerged[] = []): JobPair[] {
  const place = ({ job }: JobPair) => job?.pos ?? Infinity
  return dailyJobs
    .map(daily => ({ daily, job: jobs.find(({ id }) => id === daily.user_habit_job_id) ?? null }))
    .sort((a, b) => (place(a) === place(b) ? 0 : place(a) - place(b)))
}

export const keyOfJob = (slotId: number, jobId: number) => `${slotId}/${jobId}`
