import type { JourneyModule } from './records'

/** The first open chapter of a course, or null when all are done. */
export function findNextChapter(course: JourneyModule[]) {
  for (const module of course) {
    const chapter = module.is_completed ? undefined : module.chapters.find(({ is_completed }) => !is_completed)
    if (chapter) return { module, chapter }
  }
  return null
}
