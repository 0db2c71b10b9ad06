import { NavigationContext } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { createTestStore } from '../../../../testing/store'
import type { StoryItem } from '../state/records'
import { StoryIcon } from './StoryIcon'

/** A picture that never loads. */
jest.mock('@/ui/pictures/prefetch-picture', () => ({ prefetchPicture: () => new Promise(() => undefined) }))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const aStory = (title: string, files: string[]) => ({ id: files.length, type: 'story', title, files }) as StoryItem

it.each([
  ['opens after ten seconds with what is there', false, ['Slow']],
  ['opens nothing for somebody who has left the feed', true, []],
])('a story that does not load %s, and holds up no other', async (_, isLeft, expected) => {
  const opened: string[] = []
  let leave = () => {}
  const addListener = (_event: string, listener: () => void) => {
    leave = listener
    return () => undefined
  }
  const bubble = (story: StoryItem) => (
    <StoryIcon item={story} isWatched={false} onPress={() => opened.push(story.title)} />
  )
  const store = createTestStore()
  render(
    <Provider store={store}>
      {bubble(aStory('Ready', []))}
      <NavigationContext value={{ addListener, isFocused: () => true } as never}>
        {bubble(aStory('Slow', ['/1.png']))}
      </NavigationContext>
    </Provider>,
  )
  const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }))
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

  press('Slow')
  press('Ready')
  await wait(9000)
  expect(opened).toEqual([])
  if (isLeft) leave()
  await wait(1000)
  expect(opened).toEqual(expected)
  press('Ready')
  await wait(0)
  expect(opened).toEqual([...expected, 'Ready'])
})
