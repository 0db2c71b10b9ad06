/*
 * Drives the listener through app states by hand. `start` catches every function that is
 * registered with `AppState`, and `pass` hands the given states to them, one state after the
 * other.
 */
import { act, render } from '@testing-library/react'
import { AppState, type AppStateStatus } from 'react-native'
import { Provider } from 'react-redux'
import { createTestStore } from '../../../testing/store'
import { persistor } from '@/app/store/store'
import { addDays, today } from '@/core/dates/date'
import { setActiveDay } from '@/features/habits/state/calendar-slice'
import { AppStateListener } from './AppStateListener'

function start() {
  const listeners: ((state: AppStateStatus) => void)[] = []
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.push(listener as never)
    return { remove: () => undefined } as never
  })
  const store = createTestStore()
  render(
    <Provider store={store}>
      <AppStateListener />
    </Provider>,
  )
  // Reads `listeners` at the time of the call, so a test can add its own after rendering.
  const pass = (...states: AppStateStatus[]) =>
    act(async () => states.forEach(state => listeners.forEach(tell => tell(state))))
  return { ...store, listeners, pass }
}

it('keeps the chosen day while a dialog of the system covers the app, until the person leaves', async () => {
  const { dispatch, getState, pass } = start()
  const yesterday = addDays(today(), -1)
  dispatch(setActiveDay(yesterday))
  await pass('inactive', 'active')
  expect(getState().calendar.activeDay).toBe(yesterday)
  // Only `background` marks the person as away, so this return gets as far as
  // `synchronizeTodayDate`.
  await pass('inactive', 'background', 'active')
  expect(getState().calendar.activeDay).toBe(today())
})

it('stores the state after open screens have added to it what they held back', async () => {
  const { listeners, pass } = start()
  const order: string[] = []
  jest.spyOn(persistor, 'flush').mockImplementation(async () => order.push('stored') as never)
  // Is told after the component's own listener. A flush made directly in that listener would give
  // "stored" before "added"; as a microtask it waits for both.
  listeners.push(() => order.push('added'))
  await pass('background')
  expect(order).toEqual(['added', 'stored'])
})
