import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { Provider } from 'react-redux'
import { aHabit } from '../../../../../testing/courses'
import { answerRequests, createTestStore } from '../../../../../testing/store'
import { navigationRef, navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import type { UserHabitDraft } from '../../state/records'
import { AddHabitIconScreen } from '../add-habit-icon/AddHabitIconScreen'
import { AddHabitNameScreen } from './AddHabitNameScreen'

const Stack = createStackNavigator()

// The tests don't wait for the animations of the screens.
beforeEach(() => Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false }))
// In tests animations finish at once, so a looped one would block forever.
jest.mock('@/ui/animations/reduced-motion', () => ({ isMotionReduced: () => true, useReducedMotion: () => true }))

const customIcons = [1, 2, 3].map(id => ({ id, icon_active: `${id}.png`, icon_inactive: '' }))

async function open(userHabitDraft: UserHabitDraft, isHabitCreation?: boolean) {
  const store = createTestStore({ habits: { userHabitDraft, customIcons } })
  const requests = answerRequests({
    'GET habits/custom-icons': () => customIcons,
    'GET habits/daily-habits': () => ({}),
    'POST habits/users-habits/add': ({ body }) => aHabit(101, body),
  })
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen name="HABIT_EDIT" initialParams={{ currentUserHabitId: 7 }}>
            {() => null}
          </Stack.Screen>
          <Stack.Screen name="ADD_HABIT_NAME" component={AddHabitNameScreen as never} />
          <Stack.Screen name="ADD_HABIT_ICON" component={AddHabitIconScreen as never} />
          <Stack.Screen name="BOTTOM_TAB_NAVIGATOR">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  )
  await act(async () => navigationService.navigate(ROUTES.ADD_HABIT_NAME, { isHabitCreation }))
  return { ...store, requests, field: await screen.findByRole<HTMLTextAreaElement>('textbox') }
}

const press = (role: string, name: string) => act(async () => fireEvent.click(screen.getByRole(role, { name })))
const enter = (field: HTMLElement, value: string) =>
  act(async () => {
    fireEvent.change(field, { target: { value } })
    await Promise.resolve()
    fireEvent.keyDown(field, { key: 'Enter' })
  })
const openRoutes = () => navigationRef.getRootState()!.routes

test('a habit of one’s own needs a name of three letters and an icon', async () => {
  const { requests, field } = await open({}, true)
  await enter(field, 're')
  expect(openRoutes().at(-1)!.name).toBe('ADD_HABIT_NAME')
  await enter(field, 'read a poem')
  await screen.findByText('Which icon would you like?')

  await press('button', 'Done')
  expect(openRoutes().at(-1)!.name).toBe('ADD_HABIT_ICON')
  await press('radio', '2')
  await press('button', 'Back')
  await waitFor(() => expect(openRoutes().at(-1)!.name).toBe('ADD_HABIT_NAME'))
  await enter(field, 'read a poem')
  await press('button', 'Done')
  await waitFor(() => expect(openRoutes().map(({ name }) => name)).toEqual(['BOTTOM_TAB_NAVIGATOR']))
  const { body } = requests.find(({ path }) => path === 'habits/users-habits/add')!
  expect(body).toMatchObject({ habit_id: null, name: 'Read a poem', icon_id: 2 })
})

test('two quick presses go back one screen', async () => {
  const { field } = await open({}, true)
  await enter(field, 'read a poem')
  const back = await screen.findByRole('button', { name: 'Back' })
  await act(async () => {
    fireEvent.click(back)
    fireEvent.click(back)
  })
  expect(openRoutes().at(-1)!.name).toBe('ADD_HABIT_NAME')
})

test('a new name and icon go back to the habit that is being edited with "Done" only, and are not sent yet', async () => {
  const habit = { id: 7, is_custom: true, name: 'Meditate', icon_id: 3 }
  const { requests, field, getState } = await open(habit)
  expect(field.value).toBe('meditate')
  await enter(field, 'sing')
  await screen.findByText('Which icon would you like?')
  expect(screen.getByRole('radio', { checked: true }).getAttribute('aria-label')).toBe('3')
  await press('radio', '2')
  expect(getState().habits.userHabitDraft).toEqual(habit)
  await press('button', 'Done')
  await waitFor(() => expect(openRoutes()).toMatchObject([{ name: 'HABIT_EDIT', params: { currentUserHabitId: 7 } }]))
  expect(getState().habits.userHabitDraft).toMatchObject({ id: 7, name: 'Sing', icon_id: 2 })
  expect(requests.filter(({ method }) => method !== 'GET')).toEqual([])
})
