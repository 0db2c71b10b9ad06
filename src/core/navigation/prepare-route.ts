import { ROUTE_TAB_POSTFIX, ROUTES } from './routes'

export type Params = Record<string, unknown> | undefined
export type RouteDescriptor = { name: string; params?: Params }

const TABS: string[] = [ROUTES.TODAY, ROUTES.INSIGHTS]
const isTab = (name: string) => TABS.includes(name)

export const isTabNavigator = ({ name }: RouteDescriptor) => name === ROUTES.BOTTOM_TAB_NAVIGATOR

export const prepareRouteName = (name: string) =>
  name.includes(ROUTE_TAB_POSTFIX) ? name.slice(0, -ROUTE_TAB_POSTFIX.length) : name

/** Lets callers name a tab like any other screen: its name becomes a nested route of the tab navigator. */
export function prepareRoute(routeName: string, params?: Params): RouteDescriptor {
  const name = prepareRouteName(routeName)
  if (!isTab(name)) return { name, params }
  const screen = { screen: name + ROUTE_TAB_POSTFIX, params }
  return { name: ROUTES.BOTTOM_TAB_NAVIGATOR, params: { screen: name, params: screen } }
}

export const prepareRouteToArgs = (name: string, params?: Params) => {
  const route = prepareRoute(name, params)
  return [route.name, route.params] as const
}

/**
 * The stack without the screens named in `removed` and with `added` on top.
 * A screen that is already on top and is added again stays, with the new parameters merged into its own. The tabs exist
 * only once, so adding them returns to them.
 */
export function modifyRoutes<Route extends RouteDescriptor>(
  routes: Route[],
  removed: string[],
  added: RouteDescriptor[],
) {
  const [first, ...others] = added.map(route => prepareRoute(route.name, route.params))
  const kept: Route[] = []
  for (const route of [...routes].reverse()) {
    const isAskedFor = !kept.length && route.name === first?.name
    if (!removed.includes(route.name) || isAskedFor) kept.unshift(route)
  }
  if (!first) return kept
  const tabs = isTabNavigator(first) ? kept.findIndex(isTabNavigator) : -1
  if (tabs >= 0) kept.length = tabs + 1
  const top = kept.at(-1)
  if (top?.name !== first.name) return [...kept, first, ...others]
  return [...kept.slice(0, -1), { ...top, params: { ...top.params, ...first.params } }, ...others]
}
