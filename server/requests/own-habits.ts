import { notFound } from './http-error.ts'
import type { Database } from '../data/database.ts'
import { readHabit } from '../data/habits.ts'

/** The response is the same for another person's habit and for one that does not exist. */
export function findOwnHabit(database: Database, userId: number, id: number) {
  const habit = readHabit(database, userId, id)
  if (!habit) throw notFound()
  return habit
}

/** For changes, which are not allowed on a deleted habit. */
export function findLiveHabit(database: Database, userId: number, id: number) {
  const habit = findOwnHabit(database, userId, id)
  if (habit.isDeleted) throw notFound()
  return habit
}
