/*
 * Supplies the loading flag and the handlers for starting and closing a habit's page, and reports
 * these steps and the opening to analytics. Starting puts a draft into the store, sends it and, on
 * success, replaces the navigation history with Today.
 */
import { useRoute } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES, type RouteName } from '@/core/navigation/routes'
import { useAppDispatch } from '@/core/store/hooks'
import { hideNotificationError } from '@/ui/dialogs/banner'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { sendUserHabitAction } from '../../state/creation'
import { TYPES_HABIT } from '../../state/habit-constants'
import type { CatalogueHabit } from '../../state/records'
import { createUserHabitDraftAC } from '../../state/slice'

const { landing, add } = AE.HABIT_ROUTINE

/**
 * The event's category and the name of the id property both depend on the type, so routines and
 * habits are reported separately.
 */
function report(event: string, { type, id, category_id }: CatalogueHabit) {
  if (type === TYPES_HABIT.ROUTINE) trackEvent(AC.ROUTINE, event, { routine_id: id, category_id })
  else trackEvent(AC.HABIT, event, { habit_id: id, category_id })
}

/** Returns to the route from which the page was opened, or to Today if that was the celebration of the goal. */
export const leaveHabitInfo = (fromRoute: RouteName = ROUTES.HABIT_SELECT) =>
  navigationService.navigate(fromRoute === ROUTES.GOAL_COMPLETED ? ROUTES.TODAY : fromRoute)

export function useHabitInfoActions(habit: CatalogueHabit, fromRoute?: RouteName) {
  const dispatch = useAppDispatch()
  // Identifies this very instance of the screen, so that `start` can wait for it to be on top.
  const { key } = useRoute()
  const [isLoading, setIsLoading] = useState(false)

  // The effect event reads the current habit without being a dependency, so the opening is
  // reported once per mount, even if the habit's record is replaced later.
  const reportOpening = useEffectEvent(() => report(landing.open, habit))
  useEffect(() => reportOpening(), [])

  // The draft must be dispatched first, because the sending action gets no habit as an argument.
  // The flag is cleared only on failure, which allows another try. After success it stays set, so
  // the button can't create a second habit before the reset.
  const start = useLatestCallback(async () => {
    report(add.click, habit)
    dispatch(createUserHabitDraftAC(habit))
    setIsLoading(true)
    hideNotificationError()
    const isAdded = await dispatch(sendUserHabitAction())
    if (!isAdded) return setIsLoading(false)
    // A tapped reminder may have opened another screen meanwhile.
    if (await navigationService.waitUntilOnTop(key))
      navigationService.reset(0, [navigationService.prepareRoute(ROUTES.TODAY)])
  })
  const close = useLatestCallback(() => {
    report(landing.close, habit)
    leaveHabitInfo(fromRoute)
  })
  return { isLoading, start, close }
}
