/*
 * Connects the badge in a habit's sheet to the store: selectors give its type, the habit and the
 * question, and the layout component draws them. The type decides whether a press asks the
 * question or starts writing. Independently of presses, the question is reported as viewed once
 * the sheet is seen.
 */
import { memo, useEffect } from 'react'
import { useAppSelector } from '@/core/store/hooks'
import { selectUserHabit } from '@/features/habits/state/selectors'
import { REFLECTION_TYPES } from '@/features/journal/state/constants'
import { insightsApi } from '@/features/journal/state/requests'
import { selectReflectionBadgeType, selectReflectionQuestion } from '@/features/journal/state/selectors'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { ReflectionBadgeLayoutComponent } from './ReflectionBadgeLayoutComponent'
import { useAskQuestion } from './use-ask-question'
import { useWriteReflection } from './use-write-reflection'

type Props = {
  currentUserHabitId?: number | null
  /** The invitation is only shown for today. */
  isToday?: boolean
  /** False in a sheet that is only prepared. */
  isSeen: boolean
}

/** A link from a habit's sheet to the journal, or to the habit's question until that is answered. */
export const ReflectionBadgeComponent = memo(function ReflectionBadgeComponent(props: Props) {
  const { currentUserHabitId: userHabitId = null, isToday = true, isSeen } = props
  const badgeType = useAppSelector(state => selectReflectionBadgeType(state, { userHabitId }))
  const userHabit = useAppSelector(state => selectUserHabit(state, { userHabitId }))
  const question = useAppSelector(state => selectReflectionQuestion(state, { userHabitId }))

  // Questions without an `insight_id` are not reported. A failed report is ignored, as nothing on
  // screen depends on it.
  const reportView = useLatestCallback(() => {
    if (question?.insight_id) insightsApi.postInsightViewAPI(question.insight_id).catch(() => undefined)
  })
  // A sheet that is only prepared must not count as a view, so the report waits until `isSeen` is
  // true.
  useEffect(() => {
    if (isSeen) reportView()
  }, [isSeen, reportView])

  // Both hooks run on every render, whatever the type, because hooks must not be called
  // conditionally. The choice is made at `onPress`.
  const ask = useAskQuestion(question, userHabit)
  const write = useWriteReflection(badgeType, userHabit)
  // On other days the layout still renders with `isVisible` false, which lets it fade out instead
  // of vanishing at once.
  return (
    <ReflectionBadgeLayoutComponent
      badgeType={badgeType}
      isVisible={isToday}
      title={question?.question ?? null}
      onPress={badgeType === REFLECTION_TYPES.QUESTION ? ask : write}
    />
  )
})
