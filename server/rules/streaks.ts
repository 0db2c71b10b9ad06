import { countUnitsOn, isPlannedOn, type Plan } from './plan.ts'

export const MILESTONES = [1, 3, 7, 14, 21]

export interface Streak {
  current: number
  longest: number
  isTodayFull: boolean
  milestone: number
  milestoneDay: number | null
}

/** `doneDays` has the day of every done unit, in rising order: a day with two done units stands there twice. */
export function walkStreak(plan: Plan, doneDays: number[], today: number): Streak {
  const streak: Streak = { current: 0, longest: 0, isTodayFull: false, milestone: 0, milestoneDay: null }
  let next = 0
  for (let day = plan.firstDay; day <= today; day++) {
    const first = next
    while (doneDays[next] === day) next++
    const done = next - first
    if (done === 0 && !isPlannedOn(plan, day)) continue
    if (done > 0 && done >= countUnitsOn(plan, day)) addFullDay(streak, day)
    else if (day < today) streak.current = 0
    if (day === today) streak.isTodayFull = done > 0 && done >= countUnitsOn(plan, day)
  }
  return streak
}

function addFullDay(streak: Streak, day: number) {
  streak.current++
  if (streak.current <= streak.longest) return
  streak.longest = streak.current
  if (!MILESTONES.includes(streak.longest)) return
  streak.milestone = streak.longest
  streak.milestoneDay = day
}
