import type { JourneyModule } from './records'

/** The first unfinished chapter of a course, or null if all are completed. */
export function findNextChapter(course: JourneyModule[]) {
  for (const module of course) {
    const chapter = module.is_completed ? undefined : module.chapters.find(({ is_completed }) => !is_completed)
    if (chapter) return { module, chapter }
  }
  return null
}
