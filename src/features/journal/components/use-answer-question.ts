import { AC, AE, AP } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { today } from '@/core/dates/date'
import { navigationService } from '@/core/navigation/navigation-service'
import type { TextInputResult } from '@/core/navigation/route-params'
import { ROUTES } from '@/core/navigation/routes'
import { useAppDispatch } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { INSIGHT_TYPES } from '@/features/discover/state/constants'
import { getContentParams } from '@/features/discover/state/content-params'
import type { UserHabitMerged } from '@/features/habits/state/records'
import {
  addReflectionInsightToUser,
  transformReflectionHabitQuestionForView,
} from '@/features/journal/state/insight-answers'
import type { HabitReflectionQuestion } from '@/features/journal/state/records'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'

const { tracking } = AP.CONTENT.source

/** Opens a habit's own question, and saves what is answered. */
export function useAnswerQuestion(question: HabitReflectionQuestion | null, userHabit: UserHabitMerged | null) {
  const dispatch = useAppDispatch()

  /** False leaves the text where it was typed. */
  async function save(asked: HabitReflectionQuestion, text: string | undefined, event: object) {
    const item = transformReflectionHabitQuestionForView(asked, text, userHabit?.id)
    const { insight_id, answer, user_habit_id, habit_id } = item
    const isSaved = await dispatch(
      addReflectionInsightToUser(insight_id, today(), answer, user_habit_id, habit_id),
    ).catch(() => false)
    if (!isSaved) return false
    trackEvent(AC.CONTENT, AE.CONTENT.reflection.save, { ...event })
    navigationService.navigate(ROUTES.INSIGHT_REFLECTION_PREVIEW, {
      item,
      from: ROUTES.TODAY,
      userHabitId: userHabit?.id,
    })
    return true
  }

  return useLatestCallback(() => {
    if (!question) return
    const content = { ...question, id: question.id ?? question.insight_id, type: INSIGHT_TYPES.REFLECTION_QUESTION }
    for (const event of [AE.CONTENT.preview, AE.CONTENT.open]) {
      trackEvent(AC.CONTENT, event, getContentParams(content, tracking, event))
    }
    const event = {
      habit_id: userHabit?.habit_id ?? null,
      custom: Boolean(userHabit?.is_custom),
      source: tracking,
      question_id: question.insight_id,
    }
    navigationService.navigate(ROUTES.TEXT_INPUT, {
      title: question.question,
      hint: t<string>('REFLECTION.REFL_FEED.HINT'),
      from: ROUTES.TODAY,
      maxLength: null,
      isReflection: true,
      additionalParamsForAnalytics: event,
      callback: ({ finished, value }: TextInputResult) => (finished ? save(question, value, event) : undefined),
    })
  })
}
