/*
 * Drives `SelectContainer` through the DOM, inside a real stack navigator and with fake timers, to
 * check when a written answer reaches `onPress`. Each test starts with `openOther`, which renders
 * the screen, opens the sheet and returns the mock to inspect. Time moves only through `wait`, so
 * a test can look at the state between a press and the end of the sheet's closing.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { createTestStore } from '../../../testing/store'
import { navigationRef, navigationService } from '@/core/navigation/navigation-service'
import { SelectContainer } from './SelectContainer'

const Stack = createStackNavigator()

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/**
 * The async variant lets promise callbacks run between timers, and `act` applies the resulting
 * React updates before the next expectation.
 */
const wait = () => act(() => jest.advanceTimersByTimeAsync(1000))
const press = async (name: string) => {
  fireEvent.click(screen.getByRole('button', { name }))
  await wait()
}
/**
 * Replaces the whole value in one event; it does not append to what was typed before.
 */
const type = (value: string) => fireEvent.change(screen.getByRole('textbox'), { target: { value } })

/**
 * The second screen renders nothing. It exists so that a test can cover the first one by
 * navigating to it.
 */
async function openOther() {
  const onPress = jest.fn()
  render(
    <Provider store={createTestStore()}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen name="CHAPTER">{() => <SelectContainer data={['at home']} onPress={onPress} />}</Stack.Screen>
          <Stack.Screen name="ACT">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  )
  await press('other')
  return onPress
}

it('takes an own answer once, from the arrow or the return key, when its sheet has gone', async () => {
  const onPress = await openOther()
  type('on the roof ')
  // Not `press`, which would wait until the sheet has gone. The field must still be there for
  // Enter, which `hasAnswered` in `OtherModal` then has to ignore.
  fireEvent.click(screen.getByRole('button', { name: 'Next' }))
  fireEvent.keyDown(screen.getByRole('textbox'), { key: 'Enter' })
  fireEvent.blur(screen.getByRole('textbox'))
  // The answer is held in a ref until the sheet reports that it is hidden.
  expect(onPress).not.toHaveBeenCalled()
  await wait()
  // Comparing all calls also proves that there was just one. The trailing space stays, because
  // trimming only decides whether a text is blank.
  expect(onPress.mock.calls).toEqual([['on the roof ']])
  expect(screen.queryByRole('textbox')).toBeNull()
})

it('drops a text whose sheet was closed, and a blank one', async () => {
  const onPress = await openOther()
  type('half a thou')
  fireEvent.blur(screen.getByRole('textbox'))
  await press('Close')
  await press('other')
  // Closing clears the text once the sheet is hidden, so reopening starts empty.
  expect((screen.getByRole('textbox') as HTMLTextAreaElement).value).toBe('')
  type('   ')
  fireEvent.keyDown(screen.getByRole('textbox'), { key: 'Enter' })
  await wait()
  expect(screen.queryByRole('button', { name: 'Next' })).toBeNull()
  expect(onPress).not.toHaveBeenCalled()
})

it('keeps the text while another screen covers the sheet, such as that of a tapped reminder', async () => {
  await openOther()
  type('half a thou')
  // `visible` stays true here, unlike after a close, so `handleHidden` returns before it clears
  // the text.
  act(() => navigationService.navigate('ACT', { userHabitId: 7 }))
  await wait()
  expect(screen.queryByRole('textbox')).toBeNull()
  act(() => navigationService.goBack())
  await wait()
  expect((screen.getByRole('textbox') as HTMLTextAreaElement).value).toBe('half a thou')
})
