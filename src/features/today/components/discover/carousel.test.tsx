/*
 * Tests the two hooks behind the carousel without rendering any cards: which content is chosen,
 * and which cards are reported as viewed. The first runs against a store with content for two
 * habits and for all of them, the second needs no store.
 */
import { renderHook } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import type { InsightItem, SuperStoryItem } from '@/features/discover/state/records'
import { aHabit } from '../../../../../testing/courses'
import { createTestStore } from '../../../../../testing/store'
import { useRequestedContent, type ContentItem } from './use-requested-content'
import { useTrackViewableItems } from './use-track-viewable-items'

const item = (id: number, type = 'article') => ({ id, type }) as InsightItem
const story = (id: number) => item(id, 'super_story') as unknown as SuperStoryItem
const ids = (items: readonly ContentItem[]) => items.map(({ id }) => id)

/**
 * The banner's state once it has story 70 of habit 7. The cases add the way in which the banner
 * disappeared, and either way the story moves to the start of the row.
 */
const FIRST = { superstoryId: 70, userHabitId: 7 }

it.each([
  ['the first story while the banner offers it', 7, false, {}, [1]],
  ['the first story after the start without its banner', 7, false, { ...FIRST, autoHidden: true }, [70, 1]],
  ['the first story once its banner was closed', 7, false, { ...FIRST, hidden: true }, [70, 1]],
  ['the story of another habit', 8, false, {}, [80, 2]],
  ['no story for all habits', 8, true, {}, [3]],
  ['the content for all habits beside the card that adds one', 'ADD' as const, false, {}, [3]],
])('the row shows %s', (_, userHabitId, isModeMany, banner, expected) => {
  // The ids tell the lists apart: 1 and 2 belong to habits 7 and 8, 3 to all habits, and 70 and 80
  // are the stories.
  const store = createTestStore({
    habits: { userHabits: [aHabit(7), aHabit(8)] } as never,
    insight: { carousel: [item(3)], habitsCarousel: { 7: [item(1)], 8: [item(2)] } },
    stories: { superStories: { 7: story(70), 8: story(80) } },
    coach: { superstoryBanner: banner } as never,
  })
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  const { result } = renderHook(() => useRequestedContent(userHabitId, isModeMany), { wrapper })
  expect(ids(result.current.data)).toEqual(expected)
})

it('reports each card once, until it is told to forget', () => {
  const seen: unknown[] = []
  // The last two share the id 3 and differ in type, so they must count as two cards.
  const data = [item(1), item(2), item(3), item(3, 'quiz')]
  const { result, rerender } = renderHook(
    (userHabitId: number) =>
      useTrackViewableItems({ userHabitId, data }, ({ id, type }, index, of) => seen.push([id, type, index, of])),
    { initialProps: 7 },
  )
  const { handleViewable, clearLastViewable, getLastViewableItemIndex } = result.current
  const look = (...indexes: number[]) =>
    handleViewable({ viewableItems: indexes.map(index => ({ item: data[index], index, key: '', isViewable: true })) })

  expect(getLastViewableItemIndex()).toBe(2)
  look(0, 1)
  // `handleViewable` was taken from the first render, yet what it reports next must carry habit 8.
  rerender(8)
  // Card 2 was reported before, so just the quiz is new here.
  look(1, 3)
  expect(seen).toEqual([
    [1, 'article', 0, 7],
    [2, 'article', 1, 7],
    [3, 'quiz', 3, 8],
  ])
  // After forgetting, card 2 is reported a second time, which makes four reports.
  clearLastViewable()
  look(1)
  expect([seen.length, getLastViewableItemIndex()]).toEqual([4, 1])
})
