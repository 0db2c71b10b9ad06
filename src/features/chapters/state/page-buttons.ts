import { ACTIONS_BUTTONS as ACTIONS, TYPES_BUTTONS } from '@/features/courses/state/button-constants'
import type { CoursePage, PageButton } from '@/features/courses/state/page-records'

const { BIG, SMALL } = TYPES_BUTTONS

const SMALL_BUTTON: PageButton = { type: SMALL }

const SHARE_BONUS_BUTTON: PageButton = {
  type: BIG,
  name: 'CHAPTER.SHARE_BONUS.SHARE',
  skip: true,
  skip_name: 'CHAPTER.SHARE_BONUS.SKIP',
  action: ACTIONS.SHARE,
}

const ANIMATION_BUTTON: PageButton = {
  type: BIG,
  name: 'CHAPTER.LIGHTHOUSE',
  skip: false,
  action: ACTIONS.NEXT,
}

const BONUS_ARTICLE_BUTTON: PageButton = {
  type: BIG,
  name: 'CHAPTER.BONUS_ARTICLE.READ',
  skip: true,
  skip_name: 'CHAPTER.BONUS_ARTICLE.SKIP',
  action: ACTIONS.OPEN_BONUS_ARTICLE,
}

const BONUS_QUIZ_BUTTON = (name?: string): PageButton => ({
  type: BIG,
  name: name || 'CHAPTER.BONUS_QUIZ.BEGIN',
  skip: true,
  skip_name: 'CHAPTER.BONUS_QUIZ.SKIP',
  action: ACTIONS.OPEN_BONUS_QUIZ,
})

const MODULE_COMPLETE_BUTTON_DEFAULT: PageButton = {
  type: BIG,
  name: 'CHAPTER.MODULE_COMPLETE.BUTTON',
  skip: true,
  skip_name: 'CHAPTER.MODULE_COMPLETE.SKIP',
  action: ACTIONS.OPEN_JOURNEY,
}

const MODULE_COMPLETE_BUTTON_FROM_SETTINGS: PageButton = {
  type: BIG,
  name: 'CHAPTER.EXERCISE_COMPLETE.BUTTON_FROM_SETTINGS',
  skip: false,
  action: ACTIONS.NEXT,
}

/** Opens the next module instead of the map. */
export const BREAK_MODULE_COMPLETE_BUTTON: PageButton = {
  type: BIG,
  name: 'CHAPTER.BREAK_MODULE_COMPLETE.BUTTON',
  skip: false,
  action: ACTIONS.NEXT,
}

const EXERCISE_COMPLETE_BUTTON_FIRST_SESSION: PageButton = {
  type: BIG,
  name: 'CHAPTER.EXERCISE_COMPLETE.BUTTON_FIRST_SESSION',
  skip: false,
  action: ACTIONS.COMPLETE_FIRST_SESSION_SETUP,
}

export const REMINDER_BUTTON: PageButton = {
  type: BIG,
  name: 'SETTINGS_HABIT_TIME.REMINDER.ACCESS',
  skip: true,
  skip_name: 'SETTINGS_HABIT_TIME.REMINDER.NOT_REMIND',
}

/** Default buttons for pages without their own. */
const BUTTONS_COMPONENTS: Partial<Record<CoursePage['type'], PageButton>> = {
  course_article: SMALL_BUTTON,
  selector_result: SMALL_BUTTON,
  reminder: REMINDER_BUTTON,
  habit_reminder: REMINDER_BUTTON,
  share_bonus: SHARE_BONUS_BUTTON,
  animation: ANIMATION_BUTTON,
  bonus_article: BONUS_ARTICLE_BUTTON,
  letter: SMALL_BUTTON,
  infographic: SMALL_BUTTON,
  transition: SMALL_BUTTON,
  course_complete: SMALL_BUTTON,
  week_days: SMALL_BUTTON,
  picker: SMALL_BUTTON,
}

type Options = {
  isSkipAllowed?: boolean
  /** The page was answered before. */
  hasDraft?: boolean
  isFromSettings?: boolean
  isFirstSession?: boolean
}

function findButton(page: CoursePage, { hasDraft, isFromSettings, isFirstSession }: Options): PageButton | undefined {
  switch (page.type) {
    case 'bonus_quiz':
      return BONUS_QUIZ_BUTTON(page.button?.name)
    case 'exercise_complete':
      return isFirstSession ? EXERCISE_COMPLETE_BUTTON_FIRST_SESSION : SMALL_BUTTON
    case 'module_complete':
      if (isFromSettings) return MODULE_COMPLETE_BUTTON_FROM_SETTINGS
      return page.button === BREAK_MODULE_COMPLETE_BUTTON ? page.button : MODULE_COMPLETE_BUTTON_DEFAULT
    case 'selector':
      // Choosing an answer opens the next page, so a button is only needed when returning to an answered page.
      return page.button ?? (hasDraft ? SMALL_BUTTON : undefined)
    default:
      return page.button ?? BUTTONS_COMPONENTS[page.type]
  }
}

/** The button that a page shows, if any. */
export function getComponentButton(page?: CoursePage, options: Options = {}): PageButton | null {
  const button = page && findButton(page, options)
  if (!button) return null
  const { isSkipAllowed = true } = options
  return isSkipAllowed || !button.skip ? button : { ...button, skip: false }
}
