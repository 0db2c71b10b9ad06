/*
 * Runs the hook through changing lists of cards and checks which card is current, and when a
 * choice is tracked or scrolls the page. The steps share one rendered hook, so each starts from
 * the choice the former one left.
 */
import { act, renderHook } from '@testing-library/react'
import * as events from '@/core/analytics/track-event'
import type { TodayItem } from '@/features/habits/state/today-selectors'
import { useCurrentHabit } from './use-current-habit'

const habit = (id: number) => ({ id, habit_id: id * 10, is_custom: false }) as TodayItem
const ADD: TodayItem = { id: 'ADD' }
const ALL = [habit(1), habit(2), ADD]

test('a chosen habit comes first; without it on the shown day the first one takes over and stays', () => {
  const track = jest.spyOn(events, 'trackEvent').mockClear()
  const props = { userHabits: ALL, idHabitForChoice: 2, modeMany: false, scrollToTop: jest.fn() }
  const { result, rerender } = renderHook(useCurrentHabit, { initialProps: props })
  const current = () => result.current[0]
  expect(current()).toBe(2)

  rerender({ ...props, userHabits: [habit(1), ADD] })
  expect(current()).toBe(1)
  rerender(props)
  expect(current()).toBe(1)
  expect(track).not.toHaveBeenCalled()
  expect(props.scrollToTop).not.toHaveBeenCalled()

  // Only the first call tracks: the second repeats the current card, and the third chooses a card
  // that is no habit but still scrolls.
  for (const id of [2, 2, 'ADD'] as const) act(() => result.current[1](id))
  expect(current()).toBe('ADD')
  expect(track.mock.calls.map(([, name, params]) => [name, params])).toEqual([
    ['habit_select', { habit_id: 20, custom: false }],
  ])
  expect(props.scrollToTop).toHaveBeenCalledTimes(2)

  // Loaded after Today has opened.
  rerender({ ...props, userHabits: [ADD] })
  // A lone card is shown without being kept as the choice, so habits that arrive later take over.
  expect(current()).toBe('ADD')
  rerender(props)
  expect(current()).toBe(1)
  act(() => result.current[1]('ADD'))

  // Swiped forth and back before a render.
  act(() => ([1, 'ADD'] as const).forEach(id => result.current[1](id)))
  expect(current()).toBe('ADD')
})
