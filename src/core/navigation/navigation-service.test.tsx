/*
 * Runs the navigation service against a real navigation container and checks the resulting state,
 * not the calls it makes. The tree has a root stack, and inside it a tab navigator in which each
 * tab has a stack of its own. `navigationRef` and `onMount` are shared by the whole module. The
 * first test needs to run without a container; the others call `start` and then reset to the tabs,
 * because the root stack begins at its first screen, `ROUTES.LOADING`.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, render } from '@testing-library/react'
import { useEffect } from 'react'
import { navigationRef, navigationService } from './navigation-service'
import { ROUTES } from './routes'

const Root = createStackNavigator()
const Tabs = createBottomTabNavigator()
/** Called by every screen that comes into being. */
let onMount = () => {}
const Screen = () => {
  // Reads the variable when the effect runs, so a test can set `onMount` after `start` and count
  // only later mounts.
  useEffect(() => onMount(), [])
  return null
}

/**
 * Called once per tab outside any render, so that the component and its stack keep their identity.
 * The suffix has to equal the one that `prepareRoute` appends, or the nested screen is not found.
 */
const createTab = (name: string) => {
  const Stack = createStackNavigator()
  return () => (
    <Stack.Navigator>
      <Stack.Screen name={`${name}_screen`} component={Screen} />
    </Stack.Navigator>
  )
}
const TodayTab = createTab(ROUTES.TODAY)
const InsightsTab = createTab(ROUTES.INSIGHTS)
/**
 * `initialRoute` makes going back from the second tab lead to the first.
 */
const TabNavigator = () => (
  <Tabs.Navigator backBehavior="initialRoute" tabBar={() => null}>
    <Tabs.Screen name={ROUTES.TODAY} component={TodayTab} />
    <Tabs.Screen name={ROUTES.INSIGHTS} component={InsightsTab} />
  </Tabs.Navigator>
)

/** The app's tree of navigators with empty screens. */
const start = () =>
  render(
    <NavigationContainer ref={navigationRef}>
      <Root.Navigator>
        {[ROUTES.LOADING, ROUTES.ONBOARDING, ROUTES.HABIT_INFO, ROUTES.REFLECTION_LIST, ROUTES.TRACK_HABIT_MODAL].map(
          name => (
            <Root.Screen key={name} name={name} component={Screen} />
          ),
        )}
        <Root.Screen name={ROUTES.BOTTOM_TAB_NAVIGATOR} component={TabNavigator} />
      </Root.Navigator>
    </NavigationContainer>,
  )

/**
 * Names only the root routes, whereas `shown` gives the innermost focused one, such as
 * `TODAY_screen`.
 */
const stack = () => navigationRef.getRootState()!.routes.map(route => route.name)
const shown = () => navigationService.getCurrentRoute()
const { prepareRoute, navigate, resetToRoute, modifyStack, goBack } = navigationService

it('does nothing before the screens are there', () => {
  navigate(ROUTES.TODAY)
  resetToRoute(prepareRoute(ROUTES.TODAY))
  modifyStack([ROUTES.TODAY])
  goBack()
  expect(shown()).toBeUndefined()
})

it('keeps the tabs when one of their screens asks for them while it comes in', () => {
  start()
  // The request comes while the tabs' route has no nested state yet. It must navigate to that
  // route; another reset would replace it and mount the screen a second time.
  onMount = jest.fn(() => resetToRoute(prepareRoute(ROUTES.TODAY)))
  act(() => resetToRoute(prepareRoute(ROUTES.TODAY)))
  expect(onMount).toHaveBeenCalledTimes(1)
  onMount = () => {}
})

it('leads from the start to the tabs, and back to them from wherever somebody is', () => {
  start()
  act(() => resetToRoute(prepareRoute(ROUTES.TODAY)))
  expect(stack()).toEqual([ROUTES.BOTTOM_TAB_NAVIGATOR])
  // An equal key at the end proves that the tabs were kept, not rebuilt under the same name.
  const [{ key }] = navigationRef.getRootState()!.routes

  act(() => navigate(ROUTES.INSIGHTS, { from: ROUTES.HABIT_INFO }))
  expect(shown()).toMatchObject({ name: 'INSIGHTS_screen', params: { from: ROUTES.HABIT_INFO } })
  act(() => goBack())
  expect(shown()?.name).toBe('TODAY_screen')

  act(() => navigate(ROUTES.INSIGHTS))
  act(() => navigate(ROUTES.REFLECTION_LIST))
  act(() => navigate(ROUTES.HABIT_INFO, { habitId: 1, type: 'habit' }))
  act(() => resetToRoute(prepareRoute(ROUTES.TODAY)))
  expect(stack()).toEqual([ROUTES.BOTTOM_TAB_NAVIGATOR])
  expect([navigationRef.getRootState()!.routes[0].key, shown()?.name]).toEqual([key, 'TODAY_screen'])

  act(() => navigationService.goToOnboarding())
  expect(stack()).toEqual([ROUTES.ONBOARDING])
})

it('opens a screen that was drawn ahead of time, once', () => {
  start()
  act(() => resetToRoute(prepareRoute(ROUTES.TODAY)))
  act(() => navigationService.preload(ROUTES.HABIT_INFO, { habitId: 1, type: 'habit' }))
  expect(shown()?.name).toBe('TODAY_screen')
  act(() => navigate(ROUTES.HABIT_INFO, { habitId: 2, type: 'habit' }))
  expect(shown()).toMatchObject({ name: ROUTES.HABIT_INFO, params: { habitId: 2 } })

  // Now the screen is open as well as preloaded, so `isPreloaded` is false and `pop` stays on. The
  // list above closes and no second copy is opened.
  act(() => navigationService.preload(ROUTES.HABIT_INFO, { habitId: 1, type: 'habit' }))
  act(() => navigate(ROUTES.REFLECTION_LIST))
  act(() => navigate(ROUTES.HABIT_INFO, { habitId: 2, type: 'habit' }))
  expect(stack()).toEqual([ROUTES.BOTTOM_TAB_NAVIGATOR, ROUTES.HABIT_INFO])
})

it('hands a result to the screen that waits for it', () => {
  start()
  act(() => resetToRoute(prepareRoute(ROUTES.TODAY)))
  act(() => navigate(ROUTES.REFLECTION_LIST, { userHabitId: 7 }))
  act(() => navigate(ROUTES.HABIT_INFO, { habitId: 1, type: 'habit' }))
  // Without the removed screen the list is on top, so the result is merged into its parameters and
  // `userHabitId` 7 survives.
  act(() => modifyStack([ROUTES.HABIT_INFO], [{ name: ROUTES.REFLECTION_LIST, params: { result: 'done' } }]))
  expect(stack()).toEqual([ROUTES.BOTTOM_TAB_NAVIGATOR, ROUTES.REFLECTION_LIST])
  expect(shown()?.params).toEqual({ userHabitId: 7, result: 'done' })

  act(() => modifyStack([ROUTES.REFLECTION_LIST], [{ name: ROUTES.TODAY, params: { result: 'done' } }]))
  expect(shown()).toMatchObject({ name: 'TODAY_screen', params: { result: 'done' } })
})

it('leaves alone what a reminder has interrupted, until the person comes back', async () => {
  start()
  act(() => resetToRoute(prepareRoute(ROUTES.TODAY)))
  act(() => navigate(ROUTES.REFLECTION_LIST, { userHabitId: 7 }))
  const interrupted = [ROUTES.BOTTOM_TAB_NAVIGATOR, ROUTES.REFLECTION_LIST]
  const openReminder = (userHabitId: number) =>
    act(() => navigationService.openAbove(ROUTES.TRACK_HABIT_MODAL, { userHabitId, isModeMany: null }))
  const { key } = shown()!
  openReminder(1)
  const onReturn = jest.fn()
  const returned = navigationService.waitUntilOnTop(key).then(onReturn)
  // The modal is on top already, so it only gets new parameters.
  openReminder(2)
  expect(stack()).toEqual([...interrupted, ROUTES.TRACK_HABIT_MODAL])
  // A list is open below, but it belongs to the interrupted part, so another is pushed.
  act(() => navigate(ROUTES.REFLECTION_LIST, { userHabitId: 2 }))
  expect(stack()).toEqual([...interrupted, ROUTES.TRACK_HABIT_MODAL, ROUTES.REFLECTION_LIST])
  act(() => modifyStack([ROUTES.REFLECTION_LIST], [{ name: ROUTES.TODAY }]))
  expect(stack()).toEqual([...interrupted, ROUTES.TRACK_HABIT_MODAL])
  // Gives a promise that was resolved too early the time to call `onReturn`.
  await null
  expect(onReturn).not.toHaveBeenCalled()
  // Only the modal lies above the interrupted screens, so asking for a tab pops one screen and
  // reveals the list, not the tab.
  act(() => navigate(ROUTES.TODAY))
  expect([stack(), shown()?.params]).toEqual([interrupted, { userHabitId: 7 }])
  await returned
  expect(onReturn).toHaveBeenCalledWith(true)

  // The list is on top again and no longer counts as interrupted, so everything above the tabs
  // closes.
  act(() => modifyStack([], [{ name: ROUTES.TODAY }]))
  expect(stack()).toEqual([ROUTES.BOTTOM_TAB_NAVIGATOR])
})
