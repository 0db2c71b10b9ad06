import { navigationRef } from '@/core/navigation/navigation-service'
import { prepareRouteName } from '@/core/navigation/prepare-route'
import { ROUTES } from '@/core/navigation/routes'
import {
  sharedElements,
  sharedElementsOfBonus,
  sharedElementsOfHabitInfo,
  sharedElementsOfStory,
  sharedElementsOfViewer,
  sharedElementsOfStatistics,
} from '@/core/navigation/shared-element-resolvers'
import type { SharedElementEntry, SharedElementsResolver } from '@/core/navigation/shared-elements'
import { startFlight } from '@/ui/shared-elements/flight'

/** The shared elements between a screen and the one that opens or closes above it. Needs none of the screens' code. */
const RESOLVERS: Partial<Record<string, SharedElementsResolver>> = {
  [ROUTES.TODAY]: sharedElements,
  [ROUTES.INSIGHTS]: sharedElements,
  [ROUTES.BACK_DOOR]: sharedElements,
  [ROUTES.HABIT_INFO]: sharedElementsOfHabitInfo,
  [ROUTES.INSIGHT_STORY]: sharedElementsOfStory,
  [ROUTES.INSIGHT_ARTICLE]: sharedElementsOfViewer,
  [ROUTES.HABIT_STATISTICS]: sharedElementsOfStatistics,
  [ROUTES.CHAPTER_ARTICLE]: sharedElementsOfBonus,
  [ROUTES.CHAPTER_QUIZ]: sharedElementsOfBonus,
}

type Route = { key: string; name: string; params?: object; state?: { routes: unknown[]; index?: number } }

/** For the route of the tabs: the screen that is open in them. */
function getInnermost(route: Route): Route {
  if (!route.state?.routes.length) return route
  const { routes, index = routes.length - 1 } = route.state
  return getInnermost(routes[index] as Route)
}

/** The screen below the one that opens or closes. A closing screen is no longer among the routes. */
function getLower(upper: Route) {
  const routes = (navigationRef.getRootState()?.routes ?? []) as Route[]
  const place = routes.findIndex(({ key }) => key === upper.key)
  const lower = place < 0 ? routes.at(-1) : routes[place - 1]
  return lower && getInnermost(lower)
}

const swap = ({ id, otherId = id, ...options }: SharedElementEntry): SharedElementEntry => ({
  id: otherId,
  otherId: id,
  ...options,
})

export function startSharedElements(upper: Route, isClosing: boolean) {
  const lower = getLower(upper)
  if (!lower) return
  const resolve = (own: Route, other: Route, isShowing: boolean) =>
    RESOLVERS[prepareRouteName(own.name)]?.(own, other, isShowing)
  const asUpper = () => resolve(upper, lower, !isClosing)
  const asLower = () => resolve(lower, upper, isClosing)?.map(swap)
  // On opening, the upper screen's parameters say which card was pressed. On closing, those of the lower one say which
  // item was shown last.
  const entries = isClosing ? (asLower() ?? asUpper()) : (asUpper() ?? asLower())
  if (entries?.length) startFlight({ upper: upper.key, lower: lower.key, entries })
}
