import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, render } from '@testing-library/react'
import { navigationRef, navigationService } from '@/core/navigation/navigation-service'
import { useNavigateWithPromise, type NavigateWithPromise } from './use-returned-result'

const Stack = createStackNavigator()

test('only a new, finished result of the opened screen counts', async () => {
  let open!: NavigateWithPromise
  const Chapter = () => {
    open = useNavigateWithPromise()
    return null
  }
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="CHAPTER" component={Chapter} />
        <Stack.Screen name="TEXT_INPUT">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  )
  const openAndReturn = async (result?: object) => {
    let answer: unknown = 'pending'
    await act(async () => void open('TEXT_INPUT', {}).then(value => (answer = value)))
    expect(answer).toBe('pending')
    await act(async () =>
      result ? navigationService.navigate<string>('CHAPTER', { result }) : navigationService.goBack(),
    )
    return answer
  }
  const typed = { route: 'TEXT_INPUT', finished: true, value: 'abc' }
  expect(await openAndReturn(typed)).toBe(typed)
  expect(await openAndReturn()).toBeNull()
  expect(await openAndReturn({ route: 'TEXT_INPUT', finished: false })).toBeNull()
  expect(await openAndReturn({ route: 'CHAPTER_QUIZ', finished: true })).toBeNull()
  expect(await openAndReturn({ ...typed })).toEqual(typed)
})
