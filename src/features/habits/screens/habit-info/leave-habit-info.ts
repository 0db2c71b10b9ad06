import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES, type RouteName } from '@/core/navigation/routes'

/** Returns to the route from which the page was opened, or to Today if that was the celebration of the goal. */
export const leaveHabitInfo = (fromRoute: RouteName = ROUTES.HABIT_SELECT) =>
  navigationService.navigate(fromRoute === ROUTES.GOAL_COMPLETED ? ROUTES.TODAY : fromRoute)
