import { prepareRouteName } from './prepare-route'
import { ROUTES } from './routes'
import {
  sharedArticleFromStory,
  sharedHabit,
  sharedInsightBase,
  sharedQuiz,
  sharedStory,
  sharedVideo,
  type SharedHabitParams,
} from './shared-element-pairs'
import { SHARED_ELEMENTS_ID, type SharedElementsResolver } from './shared-elements'

const IS_CARD = true

/**
 * For screens with cards. Viewers write the item that they showed last into the parameters of the screen that they
 * return to, so that the transition ends at that item's card, not at the one that was pressed.
 */
export const sharedElements: SharedElementsResolver = ({ params }, other) => {
  switch (prepareRouteName(other.name)) {
    case ROUTES.INSIGHT_ARTICLE:
      return params?.feed?.item && sharedContent(params.feed.item, params.feed.fromSmall, IS_CARD)
    case ROUTES.INSIGHT_STORY: {
      const { item, place, disableShared } = params?.story ?? {}
      return item && sharedStory(item, place, IS_CARD, disableShared)
    }
    case ROUTES.HABIT_INFO:
      return sharedHabit(other.params as SharedHabitParams, IS_CARD)
  }
}

function sharedContent(item: { type: string; id: number | string }, fromSmall?: boolean, isCard = false) {
  switch (item.type) {
    case 'podcast':
    case 'article':
      return sharedInsightBase(item, fromSmall, isCard)
    case 'quiz':
      return sharedQuiz(item, fromSmall, isCard)
    case 'video':
      return sharedVideo(item, isCard)
  }
}

/** For stories: a story grows out of its bubble, and an article that it opened shrinks back into its lower edge. */
export const sharedElementsOfStory: SharedElementsResolver = ({ params }, other) => {
  switch (prepareRouteName(other.name)) {
    case ROUTES.TODAY:
    case ROUTES.INSIGHTS:
    case ROUTES.BACK_DOOR: {
      const { item, place, disableShared } = params?.story ?? {}
      return item && sharedStory(item, place, false, disableShared)
    }
    case ROUTES.CHAPTER_ARTICLE:
    case ROUTES.INSIGHT_ARTICLE:
      return params?.feed?.item && sharedArticleFromStory(params.feed.item, true)
  }
}

/** For the viewer: a page grows out of its card, an article also out of a story. */
export const sharedElementsOfViewer: SharedElementsResolver = ({ params }, other) => {
  const { item, fromSmall } = params?.feed ?? {}
  if (!item) return
  if (other.name === ROUTES.INSIGHT_STORY) return item.type === 'article' ? sharedArticleFromStory(item) : undefined
  return WITH_CARDS.includes(prepareRouteName(other.name)) ? sharedContent(item, fromSmall) : undefined
}
const WITH_CARDS: string[] = [ROUTES.TODAY, ROUTES.INSIGHTS, ROUTES.BACK_DOOR]

/** For the page of a habit: lists the shared elements for screens with cards that have no resolver of their own. */
export const sharedElementsOfHabitInfo: SharedElementsResolver = ({ params }, { name }) => {
  if (name !== ROUTES.HABIT_SELECT && name !== ROUTES.INSIGHT_REFLECTION_PREVIEW) return
  const habit = params as SharedHabitParams
  // The card's button, which the page lacks.
  const footer = `${SHARED_ELEMENTS_ID.FOOTER}/${habit.keyShare ?? habit.habitId}`
  return [...sharedHabit(habit), { id: footer, animation: 'fade' }]
}

/** For the article or the quiz that opens above a chapter: it grows out of its card, an article also out of a story. */
export const sharedElementsOfBonus: SharedElementsResolver = ({ params }, other, isShowing) => {
  const { article, quiz } = params ?? {}
  // The chapter has moved on to its next page, so the card is gone.
  if (!isShowing && other.params?.result?.finished) return
  const isFromChapter = other.name === ROUTES.CHAPTER
  if (quiz) return isFromChapter ? sharedQuiz(quiz) : undefined
  if (isFromChapter) return [...sharedInsightBase(article), { id: SHARED_ELEMENTS_ID.BUTTON, animation: 'fade' }]
  return other.name === ROUTES.INSIGHT_STORY ? sharedArticleFromStory(article) : undefined
}

/** For the statistics: the motivation picture grows over the whole screen together with its text. */
export const sharedElementsOfStatistics: SharedElementsResolver = (_, { name }) =>
  name === ROUTES.VISUAL_MOTIVATION
    ? [
        { id: SHARED_ELEMENTS_ID.PREVIEW, animation: 'move', resize: 'clip' },
        { id: SHARED_ELEMENTS_ID.CONTROLS, animation: 'fade', resize: 'none' },
        { id: SHARED_ELEMENTS_ID.TEXT, animation: 'move', resize: 'none' },
      ]
    : undefined
