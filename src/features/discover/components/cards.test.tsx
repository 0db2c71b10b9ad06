import { fireEvent, render, screen } from '@testing-library/react'
import type { ReactElement } from 'react'
import { Provider } from 'react-redux'
import * as events from '@/core/analytics/track-event'
import { answerRequests, createTestStore } from '../../../../testing/store'
import type { InsightItem } from '../state/records'
import { InsightCard } from './InsightCard'
import { NewArticleCard } from './NewArticleCard'
import { QuoteCard } from './CommonCard'

const anItem = (type: string, fields: Partial<InsightItem> = {}) =>
  ({ id: 5, type, title: 'Title', ...fields }) as InsightItem

function show(card: ReactElement, insight = {}) {
  const store = createTestStore({ insight })
  render(<Provider store={store}>{card}</Provider>)
  return store
}

it.each<[string, Partial<InsightItem>, string]>([
  ['podcast', { duration: 150 }, '0・3 min'],
  ['podcast', { duration: 29, likes_count: 999 }, '999'],
  ['article', { time: 4, likes_count: 1234 }, '1.2k・4 min'],
  ['quiz', { time_to_pass: 0, likes_count: 15000 }, '15k'],
])('a large card of a %s with %j says "%s"', (type, fields, line) => {
  show(<InsightCard item={anItem(type, fields)} onPress={jest.fn()} />)
  expect(screen.getByText(line)).toBeTruthy()
})

it('asks the question of a card that has no title, and leaves its description out', () => {
  const question = anItem('reflection_question', { title: '', question: 'Why?', description: 'Because' })
  show(<InsightCard item={question} onPress={jest.fn()} />)
  expect([screen.queryByText('Why?'), screen.queryByText('Because')]).toEqual([expect.anything(), null])
})

it('likes and keeps an item without opening it', () => {
  answerRequests({ 'POST likes/insight': () => true, 'POST bookmarks/insight': () => true })
  const track = jest.spyOn(events, 'trackEvent')
  const onPress = jest.fn()
  const item = anItem('article', { likes_count: 3, in_featured: true })
  const { getState } = show(<InsightCard item={item} onPress={onPress} getSourceForAnalytics={(_, event) => event} />, {
    carousel: [item],
  })
  for (const name of ['Like', 'Save']) fireEvent.click(screen.getByRole('button', { name }))
  expect(getState().insight.carousel[0]).toMatchObject({ is_liked: true, likes_count: 4, in_bookmarks: true })
  expect(track.mock.calls.map(([, event, params]) => [event, params?.type, params?.source])).toEqual([
    ['content_like', 'featured', 'content_like'],
    ['bookmark_add', 'featured', 'bookmark_add'],
  ])
  expect(onPress).not.toHaveBeenCalled()
  fireEvent.click(screen.getByRole('button', { name: 'Title' }))
  expect(onPress).toHaveBeenCalledWith(item)
})

const ORANGE = 'rgba(220,127,75,1.00)'
const GREEN = 'rgba(46,137,127,1.00)'
const NONE = 'rgba(0,0,0,0.00)'
it.each([
  [{ is_new: true }, ORANGE],
  [{ is_new: true, type: 'super_story' }, GREEN],
  [{ is_new: true, user_link_habit_id: 7 }, NONE],
  [{}, NONE],
])('frames what is new and unread: %j', (fields, color) => {
  const item = anItem('article', fields as Partial<InsightItem>)
  show(<NewArticleCard item={item} onPress={jest.fn()} />, { readIds: { 7: [5] } })
  expect(getComputedStyle(screen.getByRole('button')).borderTopColor).toBe(color)
})

it('does nothing when the picture of a quote is pressed', () => {
  const track = jest.spyOn(events, 'trackEvent').mockClear()
  show(<QuoteCard item={anItem('quote', { is_liked: true, likes_count: 1000 })} />)
  fireEvent.click(screen.getByText('1k'))
  expect(track).not.toHaveBeenCalled()
  fireEvent.click(screen.getByRole('button', { name: 'Unlike' }))
  expect(track.mock.calls[0][1]).toBe('content_unlike')
})
