import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { Provider } from 'react-redux'
import { aHabit } from '../../../../../testing/courses'
import { answerRequests, createTestStore, type TestRequest } from '../../../../../testing/store'
import { navigationRef, navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { startBack } from '@/platform/app-life/back'
import { setHabitReminder } from '@/features/chapters/components/actions/leave-for-habit'
import { navigateToHabitEdit } from '../../state/habit-navigation'
import type { UserHabit, UserHabitTime } from '../../state/records'
import { selectUserHabit } from '../../state/selectors'
import { setUserHabits, updateUserHabitDraft } from '../../state/slice'
import { EMPTY_TIME } from '../../state/time-slots'
import { SettingsHabitHookSelectorComponent } from '../habit-settings/SettingsHabitHookSelectorComponent'
import { SettingsHabitTimeComponent } from '../habit-time/SettingsHabitTimeComponent'
import { HabitEdit } from './HabitEdit'

const Stack = createStackNavigator()

// The tests don't wait for the animations of the screens.
beforeEach(() => Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false }))
// Going back soon after the former test went back would count as the second of two quick presses.
afterEach(() => new Promise(resolve => setTimeout(resolve, 300)))
jest.mock('@/ui/animations/reduced-motion', () => ({ isMotionReduced: () => true, useReducedMotion: () => true }))

type Save = (request: TestRequest) => unknown

/** Answers like the server, which assigns ids to new slots. */
const keep: Save = ({ body }) =>
  aHabit(7, { ...body, times: body.times.map((time: object, index: number) => ({ id: 90 + index, ...time })) })

async function open(fields: Partial<UserHabit>, save = keep) {
  const store = createTestStore({ habits: { userHabits: { 7: aHabit(7, fields) } } })
  const requests = answerRequests({ 'PUT habits/users-habits/edit': save })
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen name="BOTTOM_TAB_NAVIGATOR">{() => null}</Stack.Screen>
          <Stack.Screen name="TRACK_HABIT_MODAL">{() => null}</Stack.Screen>
          <Stack.Screen name="HABIT_EDIT" component={HabitEdit as never} />
          <Stack.Screen name="SETTINGS_HABIT_HOOK_SELECTOR" component={SettingsHabitHookSelectorComponent as never} />
          <Stack.Screen name="SETTINGS_HABIT_TIME" component={SettingsHabitTimeComponent as never} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  )
  await act(async () => store.dispatch(navigateToHabitEdit(7)))
  await screen.findByText('Guide')
  const getSaved = () => requests.filter(({ method }) => method === 'PUT').map(({ body }) => body)
  return { ...store, getSaved }
}

const press = async (text: string) => {
  const found = await screen.findAllByText(text)
  await act(async () => fireEvent.click(found.at(-1)!))
}
const isOpen = (name: string) => navigationService.getCurrentRoute()?.name === name

test('what was taken away is sent as null, and stays typed while it cannot be saved', async () => {
  let isOffline = true
  const { getSaved } = await open({ habit_hook_text: 'feeding the cat' }, request => {
    if (isOffline) throw new Error('No connection')
    return keep(request)
  })
  await press('Reinforcement')
  await press('Feeding the cat')
  expect((await screen.findByRole('radio', { checked: true })).textContent).toBe('feeding the cat')
  await press('feeding the cat')
  await press('Save')
  await press('Save')
  await screen.findByText('Save')
  expect(isOpen('HABIT_EDIT')).toBe(true)
  screen.getByText('Add habit-hook')

  isOffline = false
  await press('Save')
  await waitFor(() => expect(isOpen('BOTTOM_TAB_NAVIGATOR')).toBe(true))
  expect(getSaved().map(({ habit_hook_text }) => habit_hook_text)).toEqual([null, null])
})

test('a time that is saved at once is added once, also at the second try', async () => {
  let isOffline = true
  const { getSaved, getState } = await open({}, request => {
    if (isOffline) throw new Error('No connection')
    return keep(request)
  })
  const params = { currentUserHabitId: 7, time: EMPTY_TIME, nameTranslate: 'HABIT', autoSave: true } as const
  await act(async () => navigationService.navigate(ROUTES.SETTINGS_HABIT_TIME, params))
  fireEvent.click(await screen.findByLabelText('Next'))
  await press('Set a Reminder')
  await waitFor(() => expect(getSaved()).toHaveLength(1))
  await waitFor(() => expect(getState().habits.userHabitDraft!.times).toHaveLength(1))
  isOffline = false
  await press('Set a Reminder')
  await waitFor(() => expect(isOpen('HABIT_EDIT')).toBe(true))
  expect(getSaved().map(({ times }) => times.map(({ time }: UserHabitTime) => time))).toEqual([
    ['08:00', '10:00'],
    ['08:00', '10:00'],
  ])
})

test('changes are not lost by the back button, and a running save is not left', async () => {
  let finishSave = () => {}
  startBack(() => false)
  await open({}, request => new Promise(resolve => (finishSave = () => resolve(keep(request)))))
  const pressBack = () => act(async () => void dispatchEvent(new PopStateEvent('popstate')))

  await press('M')
  await pressBack()
  await screen.findByText('Are you sure?')
  await press('Cancel')
  await waitFor(() => expect(screen.queryByText('Are you sure?')).toBeNull())

  await press('Save')
  await pressBack()
  await press('Cancel')
  expect(isOpen('HABIT_EDIT')).toBe(true)
  expect(screen.queryByText('Are you sure?')).toBeNull()
  finishSave()
  await waitFor(() => expect(isOpen('BOTTOM_TAB_NAVIGATOR')).toBe(true))
})

test('saving a change leaves alone what another device has changed meanwhile', async () => {
  const { dispatch, getState, getSaved } = await open({ habit_hook_text: 'lunch', reward_key: 'tea' })
  await press('M')
  const fields = { habit_hook_text: 'dinner', repeat_days: ['friday' as const] }
  await act(async () => void dispatch(setUserHabits([{ ...getState().habits.userHabits[7], ...fields }])))
  await press('Save')
  await waitFor(() => expect(isOpen('BOTTOM_TAB_NAVIGATOR')).toBe(true))
  expect(getSaved()[0]).toMatchObject({ habit_hook_text: 'dinner', reward_key: 'tea', repeat_days: ['monday'] })
})

test('saving a change leaves alone what was saved from a reminder above the edit screen', async () => {
  const { dispatch, getSaved } = await open({ reward_key: 'tea' })
  await press('M')
  await act(async () => navigationService.openAbove(ROUTES.TRACK_HABIT_MODAL, { userHabitId: 7, isModeMany: null }))
  await act(async () => dispatch(navigateToHabitEdit(7)))
  await act(async () => void dispatch(updateUserHabitDraft({ reward_key: 'cake' })))
  await press('Save')
  await waitFor(() => expect(isOpen('TRACK_HABIT_MODAL')).toBe(true))
  await act(async () => navigationService.goBack())
  await press('Save')
  await waitFor(() => expect(isOpen('BOTTOM_TAB_NAVIGATOR')).toBe(true))
  expect(getSaved()[1]).toMatchObject({ reward_key: 'cake', repeat_days: ['monday'] })
})

test('closes with the screen above it when another device has deleted the habit', async () => {
  const { dispatch, getState } = await open({})
  const params = { currentUserHabitId: 7, time: EMPTY_TIME, nameTranslate: 'HABIT' } as const
  await act(async () => navigationService.navigate(ROUTES.SETTINGS_HABIT_TIME, params))
  await act(async () => void dispatch(setUserHabits([{ ...getState().habits.userHabits[7], is_deleted: true }])))
  await waitFor(() => expect(isOpen('BOTTOM_TAB_NAVIGATOR')).toBe(true))
})

test('a chapter above the edit screen changes a set time there, without a further one a day', async () => {
  const { dispatch, getState, getSaved } = await open({})
  await press('M')
  const userHabit = selectUserHabit(getState(), { userHabitId: 7 })!
  await act(async () => dispatch(setHabitReminder({ route: { name: ROUTES.CHAPTER }, userHabit })))
  fireEvent.click(await screen.findByLabelText('Next'))
  await press('Set a Reminder')
  await waitFor(() => expect(isOpen('HABIT_EDIT')).toBe(true))
  expect(getSaved()).toEqual([])
  await press('Save')
  await waitFor(() => expect(isOpen('BOTTOM_TAB_NAVIGATOR')).toBe(true))
  expect(getSaved()[0]).toMatchObject({ repeat_days: ['monday'], times: [{ time: '08:00', reminder: '07:55' }] })
})

test('a reminder comes on the day of its habit, also just after midnight', async () => {
  const { getState } = await open({ times: [{ id: 70, time: '00:03', reminder: null, has_notify: false }] })
  const time = getState().habits.userHabitDraft!.times![0]
  const params = { currentUserHabitId: 7, time, timeIndex: 0, nameTranslate: 'HABIT' } as const
  await act(async () => navigationService.navigate(ROUTES.SETTINGS_HABIT_TIME, params))
  fireEvent.click(await screen.findByLabelText('Next'))
  await press('Set a Reminder')
  await waitFor(() => expect(isOpen('HABIT_EDIT')).toBe(true))
  expect(getState().habits.userHabitDraft!.times).toEqual([
    { id: 70, time: '00:03', reminder: '00:00', has_notify: true },
  ])
})

test('a late answer about notifications adds one time, and none after the person has left', async () => {
  let answer = () => {}
  const requestPermission = () => new Promise<void>(resolve => (answer = resolve))
  Object.assign(globalThis, { Notification: { permission: 'default', requestPermission } })
  const { getState } = await open({})
  const addTime = async () => {
    const params = { currentUserHabitId: 7, time: EMPTY_TIME, nameTranslate: 'HABIT' } as const
    await act(async () => navigationService.navigate(ROUTES.SETTINGS_HABIT_TIME, params))
    fireEvent.click(await screen.findByLabelText('Next'))
    await press('Set a Reminder')
    await press('Set a Reminder')
  }
  const getTimes = () => getState().habits.userHabitDraft!.times!.map(({ time }) => time)

  await addTime()
  await act(async () => navigationRef.goBack())
  await act(async () => answer())
  expect(isOpen('HABIT_EDIT')).toBe(true)
  expect(getTimes()).toEqual(['08:00'])

  await addTime()
  await act(async () => answer())
  await waitFor(() => expect(isOpen('HABIT_EDIT')).toBe(true))
  expect(getTimes()).toEqual(['08:00', '10:00'])
})
