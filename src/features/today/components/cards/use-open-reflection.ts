/*
 * Provides two press handlers that open the journal for one habit and day. The direct one marks
 * the progress tutorial as finished, tracks the tutorial result and the start of a reflection, and
 * then navigates with a draft made from the habit. The tutorial one sets the mark at once and runs
 * the direct one after a delay.
 */
import { AC, AE, AP } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import type { TodayHabit } from '@/features/habits/state/today-selectors'
import { transformReflectionForCreate } from '@/features/journal/state/drafts'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { trackTutorialSuccess, useOpenStatistics } from './use-open-statistics'
import { useTimeoutCall } from './use-timeout-call'

/** Opens the journal for a habit and a day, written "YYYY-MM-DD". */
export function useOpenReflection(userHabit: TodayHabit, date: string) {
  const { setFinishCheckProgress } = useOpenStatistics(userHabit)
  const handleReflectionPress = useLatestCallback(() => {
    setFinishCheckProgress()
    trackTutorialSuccess(AP.TUTORIAL.check_progress.success.result.reflection)
    trackEvent(AC.REFLECTION, AE.REFLECTION.start.success, {
      reflection_type: AP.REFLECTION.start.success.reflection_type.habit,
      habit_id: userHabit.habit_id ?? null,
      custom: userHabit.is_custom,
      source: ROUTES.TODAY,
    })
    navigationService.navigate(ROUTES.REFLECTION_SETTINGS_HABIT, {
      from: ROUTES.TODAY,
      data: transformReflectionForCreate(userHabit, { date }),
    })
  })
  // The mark is dispatched at the press and again by the direct handler 300 ms later, with true
  // both times. An unmount in between cancels the tracking and the navigation, but the mark stays.
  const handleReflectionPressTutorial = useTimeoutCall(handleReflectionPress, { onCall: setFinishCheckProgress })
  return { handleReflectionPress, handleReflectionPressTutorial }
}
