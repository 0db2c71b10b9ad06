import type { ChapterCompletion, CourseModule } from './records'

/** The server may send an empty map as an empty list. */
const asMap = <Value>(map: Record<number, Value> | never[]): Record<number, Value> => ({ ...map })

/** Completions by chapter id. */
export const chaptersCompletedIn = (module: CourseModule, userHabitId: number) =>
  asMap(module.chapter_completions)[userHabitId] as Record<number, ChapterCompletion> | undefined

export const isModuleCompletedBy = (module: CourseModule, userHabitId: number) =>
  userHabitId in module.module_completions
