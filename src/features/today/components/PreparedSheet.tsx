import { useEffect } from 'react'
import { getLoadingCompleted } from '@/core/app-status/selectors'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { useAppSelector } from '@/core/store/hooks'
import { useTodayIsStill } from '@/features/coach/state/today-phase'
import { ADD_HABIT_ID } from '@/features/habits/state/habit-constants'
import type { TodayItem } from '@/features/habits/state/today-selectors'
import { afterTouches } from '@/platform/app-life/touches'

/** The sheet is prepared after this pause, so that it doesn't slow down repeated swipes. */
const PAUSE_MS = 500

type Props = { userHabitId: TodayItem['id']; isModeMany: boolean }

/**
 * Preloads the sheet of the current habit, which halves the time from a tap to the sheet on a slow phone. Renders
 * nothing.
 */
export function PreparedSheet({ userHabitId, isModeMany }: Props) {
  // While the app still loads its data, preloading would only delay that.
  const isLoaded = useAppSelector(getLoadingCompleted)
  const canPrepare = useTodayIsStill(isLoaded)
  useEffect(() => {
    if (!canPrepare || userHabitId === ADD_HABIT_ID) return
    const prepare = () => navigationService.preload(ROUTES.TRACK_HABIT_MODAL, { userHabitId, isModeMany })
    let cancel = () => clearTimeout(timer)
    const timer = setTimeout(() => {
      cancel = afterTouches(prepare, PAUSE_MS)
    }, PAUSE_MS)
    return () => cancel()
  }, [userHabitId, isModeMany, canPrepare])
  return null
}
