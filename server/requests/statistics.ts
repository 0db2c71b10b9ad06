import * as z from 'zod'
import type { Backend } from '../backend.ts'
import { countChapters, readChapterCompletions } from '../data/courses.ts'
import { readLiveHabits, type Habit } from '../data/habits.ts'
import { countEntries, countEntriesOfHabit } from '../data/journal.ts'
import { readStreaks } from '../data/runs.ts'
import { countActiveDays, countDoneSlots, findToday, readDoneDaysOfHabit } from '../data/units.ts'
import { toDate, toDay } from '../rules/days.ts'
import { MILESTONES, walkStreak, type Streak } from '../rules/streaks.ts'
import { queryId } from './fields.ts'
import { findOwnHabit } from './own-habits.ts'
import type { Requests } from './requests.ts'

export function statisticsRequests(requests: Requests, { database, now }: Backend) {
  requests.handle('GET stats/profile', {}, ({ userId }) => ({
    active_days: countActiveDays(database, userId),
    active_habits: database.get<{ count: number }>`
      select count(*) as count from habits where user_id = ${userId} and deleted_at is null`!.count,
    user_reflections: countEntries(database, userId),
  }))

  /** The streak of a deleted habit ends on the day of its deletion. */
  function streakOf({ row, plan }: Habit, doneDays: number[], today: number) {
    return walkStreak(plan, doneDays, row.deleted_at ? Math.min(today, toDay(row.deleted_at)) : today)
  }

  requests.handle(
    'GET stats/journey',
    { query: z.object({ user_habit_id: queryId }) },
    ({ userId, query, session, content }) => {
      const habit = findOwnHabit(database, userId, query.user_habit_id)
      const doneDays = readDoneDaysOfHabit(database, habit.row.id)
      const streak = streakOf(habit, doneDays, findToday(database, session, now()))
      return {
        days_streak: streak.current,
        max_days_streak: streak.longest,
        completions: countDoneSlots(database, habit.row.id, habit.plan.unitsPerSlot),
        active_days: new Set(doneDays).size,
        journals: countEntriesOfHabit(database, habit.row.id),
        chapters_count: countChapters(content, habit),
        chapters_completions: readChapterCompletions(database, habit.row.id).length,
      }
    },
  )

  requests.handle(
    'GET stats/milestones',
    { query: z.object({ user_habit_id: queryId.optional() }) },
    ({ userId, query, session }) => {
      const today = findToday(database, session, now())
      if (query.user_habit_id) {
        const habit = findOwnHabit(database, userId, query.user_habit_id)
        return { [habit.row.id]: toMilestone(streakOf(habit, readDoneDaysOfHabit(database, habit.row.id), today)) }
      }
      const habits = readLiveHabits(database, userId)
      const streaks = [...readStreaks(database, userId, habits, today)]
      return Object.fromEntries(streaks.map(([id, streak]) => [id, toMilestone(streak)]))
    },
  )

  function toMilestone(streak: Streak) {
    return {
      days_streak: streak.current,
      milestone: streak.milestone,
      is_today_in_streak: streak.isTodayFull,
      milestone_date: streak.milestoneDay === null ? null : toDate(streak.milestoneDay),
    }
  }

  requests.handle('GET stats/milestones-days', {}, () => MILESTONES)
}
