import { ACTIONS_BUTTONS } from '@/features/courses/state/button-constants'
import { TYPES_BLOCKS, TYPES_PAGES, VARIANTS_CHAPTER } from '@/features/courses/state/constants'
import type { CoursePage, PlayerPage } from '@/features/courses/state/page-records'
import type { ChapterBlock, CourseChapter } from '@/features/courses/state/records'
import { BREAK_MODULE_COMPLETE_BUTTON } from './page-buttons'

export const LOADER_PAGE: PlayerPage = { type: 'loader' }
const COURSE_COMPLETE_PAGES: PlayerPage[] = [{ type: 'course_complete' }, { type: 'course_complete_investment' }]
/** Shown after the first and the second chapter of a module. */
const TRANSITION_PAGES: PlayerPage[] = [
  { type: 'transition', content: { typeTransition: 'STEP_1' } },
  { type: 'transition', content: { typeTransition: 'STEP_2' } },
]

const KNOWN_TYPES: string[] = Object.values(TYPES_PAGES)

type ReminderKind = 'back_to_course' | 'habit_reflection' | 'daily_reflection'

export type PageListOptions = {
  /** Reminders that are already on. Their pages are omitted. */
  reminders?: Partial<Record<ReminderKind, boolean>>
  isLastModule?: boolean
  /** The button at the end of the module opens the next module instead of the map. */
  needConverted?: boolean
  isFromSettings?: boolean
}

const kindOfReminder = (page?: CoursePage) =>
  page?.type === 'reminder' ? (page.content?.notification_type as ReminderKind | undefined) : undefined

function isReminderOn(page: CoursePage | undefined, { reminders = {} }: PageListOptions) {
  const kind = kindOfReminder(page)
  return kind !== undefined && Boolean(reminders[kind])
}

function isBlockLeftOut({ type, pages }: ChapterBlock, options: PageListOptions) {
  if (type === TYPES_BLOCKS.MODULE_COMPLETE) return options.isFromSettings
  if (type !== TYPES_BLOCKS.REMINDER) return false
  const reminder = pages.find(page => page.type === 'reminder')
  return isReminderOn(reminder, options) || (options.isFromSettings && kindOfReminder(reminder) === 'back_to_course')
}

/**
 * A button that opens the map closes the chapter, so only the last page may have one. At the end of the course not even
 * that, because the congratulations follow.
 */
function isWayOutTooEarly(page: CoursePage, chapter: CourseChapter, isCourseEnd: boolean) {
  if (page.button?.action !== ACTIONS_BUTTONS.OPEN_JOURNEY) return false
  return isCourseEnd || page !== chapter.blocks.at(-1)?.pages.at(-1)
}

/** The pages of a chapter that this person sees, in order. */
function listPages(chapter: CourseChapter, index: number, isCourseEnd: boolean, options: PageListOptions) {
  const own = chapter.blocks
    .filter(block => !isBlockLeftOut(block, options))
    .flatMap(({ pages }) => pages)
    .filter(page => KNOWN_TYPES.includes(page.type) && !isWayOutTooEarly(page, chapter, isCourseEnd))
    .filter(page => !isReminderOn(page, options))
    .map(page =>
      options.needConverted && page.type === 'module_complete'
        ? { ...page, button: BREAK_MODULE_COMPLETE_BUTTON }
        : page,
    )
  const hasResult = own.some(page => page.type === 'selector' && page.content.use_for_result)
  const pages: CoursePage[] = hasResult ? own : own.filter(({ type }) => type !== 'selector_result')

  if (chapter.variant !== VARIANTS_CHAPTER.DEFAULT) return pages
  return [...pages, ...(isCourseEnd ? COURSE_COMPLETE_PAGES : TRANSITION_PAGES.slice(index, index + 1))]
}

/** One list for each chapter of a module. */
export const mergePages = (chapters: CourseChapter[] = [], options: PageListOptions = {}): CoursePage[][] =>
  chapters.map((chapter, index) => {
    const isCourseEnd = Boolean(options.isLastModule) && index === chapters.length - 1
    const pages = listPages(chapter, index, isCourseEnd, options)
    // A chapter that only asks for a reminder would be empty if that is on. It asks again then.
    return pages.length ? pages : listPages(chapter, index, isCourseEnd, { ...options, reminders: {} })
  })

/**
 * For each chapter the index of its completion page: as soon as that page is shown, the chapter counts as completed. It
 * is the last page, but earlier in a module's last chapter, whose end people may close without reading: there it is the
 * first animation, or else the last page before the congratulations.
 */
export const getChapterCompletionPagesIndexes = (lists: CoursePage[][]): number[] =>
  lists.map((pages, index) => {
    const last = pages.length - 1
    if (index < lists.length - 1) return last
    const animation = pages.findIndex(({ type }) => type === 'animation')
    const beforeCongratulations = pages.findLastIndex(({ type }) => !type.startsWith('course_complete'))
    // Not the first page: the completion is saved when a page of the same chapter is left for this one.
    return Math.min(Math.max(animation >= 0 ? animation : beforeCongratulations, 1), last)
  })
