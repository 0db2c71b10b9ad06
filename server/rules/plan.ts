import { weekdayOf, type Weekday } from './days.ts'

/** The schedule of a habit with its history: a change applies from its day on and does not affect earlier days. */
export interface Plan {
  firstDay: number
  /** In ascending order of `fromDay`. Null means every day. */
  schedules: { fromDay: number; weekdays: Weekday[] | null }[]
  slots: { id: number; addedDay: number; removedDay: number | null }[]
  /** A routine has one unit per job in each slot, a habit one per slot. */
  unitsPerSlot: number
}

export function isPlannedOn(plan: Plan, day: number) {
  if (day < plan.firstDay) return false
  const schedule = plan.schedules.findLast(({ fromDay }) => fromDay <= day) ?? plan.schedules[0]
  return !schedule?.weekdays || schedule.weekdays.includes(weekdayOf(day))
}

export function isSlotOn(slot: Plan['slots'][number], day: number) {
  return slot.addedDay <= day && (slot.removedDay === null || day < slot.removedDay)
}

export function countUnitsOn(plan: Plan, day: number) {
  let slots = 0
  for (const slot of plan.slots) if (isSlotOn(slot, day)) slots++
  return slots * plan.unitsPerSlot
}
