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

/** Which parts of a screen travel when another one opens over it or closes. Known before the screen itself is loaded. */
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

/** Behind the route of the tabs: the screen that is open there. */
function getInnermost(route: Route): Route {
  if (!route.state?.routes.length) return route
  const { routes, index = routes.length - 1 } = route.state
  return getInnermost(routes[index] as Route)
}

/** The screen over which a card comes or goes. A closing one is no longer among the routes. */
function getLower(upper: Route) {
  const routes = (navigationRef.getRootState()?.routes ?? []) as Route[]
  const place = routes.findIndex(({ key }) => key === upper.key)
  const lower = place < 0 ? routes.at(-1) : routes[place - 1]
  return lower && getInnermost(lower)
}

const swap = ({ id, otherId = id, ...look }: SharedElementEntry): SharedElementEntry => ({
  id: otherId,
  otherId: id,
  ...look,
})

export function startSharedElements(upper: Route, isClosing: boolean) {
  const lower = getLower(upper)
  if (!lower) return
  const resolve = (own: Route, other: Route, isShowing: boolean) =>
    RESOLVERS[prepareRouteName(own.name)]?.(own, other, isShowing)
  const asUpper = () => resolve(upper, lower, !isClosing)
  const asLower = () => resolve(lower, upper, isClosing)?.map(swap)
  // Only the page knows what was opened, and only the screen with the cards knows what was shown last.
  const entries = isClosing ? (asLower() ?? asUpper()) : (asUpper() ?? asLower())
  if (entries?.length) startFlight({ upper: upper.key, lower: lower.key, entries, isClosing })
}
