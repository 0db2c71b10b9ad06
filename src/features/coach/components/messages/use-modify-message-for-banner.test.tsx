import { act, renderHook } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { aHabit } from '../../../../../testing/courses'
import { createTestStore } from '../../../../../testing/store'
import type { CoachMessageResult } from '../../state/records'
import { setVisibleLargeMessage } from '../../state/slice'
import { useModifyMessageForBanner } from './use-modify-message-for-banner'

const answer = { data: { title: 'Reward yourself', canSkip: true }, hasMessage: true } as CoachMessageResult
const chapter = { data: { title: 'Next chapter', canSkip: true, isCourse: true }, hasMessage: true } as typeof answer
const banner = { story: { id: 5 } } as never

it('shows the next chapter only when the coach is pressed again, and then it stays', () => {
  jest.useFakeTimers()
  const store = createTestStore({})
  const { result, rerender } = renderHook(
    message => useModifyMessageForBanner(message, banner, aHabit(7) as never, true, false)?.data?.title,
    {
      initialProps: answer,
      wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>,
    },
  )
  const pressCoach = () => {
    act(() => void store.dispatch(setVisibleLargeMessage({ superstoryId: 5, userHabitId: 7, visible: true })))
    act(() => void jest.runAllTimers())
  }
  pressCoach()
  const seen = [result.current]
  rerender(chapter)
  act(() => void jest.runAllTimers())
  seen.push(result.current)
  pressCoach()
  expect([...seen, result.current]).toEqual(['Reward yourself', undefined, 'Next chapter'])
})
