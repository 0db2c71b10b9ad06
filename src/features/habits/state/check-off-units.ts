import type { DailyHabitTime } from '@/features/courses/state/records'

/** Whether something is done, and since when: what a check changes and what a failed one puts back. */
export type Mark = { is_completed: boolean; last_event_datetime?: string | null }

/** What one request marks: a slot of a habit, or a job in a slot of a routine. */
export type Unit = { slotId: number; time: string | null; jobId?: number; before: Mark }

const toMark = ({ is_completed, last_event_datetime }: Mark): Mark => ({
  is_completed,
  last_event_datetime: last_event_datetime ?? null,
})

/** The slots that are not yet as asked for. Without an id all slots count. */
export const getItemsHabitToUpdate = (times: DailyHabitTime[] = [], slotId: number | null, isCompleted: boolean) =>
  times
    .filter(time => (slotId === null || time.id === slotId) && time.is_completed !== isCompleted)
    .map((slot): Unit => ({ slotId: slot.id, time: slot.time, before: toMark(slot) }))

/** The same for jobs; without an id all jobs of the chosen slots count. */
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
