import { notFound } from './refusal.ts'
import type { Database } from '../data/database.ts'
import { readHabit } from '../data/habits.ts'

/** Somebody else's habit and one that does not exist look the same from outside. */
export function findOwnHabit(database: Database, userId: number, id: number) {
  const habit = readHabit(database, userId, id)
  if (!habit) throw notFound()
  return habit
}

/** A deleted habit can be read, but no longer changed. */
export function findLiveHabit(database: Database, userId: number, id: number) {
  const habit = findOwnHabit(database, userId, id)
  if (habit.isDeleted) throw notFound()
  return habit
}
