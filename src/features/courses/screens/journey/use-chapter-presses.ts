/*
 * Turns presses on the map into analytics events and navigation. A press that opens a chapter is
 * reported first, both as a course opening and as a chapter press, and then dispatched. A press on
 * a locked chapter is reported as a chapter press alone and handed to `onLocked`.
 */
import { useAppDispatch } from '@/core/store/hooks'
import { t } from '@/core/texts'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { showNotificationError } from '@/ui/dialogs/banner'
import { findNextChapter } from '../../state/next-chapter'
import { toCourse } from '../../state/open-chapter'
import { trackCourseOpening } from '../../state/opening-events'
import type { JourneyChapter, JourneyModule } from '../../state/records'
import { isCourseStarted } from './course-progress'
import { trackChapterPress } from './events'

/** The actions of the chapters and the large button. */
export function useChapterPresses(habit: UserHabitMerged | null, course: JourneyModule[], onLocked: () => void) {
  const dispatch = useAppDispatch()
  const isStarted = isCourseStarted(course)
  const trackOpening = (module: JourneyModule, chapter: JourneyChapter) =>
    trackCourseOpening({ source: 'journey', habit, module, chapter, isStarted })
  // Without a habit the id -1 is passed on. A rejected opening ends here in an error banner, so
  // the callers need no error handling of their own.
  const open = (module: JourneyModule, chapter: JourneyChapter, options?: Parameters<typeof toCourse>[3]) =>
    dispatch(toCourse(habit?.id ?? -1, chapter.chapter_number, module.id, options)).catch(() =>
      showNotificationError({ text: t('JOURNEY.NOT_OPENED') }),
    )

  return {
    pressChapter(module: JourneyModule, chapter: JourneyChapter) {
      // A completed chapter can be opened again; the flag sets the reported state and also travels
      // with the opening.
      const isRepeating = chapter.is_completed
      trackOpening(module, chapter)
      trackChapterPress({ habit, module, chapter, trigger: 'chapter', state: isRepeating ? 'complete' : 'new' })
      return open(module, chapter, { isModuleCompleted: module.is_completed, isRepeating })
    },
    pressLockedChapter(module: JourneyModule, chapter: JourneyChapter) {
      trackChapterPress({ habit, module, chapter, trigger: 'chapter', state: 'disabled' })
      onLocked()
    },
    pressButton() {
      const next = findNextChapter(course)
      // Without a next chapter the press does nothing, and no event is sent either.
      if (!next) return
      // `isStarted` looks at the first chapter of the first module, so the button reports a start
      // until that chapter is completed, and a continuation afterwards.
      const trigger = isStarted ? 'main_button_continue' : 'main_button_start'
      trackOpening(next.module, next.chapter)
      trackChapterPress({ habit, ...next, trigger, state: 'new' })
      return open(next.module, next.chapter)
    },
  }
}
