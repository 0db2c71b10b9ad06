import { AC, AE, AP } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { ROUTES } from '@/core/navigation/routes'
import { useAppDispatch } from '@/core/store/hooks'
import { INSIGHT_TYPES } from '@/features/discover/state/constants'
import { getContentParams } from '@/features/discover/state/content-params'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { answerQuestion } from '@/features/journal/state/answer-question'
import type { HabitReflectionQuestion } from '@/features/journal/state/records'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

const { tracking } = AP.CONTENT.source

/** Opens the question of a habit. */
export function useAskQuestion(question: HabitReflectionQuestion | null, userHabit: UserHabitMerged | null) {
  const dispatch = useAppDispatch()
  return useLatestCallback(() => {
    if (!question) return
    const content = { ...question, id: question.id ?? question.insight_id, type: INSIGHT_TYPES.REFLECTION_QUESTION }
    for (const event of [AE.CONTENT.preview, AE.CONTENT.open]) {
      trackEvent(AC.CONTENT, event, getContentParams(content, tracking, event))
    }
    const params = {
      habit_id: userHabit?.habit_id ?? null,
      custom: Boolean(userHabit?.is_custom),
      source: tracking,
      question_id: question.insight_id,
    }
    dispatch(answerQuestion(question, { from: ROUTES.TODAY, userHabitId: userHabit?.id, params }))
  })
}
