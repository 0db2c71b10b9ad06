import { useState } from 'react'
import type { AppState } from '@/app/store/state'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { today } from '@/core/dates/date'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { createSelectorByKey } from '@/core/store/selector-by-key'
import { t } from '@/core/texts'
import { setFinishLongTapTutorial } from '@/features/coach/state/slice'
import { useTipTurn } from '@/features/coach/state/tips'
import { selectDailyHabitProgress } from '@/features/courses/state/daily-selectors'
import { getDailyHabits } from '@/features/courses/state/slice'
import { selectActiveDayIsToday } from '@/features/habits/state/calendar-selectors'
import { getUserHabitId } from '@/features/habits/state/getters'
import type { TodayHabit } from '@/features/habits/state/today-selectors'
import { getIsFinishedFirstSession } from '@/features/onboarding/state/first-session-selectors'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

/** Whether the habit was completed before today, by the day on which it was checked off. */
const selectWasDoneBefore = createSelectorByKey(
  getUserHabitId,
  getDailyHabits,
  () => today(),
  getUserHabitId,
  (days, day, userHabitId) =>
    Object.values(days).some(entries => {
      const entry = entries[userHabitId as number]
      const checkedAt = entry?.is_completed && entry.times[0]?.last_event_datetime
      return Boolean(checkedAt && checkedAt.slice(0, day.length) < day)
    }),
)

/** The check of the history comes last because it is the expensive one. */
const selectIsUntouchedToday = (state: AppState, userHabitId: number) =>
  !state.coach.finishLongTapTutorial &&
  selectActiveDayIsToday(state) &&
  selectDailyHabitProgress(state, { userHabitId }) === 0 &&
  selectWasDoneBefore(state, { userHabitId })

/**
 * The tutorial about checking off by a long press. Shown once, on a habit that was completed before but not started
 * today.
 */
export function useTutorial(
  isCardActive: boolean,
  isVisibleLargeMessage: boolean,
  { id, isActiveDay }: Pick<TodayHabit, 'id' | 'isActiveDay'>,
) {
  const dispatch = useAppDispatch()
  const isPossible = isCardActive && isActiveDay && !isVisibleLargeMessage
  const isLongTapTutorial = useAppSelector(state => isPossible && selectIsUntouchedToday(state, id))
  const isVisibleCoach = useTipTurn('longTap', useAppSelector(getIsFinishedFirstSession) && isLongTapTutorial)
  const [isHintShown, setIsHintShown] = useState(true)

  const finish = useLatestCallback(() => {
    dispatch(setFinishLongTapTutorial(true))
    trackEvent(AC.TUTORIAL, AE.TUTORIAL.habit_ready_long_tap.done)
  })
  return {
    finish,
    isVisibleCoach,
    isVisibleLongTap: isHintShown && isLongTapTutorial,
    title: t('COACH.TUTORIAL.LONG_TAP.TITLE'),
    message: t('COACH.TUTORIAL.LONG_TAP.MESSAGE'),
    handlePressLong: useLatestCallback(() => setIsHintShown(false)),
    handleLongEnd: useLatestCallback((isFull: boolean) => {
      // Reset after every long press, because the tip may still be shown on a later day.
      setIsHintShown(true)
      // Also for those who have put the tip aside before.
      if (isFull && isLongTapTutorial) finish()
    }),
  }
}
