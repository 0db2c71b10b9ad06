import type { DailyHabitTime } from '@/features/courses/state/records'

/** The state that a check changes, and that is restored if the request fails. */
export type Mark = { is_completed: boolean; last_event_datetime?: string | null }

/** The target of one request: a slot of a habit, or a job in a slot of a routine. */
export type Unit = { slotId: number; time: string | null; jobId?: number; before: Mark }

const toMark = ({ is_completed, last_event_datetime }: Mark): Mark => ({
  is_completed,
  last_event_datetime: last_event_datetime ?? null,
})

/** The slots whose state must change: one slot, or all without an id. */
export const getItemsHabitToUpdate = (times: DailyHabitTime[] = [], slotId: number | null, isCompleted: boolean) =>
  times
    .filter(time => (slotId === null || time.id === slotId) && time.is_completed !== isCompleted)
    .map((slot): Unit => ({ slotId: slot.id, time: slot.time, before: toMark(slot) }))

/** The same for jobs: one job, or all of the chosen slots without an id. */
export const getItemsJobsToUpdate = (
  times: DailyHabitTime[] = [],
  slotId: number | null,
  jobId: number | null,
  isCompleted: boolean,
) =>
  times
    .filter(time => slotId === null || time.id === slotId)
    .flatMap(slot =>
      (slot.jobs ?? [])
        .filter(job => (jobId === null || job.user_habit_job_id === jobId) && job.is_completed !== isCompleted)
        .map((job): Unit => ({ slotId: slot.id, time: slot.time, jobId: job.user_habit_job_id, before: toMark(job) })),
    )

export const getAllTimesCompleted = (times: DailyHabitTime[] | undefined) =>
  times?.every(time => time.is_completed) ?? false
