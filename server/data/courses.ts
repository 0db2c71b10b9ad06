/*
 * Finds the course that a habit follows and records which of its chapters and modules are
 * completed. Completing a chapter stores it, reads the habit's completions back and completes the
 * module once no chapter is missing. Queries for a whole account reach the completions through the
 * habits table, which knows the person.
 */
import { findCourse, type Content } from '../content/library.ts'
import type { Module } from '../content/course-records.ts'
import type { Database } from './database.ts'
import type { Habit } from './habits.ts'

interface ChapterCompletion {
  user_habit_id: number
  chapter_id: number
  date: string
}

interface ModuleCompletion {
  user_habit_id: number
  module_id: number
  date: string
}

/**
 * The content must still hold the exact version that the habit began with; otherwise this returns
 * undefined despite its type, and callers fail when they read `modules`.
 */
export function courseOf(content: Content, { row }: Habit) {
  return findCourse(content, row.base_course_id, row.base_course_version)!
}

/**
 * Adds up all modules: 3 and 5 chapters give 8.
 */
export function countChapters(content: Content, habit: Habit) {
  return courseOf(content, habit).modules.reduce((count, module) => count + module.chapters.length, 0)
}

export function readChapterCompletions(database: Database, habitId: number) {
  return database.all<ChapterCompletion>`select * from chapter_completions where user_habit_id = ${habitId}`
}

/**
 * SQLite does not reorder a `cross join`, so it starts with the person's habits and looks up the
 * completions of each.
 */
export function readAllChapterCompletions(database: Database, userId: number) {
  return database.all<ChapterCompletion>`
    select chapter_completions.* from habits cross join chapter_completions on user_habit_id = habits.id
    where user_id = ${userId}`
}

export function readAllModuleCompletions(database: Database, userId: number) {
  return database.all<ModuleCompletion>`
    select module_completions.* from habits cross join module_completions on user_habit_id = habits.id
    where user_id = ${userId}`
}

/** Keeps the first date if the chapter is completed again. Completing all chapters completes the module too. */
export function completeChapter(database: Database, habitId: number, module: Module, chapterId: number, date: string) {
  database.run`
    insert or ignore into chapter_completions (user_habit_id, chapter_id, date) values (${habitId}, ${chapterId}, ${date})`
  // Read after the insert, so the new chapter counts: with 1 and 2 stored, completing 3 gives {1,
  // 2, 3}, and a module of those three is completed. Chapters of other modules are in the set too
  // but don't affect the check.
  const completed = new Set(readChapterCompletions(database, habitId).map(completion => completion.chapter_id))
  if (module.chapters.every(chapter => completed.has(chapter.id))) completeModule(database, habitId, module.id, date)
}

/**
 * Can be called on its own as well; it adds no rows for the module's chapters.
 */
export function completeModule(database: Database, habitId: number, moduleId: number, date: string) {
  database.run`
    insert or ignore into module_completions (user_habit_id, module_id, date) values (${habitId}, ${moduleId}, ${date})`
}
