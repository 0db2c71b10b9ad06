import type { AppThunk } from '@/app/store/state'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { isGone } from '@/core/backend/remote-error'
import { formatDate, today } from '@/core/dates/date'
import { navigationService } from '@/core/navigation/navigation-service'
import type { RouteParams, TextInputParams, TextInputResult } from '@/core/navigation/route-params'
import { ROUTES, type RouteName } from '@/core/navigation/routes'
import { t } from '@/core/texts'
import { getDraftOwner, getKeptAnswer, keepAnswer } from './drafts-slice'
import {
  addReflectionInsightToUser,
  transformReflectionInsightQuestionForView,
  type AskedQuestion,
  type ReflectionInsightView,
} from './insight-answers'
import { wasChangedElsewhere } from './other-device'
import { updateReflectionInsight } from './saving'

type Field = {
  /** Key of the draft. */
  key: string
  question?: string
  /** The existing answer, when editing. */
  answer?: string
  /** Added to every event. */
  params?: TextInputParams['additionalParamsForAnalytics']
  from: RouteName
  save: (text: string) => Promise<unknown>
  /** Called when the answer was saved or the field was left. */
  onEnd?: (isFinished: boolean) => void
  /** Returns the parameters of the screen that follows. */
  describe: (text: string) => RouteParams['INSIGHT_REFLECTION_PREVIEW']
}

/** Opens a text field for an answer and saves it. */
const openField =
  ({ key, question, answer, params, from, save, onEnd, describe }: Field): AppThunk =>
  (dispatch, getState) => {
    const owner = getDraftOwner(getState())
    let isLeft = false
    /** Resolves to false if saving has failed; the text field then stays open and shows an error. */
    async function finish(text: string) {
      const field = navigationService.getCurrentRoute()?.key ?? ''
      const isSaved = await save(text).catch(() => false)
      if (!isSaved || isLeft) return Boolean(isSaved)
      dispatch(keepAnswer(owner, key))
      onEnd?.(true)
      if (await navigationService.waitUntilOnTop(field))
        navigationService.navigate(ROUTES.INSIGHT_REFLECTION_PREVIEW, describe(text))
      return true
    }

    navigationService.navigate(ROUTES.TEXT_INPUT, {
      title: question,
      hint: t<string>('REFLECTION.REFL_FEED.HINT'),
      from,
      value: answer,
      draft: getKeptAnswer(getState(), key),
      onTyped: text => dispatch(keepAnswer(owner, key, text)),
      maxLength: null,
      isReflection: true,
      additionalParamsForAnalytics: params,
      callback({ finished, value = '' }: TextInputResult) {
        if (finished) return finish(value)
        isLeft = true
        dispatch(keepAnswer(owner, key))
        onEnd?.(false)
      },
    })
  }

type Options = {
  /** The route to return to. */
  from: RouteName
  userHabitId?: number
  /** Added to every event. */
  params?: TextInputParams['additionalParamsForAnalytics']
  onEnd?: Field['onEnd']
}

/** Opens a question from Discover. */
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
      return true
    }
    const key = `question/${question.insight_id}`
    dispatch(openField({ key, question: question.question, params, from, save, onEnd, describe }))
  }

/** Opens a saved answer for editing. */
export const changeAnswer =
  (item: ReflectionInsightView, from: RouteName): AppThunk =>
  dispatch => {
    const { id, insight_id, question, answer } = item
    const date = formatDate(item.date)
    // If the answer was changed or deleted on another device, this text is saved as a new entry.
    const addBeside = (text: string) => dispatch(addReflectionInsightToUser(insight_id, date, text))
    const known = [[answer]]
    async function save(text: string) {
      known.push([text])
      const isOutdated = await dispatch(wasChangedElsewhere({ category: item.category, id }, known))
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
