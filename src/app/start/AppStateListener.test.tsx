import { act, render } from '@testing-library/react'
import { AppState, type AppStateStatus } from 'react-native'
import { Provider } from 'react-redux'
import { createTestStore } from '../../../testing/store'
import { addDays, today } from '@/core/dates/date'
import { setActiveDay } from '@/features/habits/state/calendar-slice'
import { AppStateListener } from './AppStateListener'

it('keeps the chosen day while a dialog of the system covers the app, until the person leaves', () => {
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
  const pass = (...states: AppStateStatus[]) =>
    act(() => states.forEach(state => listeners.forEach(tell => tell(state))))
  const yesterday = addDays(today(), -1)
  store.dispatch(setActiveDay(yesterday))
  pass('inactive', 'active')
  expect(store.getState().calendar.activeDay).toBe(yesterday)
  pass('inactive', 'background', 'active')
  expect(store.getState().calendar.activeDay).toBe(today())
})
