/*
 * Renders Today under a sheet in a real stack navigator and reads the published phase as text. The
 * initial state has no index, so its last route, the sheet, has the focus; Today's focus effect
 * runs only after going back. Fake timers then carry it from open to still.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, render, screen } from '@testing-library/react'
import { navigationRef, navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { useTodayIsOpen, useTodayIsStill } from '@/features/coach/state/today-phase'
import { useTodayPhase } from './use-today-phase'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const Stack = createStackNavigator()
const Sheet = () => null
function Today() {
  useTodayPhase(
    () => {},
    () => {},
    false,
  )
  // Called outside the condition below, because hooks must run in the same order on every render.
  const isOpen = useTodayIsOpen(true)
  return <p>{useTodayIsStill(true) ? 'still' : isOpen ? 'open' : 'covered'}</p>
}

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

it('knows that Today lies below the sheet with which a reminder has started the app', async () => {
  const routes = [{ name: ROUTES.TODAY }, { name: ROUTES.TRACK_HABIT_MODAL }]
  render(
    <NavigationContainer ref={navigationRef} initialState={{ routes }}>
      <Stack.Navigator screenOptions={{ headerShown: false, presentation: 'transparentModal' }}>
        <Stack.Screen name={ROUTES.TODAY} component={Today} />
        <Stack.Screen name={ROUTES.TRACK_HABIT_MODAL} component={Sheet} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  // Longer than the longest wait of the phase hook: 1500 ms for the transition and 350 ms for
  // Android make 1850.
  await wait(2000)
  expect(screen.getByText('covered')).toBeTruthy()
  act(() => navigationService.goBack())
  await wait(2000)
  expect(screen.getByText('still')).toBeTruthy()
})
