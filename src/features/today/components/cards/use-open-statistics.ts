/*
 * Opens the statistics of a habit, directly or from within the tutorial tip, and marks that
 * tutorial as finished. The tip's handler wraps the direct one, adding a delay and the tracking of
 * the result. The flag setter and the tracking function are also used for opening the journal, so
 * a change to either affects both destinations.
 */
import { AC, AE, AP } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { useAppDispatch } from '@/core/store/hooks'
import { setFinishCheckProgressTutorial } from '@/features/coach/state/slice'
import type { TodayHabit } from '@/features/habits/state/today-selectors'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { useTimeoutCall } from './use-timeout-call'

/** Opens the statistics of a habit. After that, the tip about them is no longer needed. */
export function useOpenStatistics({ id }: Pick<TodayHabit, 'id'>) {
  const dispatch = useAppDispatch()
  const setFinishCheckProgress = () => dispatch(setFinishCheckProgressTutorial(true))
  const handleJourneyPress = useLatestCallback(() => {
    setFinishCheckProgress()
    navigationService.navigate(ROUTES.HABIT_STATISTICS, {
      userHabitId: id,
      from: ROUTES.TODAY,
      withSlideAnimation: false,
      sourceAnalytics: AP.STATS.open.source.view_progress,
    })
  })
  return { handleJourneyPress, setFinishCheckProgress }
}

/** Opens the statistics from within the tip, which closes first. */
export function useOpenJourneyTutorial(userHabit: Pick<TodayHabit, 'id'>) {
  const { handleJourneyPress, setFinishCheckProgress } = useOpenStatistics(userHabit)
  // The press sets the flag at once; tracking and navigation follow after the default 300 ms. If
  // the component unmounts before that, neither happens, though the flag remains set.
  const handleJourneyPressTutorial = useTimeoutCall(
    () => {
      trackTutorialSuccess(AP.TUTORIAL.check_progress.success.result.stats)
      handleJourneyPress()
    },
    { onCall: setFinishCheckProgress },
  )
  return { handleJourneyPress, handleJourneyPressTutorial, setFinishCheckProgress }
}

/**
 * The result names the destination that was opened, so callers pass one of the values under
 * `AP.TUTORIAL.check_progress.success.result`.
 */
export const trackTutorialSuccess = (result: string) =>
  trackEvent(AC.TUTORIAL, AE.TUTORIAL.check_progress.success, { result })
