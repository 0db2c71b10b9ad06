import { useEffect } from 'react'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { ADD_HABIT_ID } from '@/features/habits/state/habit-constants'
import type { TodayItem } from '@/features/habits/state/today-selectors'
import { afterTouches } from '@/platform/app-life/touches'

/** Whoever looks at a card for so long may press it; whoever swipes on is not held up. */
const LOOKED_AT_MS = 500

/** Draws the sheet of the habit in view ahead of time, so that it opens at once. */
export function usePreparedSheet(userHabitId: TodayItem['id'], isModeMany: boolean, isReady: boolean) {
  useEffect(() => {
    if (!isReady || userHabitId === ADD_HABIT_ID) return
    const prepare = () => navigationService.preload(ROUTES.TRACK_HABIT_MODAL, { userHabitId, isModeMany })
    let cancel = () => clearTimeout(timer)
    const timer = setTimeout(() => {
      cancel = afterTouches(prepare, LOOKED_AT_MS)
    }, LOOKED_AT_MS)
    return () => cancel()
  }, [userHabitId, isModeMany, isReady])
}
