import type { AppThunk } from '@/app/store/state'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { formatDate, today } from '@/core/dates/date'
import { navigationService } from '@/core/navigation/navigation-service'
import type { RouteParams, TextInputParams, TextInputResult } from '@/core/navigation/route-params'
import { ROUTES, type RouteName } from '@/core/navigation/routes'
import { t } from '@/core/texts'
import { getKeptAnswer, keepAnswer } from './drafts-slice'
import {
  addReflectionInsightToUser,
  transformReflectionInsightQuestionForView,
  type AskedQuestion,
  type ReflectionInsightView,
} from './insight-answers'
import { wasChangedElsewhere } from './other-device'
import { isGone, updateReflectionInsight } from './saving'

type Field = {
  /** Under which the words are kept while they are typed. */
  key: string
  question?: string
  /** The answer that is changed. */
  answer?: string
  /** Goes with every event. */
  params?: TextInputParams['additionalParamsForAnalytics']
  from: RouteName
  save: (text: string) => Promise<unknown>
  onLeft?: () => void
  /** What the word of praise is opened with. */
  describe: (text: string) => RouteParams['INSIGHT_REFLECTION_PREVIEW']
}

/** Opens a field for an answer, saves it and shows it in the journal. */
const openField =
  ({ key, question, answer, params, from, save, onLeft, describe }: Field): AppThunk =>
  (dispatch, getState) => {
    /** Resolves to false when nothing was saved: the text then stays where it was typed, and the screen says so. */
    async function finish(text: string) {
      const isSaved = await save(text).catch(() => false)
      if (!isSaved) return false
      dispatch(keepAnswer(key))
      navigationService.navigate(ROUTES.INSIGHT_REFLECTION_PREVIEW, describe(text))
      return true
    }

    navigationService.navigate(ROUTES.TEXT_INPUT, {
      title: question,
      hint: t<string>('REFLECTION.REFL_FEED.HINT'),
      from,
      value: answer,
      draft: getKeptAnswer(getState(), key),
      onTyped: text => dispatch(keepAnswer(key, text)),
      maxLength: null,
      isReflection: true,
      additionalParamsForAnalytics: params,
      callback({ finished, value = '' }: TextInputResult) {
        if (finished) return finish(value)
        dispatch(keepAnswer(key))
        onLeft?.()
      },
    })
  }

type Options = {
  /** The screen to which all of it returns. */
  from: RouteName
  userHabitId?: number
  /** Goes with every event. */
  params?: TextInputParams['additionalParamsForAnalytics']
  /** The answer was given, or the question was left. */
  onEnd?: (isFinished: boolean) => void
}

/** Asks a question of the app. */
export const answerQuestion =
  (
    question: AskedQuestion,
    { from, userHabitId, params = { question_id: question.insight_id ?? null }, onEnd }: Options,
  ): AppThunk =>
  dispatch => {
    const describe = (text: string) => ({
      item: { ...transformReflectionInsightQuestionForView(question, text), user_habit_id: userHabitId },
      from,
      userHabitId,
    })
    async function save(text: string) {
      const { insight_id, answer, habit_id } = describe(text).item
      const isSaved = await dispatch(addReflectionInsightToUser(insight_id, today(), answer, userHabitId, habit_id))
      if (!isSaved) return false
      trackEvent(AC.CONTENT, AE.CONTENT.reflection.save, { ...params })
      onEnd?.(true)
      return true
    }
    const key = `question/${question.insight_id}`
    const onLeft = () => onEnd?.(false)
    dispatch(openField({ key, question: question.question, params, from, save, onLeft, describe }))
  }

/** Lets somebody write a saved answer anew. */
export const changeAnswer =
  (item: ReflectionInsightView, from: RouteName): AppThunk =>
  dispatch => {
    const { id, insight_id, question, answer } = item
    const date = formatDate(item.date)
    // What another device has written or deleted meanwhile stays as it is. These words are wanted too.
    const addBeside = (text: string) => dispatch(addReflectionInsightToUser(insight_id, date, text))
    async function save(text: string) {
      const isOutdated = await dispatch(wasChangedElsewhere({ category: item.category, id }, [answer]))
      const isSaved = isOutdated
        ? await addBeside(text)
        : await dispatch(updateReflectionInsight(id, insight_id, date, text)).catch(error => {
            if (isGone(error)) return addBeside(text)
            throw error
          })
      if (isSaved) trackEvent(AC.CONTENT, AE.CONTENT.reflection.save, { question_id: insight_id ?? null })
      return isSaved
    }
    const describe = (text: string) => ({ item: { ...item, answer: text }, isEditing: true, from })
    dispatch(openField({ key: `answer/${id}`, question, answer, from, save, describe }))
  }
