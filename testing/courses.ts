import type { CourseModule, ModuleData } from '@/features/courses/state/records'
import type { CoursePage } from '@/features/courses/state/page-records'
import type { TypeChapter } from '@/features/courses/state/constants'
import type { UserHabit } from '@/features/habits/state/records'

/** A custom habit: it needs no catalogue. */
export const aHabit = (id: number, fields: Partial<UserHabit> = {}): UserHabit => ({
  id,
  user_id: 1,
  type: 'habit',
  is_custom: true,
  habit_id: null,
  name: 'Drink Water',
  creation_datetime: '2026-03-01 08:00:00',
  base_course_id: 1,
  base_course_version: 1,
  base_course_version_id: 101,
  times: [{ id: id * 10, time: '08:00', reminder: null, has_notify: false }],
  ...fields,
})

type Done = Record<number, number[]>

/** Chapters get the ids module × 10 + number. `done` lists the numbers of the completed chapters by user habit. */
export function aModule(id: number, types: (TypeChapter | undefined)[], done: Done = {}, doneBy: number[] = []) {
  const chapters = types.map((type, i) => ({ id: id * 10 + i + 1, chapter_number: i + 1, type }))
  const completions = (numbers: number[]) =>
    Object.fromEntries(numbers.map(n => [id * 10 + n, { chapter_id: id * 10 + n, date: `2026-03-0${n}` }]))
  return {
    id,
    version: 1,
    module_number: id,
    chapters,
    chapter_completions: Object.fromEntries(Object.entries(done).map(([habit, list]) => [habit, completions(list)])),
    module_completions: Object.fromEntries(doneBy.map(habit => [habit, { user_habit_id: habit, date: '2026-03-09' }])),
  } as CourseModule
}

/** The pages of a module of the list, the same ones in every chapter. */
export const pagesOf = (
  { id, version, module_number, chapters }: CourseModule,
  pages: CoursePage[] = [],
): ModuleData => ({
  id,
  version,
  module_number,
  chapters: chapters.map(chapter => ({
    ...chapter,
    module_id: id,
    title: `Chapter ${chapter.id}`,
    blocks: [{ id: chapter.id * 10, chapter_id: chapter.id, pages }],
  })),
})
