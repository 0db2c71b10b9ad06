import { useSyncExternalStore } from 'react'
import { navigationRef, navigationService } from '@/core/navigation/navigation-service'
import { ROUTES, ROUTE_TAB_POSTFIX } from '@/core/navigation/routes'

/** Screens on which a dialog may appear. On others it would interrupt reading, writing or checking off. */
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
const watchRoutes = (listener: () => void) => navigationRef.addListener('state', listener)

export const useIsQuiet = () => useSyncExternalStore(watchRoutes, isQuiet)
