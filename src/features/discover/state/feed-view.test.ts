import { hasOnlyNewContent, transformFeed, transformToViewableItem, type ShownEntry } from './feed-view'
import type { FeedEntry, InsightItem } from './records'

const item = (id: number, type = 'article', day = 1) =>
  ({ id, type, day, first_generation_active_day: 2 }) as InsightItem
const aNew = (id: number) => item(id, 'article', 2)
const group = (...items: InsightItem[]): FeedEntry => ({ type: 'carousel', in_carousel: true, items })

const name = (entry: ShownEntry) => ('id' in entry ? entry.id : '|')

it('joins neighbouring pages, newest first, and holds the last entry of the feed back', () => {
  const { lists, last, lastIndex } = transformFeed({
    0: [item(1), item(2, 'quote'), item(3, 'story'), item(4)],
    1: [item(5, 'quiz')],
    3: [aNew(6), item(7)],
    4: [aNew(8)],
  })
  expect(lists[4]).toBe(lists[3])
  expect(lists[4]).toMatchObject({ from: 4, to: 3 })
  expect(lists[4].list.map(name)).toEqual([8, 6, '|', 7])
  expect(lists[1]).toMatchObject({ from: 1, to: 0 })
  expect(lists[0].list.map(name)).toEqual([5, 1, 2])
  expect(lists[0].fullList.map(name)).toEqual([5, 1, 4])
  expect([last?.id, lastIndex]).toEqual([4, 3])
})

it('numbers groups, and keeps those that have not changed', () => {
  const groups = [group(item(1), item(2, 'quote')), group(item(3, 'video'), item(4, 'reflection_question'))]
  const { lists } = transformFeed({ 3: [groups[0]], 2: [groups[1], item(5)] })
  expect(lists[3].list).toMatchObject([{ id: 1, items: [{ id: 1 }] }, { id: 2, items: [{ id: 3 }, { id: 4 }] }, {}, {}])
  expect(lists[3].fullList.map(name)).toEqual([1, 3, 5])
  expect(transformFeed({ 3: groups }).lists[3].list[1]).toBe(lists[3].list[1])
})

it.each([
  ['before what is old', [aNew(1), aNew(2), group(item(3)), item(4)], [1, 2, 1, '|', 4], false],
  ['nowhere while all is new', [aNew(1), group(item(3))], [1, 1], true],
])('new content ends %s', (_, page, names, isNew) => {
  const { list } = transformFeed({ 1: page }).lists[1]
  expect(list.map(name)).toEqual(names)
  expect(hasOnlyNewContent(list)).toBe(isNew)
})

it('of a group that is in sight, the first two cards are seen', () => {
  const seen = [group(item(1), item(9, 'quiz'), item(2), item(3)), { type: 'new_insights' } as const, item(4)]
  const entries = transformToViewableItem(seen.map((entry, index) => ({ item: entry, index })))
  expect(entries.map(({ item: entry, index }) => [name(entry), index])).toEqual([
    [1, 0],
    [2, 1],
    [4, 2],
  ])
})
