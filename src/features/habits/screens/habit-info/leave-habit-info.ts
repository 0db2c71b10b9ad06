import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES, type RouteName } from '@/core/navigation/routes'

/** Leads back to where the page was opened; from the celebration of the goal to Today, as that is over. */
export const leaveHabitInfo = (fromRoute: RouteName = ROUTES.HABIT_SELECT) =>
  navigationService.navigate(fromRoute === ROUTES.GOAL_COMPLETED ? ROUTES.TODAY : fromRoute)
