import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES, type RouteName } from '@/core/navigation/routes'

/** Leads back to where the page was opened; from the celebration of the goal to Today, as that is over. */
export function leaveHabitInfo(fromRoute: RouteName = ROUTES.HABIT_SELECT) {
  if (fromRoute === ROUTES.GOAL_COMPLETED)
    navigationService.modifyStack(
      [ROUTES.GOAL_COMPLETED, ROUTES.HABIT_INFO],
      [navigationService.prepareRoute(ROUTES.TODAY)],
    )
  else navigationService.navigate(fromRoute)
}
