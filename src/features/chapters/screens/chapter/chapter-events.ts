/*
 * Turns steps through a chapter into analytics events. createChapterEvents fixes names and
 * parameters for one page and place, so a move needs a new set. The returned trackers then choose
 * between the events of loaders, transitions and other pages.
 */
import { trackEventCourse } from '@/core/analytics/area-events'
import { AE } from '@/core/analytics/names'
import { ACTIONS_BUTTONS } from '@/features/courses/state/button-constants'
import type { CoursePage, PageButton } from '@/features/courses/state/page-records'
import type { ModuleData } from '@/features/courses/state/records'
import type { UserHabitMerged } from '@/features/habits/state/records'
import type { PageResult } from '../../components/actions/button-actions'
import { getAnalyticParams, getComputedEvents } from '../../state/course-events'
import type { Place } from '../../state/played-module'

type Shown = { module: ModuleData; place: Place; page: CoursePage; userHabit: UserHabitMerged | null }

const { loader, transition, motivation, bonus_article } = AE.COURSE

/** The analytics events of the shown page. */
export function createChapterEvents({ module, place, page, userHabit }: Shown) {
  const { chapterIndex, pageIndex } = place
  const params = getAnalyticParams({ module, chapterIndex, page, userHabit })
  // The chapter is reported counting from 1, the page by its index: chapterIndex 1 becomes chapter
  // 2.
  const events = getComputedEvents({
    currentPage: pageIndex,
    moduleNumber: module.module_number,
    numberChapter: chapterIndex + 1,
  })
  const isLoader = page.type === 'loader'
  const isTransition = page.type === 'transition'

  const startModule = () => trackEventCourse(events.module.start, params.module)
  // Includes the opening of the page, so trackEntry returns after it instead of reporting the page
  // twice.
  const startChapter = () => {
    trackEventCourse(events.chapter.start, params.chapter)
    trackEventCourse(events.page.open, params.page)
  }

  return {
    params,

    /** Called when a page is shown. `before` is the previous place; null if the chapter was just opened or loaded. */
    trackEntry(before: Place | null) {
      if (isLoader) return trackEventCourse(loader.open, params.loader)
      // Without a previous place, only the first chapter counts as a module start. Opening at
      // chapterIndex 2 reports chapter and page; moving from module 1 to 2 reports module, chapter
      // and page.
      const isNewModule = before ? before.idModule !== place.idModule : chapterIndex === 0
      if (isNewModule) startModule()
      // With no previous place the left side is undefined, which differs from every index, so the
      // chapter start is reported.
      if (isNewModule || before?.chapterIndex !== chapterIndex) return startChapter()
      if (isTransition) trackEventCourse(transition.open, params.transition)
      else trackEventCourse(events.page.open, params.page)
    },
    trackLoaded: () => trackEventCourse(loader.success),

    trackNext(button: PageButton | null, { article }: PageResult) {
      if (isTransition) return trackEventCourse(transition.success)
      // A page without a button counts as a plain step to the next one.
      const action_type = button?.action ?? ACTIONS_BUTTONS.NEXT
      trackEventCourse(events.page.success, { ...params.page, action_type })
      if (action_type === ACTIONS_BUTTONS.ADD_MOTIVATION) trackEventCourse(motivation.open, params.habit)
      // Sent in addition to the page's success. The article may be missing, in which case its id
      // is undefined.
      if (action_type === ACTIONS_BUTTONS.OPEN_BONUS_ARTICLE)
        trackEventCourse(bonus_article.open, { ...params.habit, article_id: article?.id })
    },
    /** The person has come back from another screen without finishing it. */
    trackReturn: () => trackEventCourse(events.page.open, params.page),
    trackSkip: () => trackEventCourse(events.page.skip, params.page),
    trackBack: () => (isLoader ? trackEventCourse(loader.back) : trackEventCourse(events.page.back, params.page)),
    trackClose: () =>
      isTransition ? trackEventCourse(transition.close) : trackEventCourse(events.page.close, params.page),
  }
}
