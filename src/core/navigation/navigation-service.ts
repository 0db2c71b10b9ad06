import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type NavigationState,
} from '@react-navigation/native'
import type { ParamsOf } from './route-params'
import {
  isTabNavigator,
  modifyRoutes,
  prepareRoute,
  prepareRouteName,
  prepareRouteToArgs,
  type Params,
  type RouteDescriptor,
} from './prepare-route'
import { ROUTES } from './routes'

/** `App` passes it to the navigation container. Before that, every call here does nothing. */
export const navigationRef = createNavigationContainerRef<Record<string, Params>>()

type Routes = (RouteDescriptor & { key?: string; state?: unknown })[]
type Action = Parameters<typeof navigationRef.dispatch>[0]

const dispatch = (action: Action) => {
  if (navigationRef.isReady()) navigationRef.dispatch(action)
}

const getRoutes = () => (navigationRef.getRootState() as NavigationState).routes as Routes

const hasRoute = (routes: Routes, name: string): boolean =>
  routes.some(route => route.name === name || hasRoute((route.state as { routes?: Routes })?.routes ?? [], name))

const isPreloaded = (name: string) => {
  const { routes, preloadedRoutes = [] } = navigationRef.getRootState() as { routes: Routes; preloadedRoutes?: Routes }
  return !hasRoute(routes, name) && hasRoute(preloadedRoutes, name)
}

/** Keys of the screens that were on top when a reminder was tapped. */
let interrupted: (string | undefined)[] = []

/**
 * What a tapped reminder has interrupted stays as it is until the person comes back to it: moves only change the screens
 * above. Without a reminder these are all.
 */
function splitStack(routes: Routes) {
  const covered = routes.slice(0, -1)
  interrupted = interrupted.filter(key => covered.some(route => route.key === key))
  const count = covered.findLastIndex(route => interrupted.includes(route.key)) + 1
  return { below: routes.slice(0, count), above: routes.slice(count) }
}

const resetStack = (change: (routes: Routes) => RouteDescriptor[]) =>
  dispatch(state => {
    const { below, above } = splitStack(state.routes as Routes)
    const changed = change(above)
    // The tabs are open below already.
    const routes = below.length ? [...below, ...changed.filter(route => !isTabNavigator(route))] : changed
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 } as Parameters<
      typeof CommonActions.reset
    >[0])
  })

/** Moves between screens, for screens and actions alike. Tabs are named like any other screen. */
export const navigationService = {
  prepareRoute,
  prepareRouteName,
  prepareRouteToArgs,

  /** Returns to the screen if it is open, closing those above it; else opens it. */
  navigate<Name extends string>(name: Name, params?: ParamsOf<Name>, merge = true) {
    if (!navigationRef.isReady()) return
    const route = prepareRoute(name, params as Params)
    const { below, above } = splitStack(getRoutes())
    if (below.length && !hasRoute(above, route.name)) {
      return dispatch(
        isTabNavigator(route) ? StackActions.pop(above.length) : StackActions.push(route.name, route.params),
      )
    }
    // With `pop` the navigator searches only the open screens and would not find a preloaded one.
    dispatch(CommonActions.navigate(route.name, route.params, { merge, pop: !isPreloaded(route.name) }))
  },

  /** For tapped reminders: opens the screen above what is open, and leaves that alone until the person comes back. */
  openAbove<Name extends string>(name: Name, params: ParamsOf<Name>) {
    if (!navigationRef.isReady()) return
    const top = getRoutes().at(-1)!
    dispatch(CommonActions.navigate(name, params as Params, { merge: top.name === name }))
    if (!isTabNavigator(top)) interrupted.push(top.key)
  },

  /**
   * Resolves when the screen is on top, also if what a reminder has opened must be closed first. False: the screen itself
   * was closed.
   */
  waitUntilOnTop: (key: string) =>
    new Promise<boolean>(resolve => {
      const check = () => {
        const routes = navigationRef.isReady() ? getRoutes() : []
        const place = routes.findIndex(route => route.key === key)
        if (place >= 0 && place < routes.length - 1) return
        unwatch()
        resolve(place >= 0)
      }
      const unwatch = navigationRef.addListener('state', check)
      check()
    }),

  /** Renders a screen in the background, so that it opens at once. */
  preload: <Name extends string>(name: Name, params?: ParamsOf<Name>) =>
    dispatch(CommonActions.preload(name, params as Params)),

  /** Returns to the route if it is open anywhere, else makes it the only one. */
  resetToRoute(route: RouteDescriptor) {
    if (!navigationRef.isReady()) return
    // While the tabs are mounting, their route is there but has no `state` yet.
    dispatch(
      navigationService.isOpen(route.name)
        ? CommonActions.navigate(route.name, route.params, { merge: false, pop: true })
        : CommonActions.reset({ index: 0, routes: [route] }),
    )
  },

  goToOnboarding: () => navigationService.resetToRoute(prepareRoute(ROUTES.ONBOARDING)),
  goToSplash: () => navigationService.resetToRoute(prepareRoute(ROUTES.LOADING)),

  /** Removes screens from the stack and adds others on top, in one step without a flicker. */
  modifyStack: (removed: string[], added: RouteDescriptor[] = []) =>
    resetStack(routes => modifyRoutes(routes, removed, added)),
  removeRoutes: (names: string[]) => resetStack(routes => routes.filter(route => !names.includes(route.name))),

  replace: <Name extends string>(name: Name, params?: ParamsOf<Name>) =>
    dispatch(StackActions.replace(name, params as Params)),
  reset: (index: number, routes: RouteDescriptor[]) => dispatch(CommonActions.reset({ index, routes })),
  resetAndNavigateToRoute: <Name extends string>(name: Name, params?: ParamsOf<Name>) =>
    dispatch(CommonActions.reset({ index: 0, routes: [{ name, params: params as Params }] })),

  pop: (count = 1) => dispatch(StackActions.pop(count)),

  /** Whether the screen is open, also below others. */
  isOpen: (name: string) => navigationRef.isReady() && hasRoute(getRoutes(), name),
  canGoBack: () => navigationRef.isReady() && navigationRef.canGoBack(),

  goBack() {
    if (navigationService.canGoBack()) navigationRef.goBack()
  },

  getCurrentRoute: () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined),
}
