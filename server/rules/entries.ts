import { toDatetime } from './days.ts'
import { isPlannedOn, isSlotOn, type Plan } from './plan.ts'

/** The state of a slot on a day, or of one job in a routine's slot. */
interface Mark {
  slot_id: number
  job_id: number
  is_done: number
  second: number
}

interface Marked {
  slots: { id: number; time: string | null }[]
  jobs: { id: number }[]
  plan: Plan
  row: { type: 'habit' | 'routine' }
}

/** The state of a habit on a day. Undefined if it was neither planned nor done. */
export function describeDay({ slots, jobs, plan, row }: Marked, day: number, marks: Mark[]) {
  if (!isPlannedOn(plan, day) && !marks.some(mark => mark.is_done)) return undefined
  const stateOf = (slotId: number, jobId: number) => {
    const mark = marks.find(({ slot_id, job_id }) => slot_id === slotId && job_id === jobId)
    return { is_completed: Boolean(mark?.is_done), last_event_datetime: mark ? toDatetime(day, mark.second) : null }
  }
  const times = slots
    .filter((_, index) => isSlotOn(plan.slots[index]!, day))
    .map(({ id, time }) => {
      if (row.type === 'habit') return { id, time, ...stateOf(id, 0) }
      const states = jobs.map(job => ({ user_habit_job_id: job.id, ...stateOf(id, job.id) }))
      return {
        id,
        time,
        is_completed: states.every(state => state.is_completed),
        last_event_datetime: states.map(state => state.last_event_datetime).reduce(latest, null),
        jobs: states,
      }
    })
  return { is_completed: times.every(slot => slot.is_completed), times }
}

function latest(first: string | null, second: string | null) {
  return first === null || (second !== null && second > first) ? second : first
}
