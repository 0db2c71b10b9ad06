import { useSyncExternalStore } from 'react'
import { navigationRef, navigationService } from '@/core/navigation/navigation-service'
import { ROUTES, ROUTE_TAB_POSTFIX } from '@/core/navigation/routes'

/** On these screens people look around. On others they read, write, check off or celebrate, and a question would interrupt them. */
const QUIET_ROUTES: string[] = [
  ROUTES.TODAY + ROUTE_TAB_POSTFIX,
  ROUTES.INSIGHTS + ROUTE_TAB_POSTFIX,
  ROUTES.HABIT_STATISTICS,
  ROUTES.JOURNEY,
  ROUTES.REFLECTION_LIST,
  ROUTES.PROFILE,
  ROUTES.SETTINGS,
]

const isQuiet = () => QUIET_ROUTES.includes(navigationService.getCurrentRoute()?.name ?? '')
const watchRoutes = (tell: () => void) => navigationRef.addListener('state', tell)

export const useIsQuiet = () => useSyncExternalStore(watchRoutes, isQuiet)
