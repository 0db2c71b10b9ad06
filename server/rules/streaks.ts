import { countUnitsOn, isPlannedOn, type Plan } from './plan.ts'

export const MILESTONES = [1, 3, 7, 14, 21]

/** The streaks of a habit, calculated up to and including `day`. */
export interface Run {
  day: number
  current: number
  longest: number
  milestone: number
  milestoneDay: number | null
}

export interface Streak extends Run {
  isTodayFull: boolean
}

export function beginRun(plan: Plan): Run {
  return { day: plan.firstDay - 1, current: 0, longest: 0, milestone: 0, milestoneDay: null }
}

/**
 * Continues the calculation up to `lastDay`, which has to be over. `doneDays` contains the day of every done unit since
 * `run` in ascending order, so a day with two done units is in it twice.
 */
export function continueRun(run: Run, plan: Plan, doneDays: number[], lastDay: number): Run {
  const next = { ...run, day: Math.max(run.day, lastDay) }
  let index = 0
  for (let day = run.day + 1; day <= lastDay; day++) {
    while (doneDays[index]! < day) index++
    // Without a current streak, skip to the next day with a done unit.
    if (next.current === 0) day = doneDays[index] ?? lastDay + 1
    if (day > lastDay) break
    const first = index
    while (doneDays[index] === day) index++
    const done = index - first
    if (isFull(plan, day, done)) addFullDay(next, day)
    else if (done > 0 || isPlannedOn(plan, day)) next.current = 0
  }
  return next
}

/** Today can extend a streak but not end it, because the day is not over. */
export function walkStreak(plan: Plan, doneDays: number[], today: number, past = beginRun(plan)): Streak {
  const run = continueRun(past, plan, doneDays, today - 1)
  const isTodayFull = isFull(plan, today, doneDays.filter(day => day === today).length)
  if (isTodayFull) addFullDay(run, today)
  return { ...run, isTodayFull }
}

function isFull(plan: Plan, day: number, done: number) {
  return done > 0 && done >= countUnitsOn(plan, day)
}

function addFullDay(run: Run, day: number) {
  run.current++
  if (run.current <= run.longest) return
  run.longest = run.current
  if (!MILESTONES.includes(run.longest)) return
  run.milestone = run.longest
  run.milestoneDay = day
}
