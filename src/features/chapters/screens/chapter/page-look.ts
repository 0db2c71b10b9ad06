import { COLORS_CONTROLS } from '@/features/courses/state/constants'
import type { CoursePage, PageExtraData } from '@/features/courses/state/page-records'
import type { Picture } from '@/ui/pictures/images'
import { COLORS } from '@/ui/theme/colors'
import { PAGE_BACKGROUND } from '../../components/layout/BgComponent'

/** In milliseconds. */
export const DURATION = {
  PAGE: 500,
  BUTTONS: 350,
  HEADER: 400,
  FADE_OUT: 300,
  COURSE_ARTICLE: 350,
  LETTER: 1000,
  /** Also the duration of the animation on the page. */
  TRANSITION: 3000,
}

const CHAPTER_PICTURES: Picture[] = [PAGE_BACKGROUND, require('./bg-2.webp'), require('./bg-3.webp')]
const REWARD_PICTURE: Picture = require('./bg-reward-1.webp')
const LOADING_PICTURE = CHAPTER_PICTURES[2]

const isFullScreenVideo = (page?: CoursePage) => page?.type === 'video' && Boolean(page.content.full_screen)

/** Pages that render their own buttons. */
const OWN_BUTTONS: CoursePage['type'][] = [
  'animation',
  'bonus_article',
  'bonus_quiz',
  'habit_reminder',
  'picker',
  'reminder',
  'week_days',
]
export const buttonInRoot = (page?: CoursePage) => !page || !OWN_BUTTONS.includes(page.type)

/** Opacity of the header's background at the top of the page and when scrolled. */
export const getHeaderOpacity = (page?: CoursePage) => ({ start: isFullScreenVideo(page) ? 0.8 : 0, end: 1 })

export function getBackgroundColor(page?: CoursePage): string {
  if (page?.type === 'loader') return COLORS.VERY_LIGHT_PINK_THREE
  if (page?.type === 'exercise_complete') return COLORS.WHITE
  return isFullScreenVideo(page) ? COLORS.PINKISH_GREY : COLORS.VERY_LIGHT_PINK_FIVE
}

/**
 * Animations start with a dark picture, on which brown controls would be invisible. Without the file the page is light.
 */
export const getColorControls = (page: CoursePage, extraData: PageExtraData | null) =>
  page.type === 'animation' && extraData ? COLORS_CONTROLS.WHITE : COLORS_CONTROLS.BROWN

/** The background depends on the chapter; some pages have their own, or none. */
export function getBackgroundImage(page?: CoursePage, chapterId = 0): Picture | null {
  switch (page?.type) {
    case 'animation':
    case 'module_complete':
    case 'video':
      return null
    case 'exercise_complete':
      return REWARD_PICTURE
    case 'loader':
      return LOADING_PICTURE
    default:
      return CHAPTER_PICTURES[chapterId % CHAPTER_PICTURES.length]
  }
}

/** Duration of the page's entrance animation. */
export function getDurationAnimPage(page?: CoursePage) {
  if (page?.type === 'letter') return DURATION.LETTER
  if (page?.type === 'transition') return DURATION.TRANSITION
  return page?.type === 'course_article' ? DURATION.COURSE_ARTICLE : DURATION.PAGE
}
