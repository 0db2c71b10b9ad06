import type { AppThunk } from '@/app/store/state'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { today } from '@/core/dates/date'
import { navigationService } from '@/core/navigation/navigation-service'
import type { TextInputParams, TextInputResult } from '@/core/navigation/route-params'
import { ROUTES, type RouteName } from '@/core/navigation/routes'
import { t } from '@/core/texts'
import {
  addReflectionInsightToUser,
  transformReflectionInsightQuestionForView,
  type AskedQuestion,
} from './insight-answers'

type Options = {
  /** The screen to which all of it returns. */
  from: RouteName
  userHabitId?: number
  /** Goes with every event. */
  params?: TextInputParams['additionalParamsForAnalytics']
  /** The answer was given, or the question was left. */
  onEnd?: (isFinished: boolean) => void
}

/** Opens a field for the answer to a question of the app, puts it into the journal and shows it there. */
export const answerQuestion =
  (
    question: AskedQuestion,
    { from, userHabitId, params = { question_id: question.insight_id ?? null }, onEnd }: Options,
  ): AppThunk =>
  dispatch => {
    /** Resolves to false when nothing was saved: the text then stays where it was typed, and the screen says so. */
    async function save(text?: string) {
      const item = { ...transformReflectionInsightQuestionForView(question, text), user_habit_id: userHabitId }
      const { insight_id, answer, habit_id } = item
      const isSaved = await dispatch(
        addReflectionInsightToUser(insight_id, today(), answer, userHabitId, habit_id),
      ).catch(() => false)
      if (!isSaved) return false
      trackEvent(AC.CONTENT, AE.CONTENT.reflection.save, { ...params })
      onEnd?.(true)
      navigationService.navigate(ROUTES.INSIGHT_REFLECTION_PREVIEW, { item, from, userHabitId })
      return true
    }

    navigationService.navigate(ROUTES.TEXT_INPUT, {
      title: question.question,
      hint: t<string>('REFLECTION.REFL_FEED.HINT'),
      from,
      maxLength: null,
      isReflection: true,
      additionalParamsForAnalytics: params,
      callback({ finished, value }: TextInputResult) {
        if (finished) return save(value)
        onEnd?.(false)
      },
    })
  }
