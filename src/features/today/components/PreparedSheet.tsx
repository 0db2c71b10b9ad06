import { useEffect } from 'react'
import { getLoadingCompleted } from '@/core/app-status/selectors'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { useAppSelector } from '@/core/store/hooks'
import { useTodayIsStill } from '@/features/coach/state/today-phase'
import { ADD_HABIT_ID } from '@/features/habits/state/habit-constants'
import type { TodayItem } from '@/features/habits/state/today-selectors'
import { afterTouches } from '@/platform/app-life/touches'

/** Whoever looks at a card for so long may press it; whoever swipes on is not held up. */
const LOOKED_AT_MS = 500

type Props = { userHabitId: TodayItem['id']; isModeMany: boolean }

/**
 * Draws the sheet of the habit in view ahead of time, which halves the way from a tap to the sheet on a slow phone. Shows
 * nothing here.
 */
export function PreparedSheet({ userHabitId, isModeMany }: Props) {
  // Before the news of the start are there, the code and the pictures of the sheet would only hold them up.
  const isLoaded = useAppSelector(getLoadingCompleted)
  const isDue = useTodayIsStill(isLoaded)
  useEffect(() => {
    if (!isDue || userHabitId === ADD_HABIT_ID) return
    const prepare = () => navigationService.preload(ROUTES.TRACK_HABIT_MODAL, { userHabitId, isModeMany })
    let cancel = () => clearTimeout(timer)
    const timer = setTimeout(() => {
      cancel = afterTouches(prepare, LOOKED_AT_MS)
    }, LOOKED_AT_MS)
    return () => cancel()
  }, [userHabitId, isModeMany, isDue])
  return null
}
