import assert from 'node:assert/strict'
import { test } from 'node:test'
import { startTestServer } from '../testing.ts'

interface Item {
  id: number
  items?: Item[]
  is_liked: boolean
  in_bookmarks: boolean
  likes_count: number
}

test('a like and a bookmark show on an item wherever it stands', async () => {
  await using server = await startTestServer()
  const ann = server.newDevice('phone-of-ann')
  await ann.signIn('ann@example.com')
  const max = server.newDevice('phone-of-max')
  await max.register()
  await max.addHabit(26, '2026-03-01 08:00:00')

  /** All copies of the item that the person is shown. */
  const copiesOf = async (phone: typeof max, id: number) => {
    const pages = await Promise.all([0, 1, 2].map(page => phone.get('feed', { page })))
    const groups = Object.values(await phone.get('habits/carousel')) as Item[][]
    const items = [...pages.flatMap(({ feed }) => feed), ...(await phone.get('carousel')), ...groups.flat()] as Item[]
    const preview = await phone.get('test/insights', { insight_id: id, lang_id: 'en' })
    const saved = (await phone.get('bookmarks/insight')).bookmarks
    return [...items.flatMap(item => item.items ?? item), preview, ...saved]
      .filter(item => item.id === id)
      .map(({ is_liked, in_bookmarks, likes_count }) => [is_liked, in_bookmarks, likes_count])
  }

  // Ann has liked and saved it; Max has not.
  assert.deepEqual(
    await copiesOf(ann, 1001),
    Array(await copiesOf(ann, 1001).then(all => all.length)).fill([true, true, 15301]),
  )
  const before = await copiesOf(max, 1701)
  assert.ok(before.length >= 3)
  assert.deepEqual(before, Array(before.length).fill([false, false, 233]))

  await max.post('likes/insight', { insight_id: 1701, is_liked: true })
  await max.post('likes/insight', { insight_id: 1701, is_liked: true })
  for (let twice = 0; twice < 2; twice++) await max.post('bookmarks/insight', { type: 'article', id: 1701 })
  assert.deepEqual(await copiesOf(max, 1701), Array(before.length + 1).fill([true, true, 234]))
  assert.ok((await copiesOf(ann, 1701)).every(copy => copy.join() === 'false,false,234'))

  await max.post('likes/insight', { insight_id: 1701, is_liked: false })
  for (let twice = 0; twice < 2; twice++) await max.delete('bookmarks/insight', { type: 'article', id: 1701 })
  assert.deepEqual(await copiesOf(max, 1701), before)
})

test('each habit has its own row and its own super story', async () => {
  await using server = await startTestServer()
  const phone = server.newDevice('phone-of-ann')
  await phone.signIn('ann@example.com')

  const rows = (await phone.get('habits/carousel')) as Record<
    string,
    { habit_category_id: number; user_link_habit_id: number }[]
  >
  assert.deepEqual(Object.keys(rows), ['1', '2', '3', '4'])
  assert.ok(
    Object.entries(rows).every(
      ([id, items]) => items.length === 5 && items.every(item => item.user_link_habit_id === +id),
    ),
  )
  assert.deepEqual(
    [rows[1]![0]!.habit_category_id, rows[2]![0]!.habit_category_id, rows[3]![0]!.habit_category_id],
    [1, 3, 2],
  )

  const stories = await phone.get('habits/super-stories')
  const ends = Object.values(stories).map((story: any) => story.linked_insight?.id ?? story.button.action)
  assert.deepEqual(ends, [1521, 'habit_reminder', 1802, 1521])
  const saved = async () => (await phone.get('bookmarks/super-stories')).stories.map((story: Item) => story.id)
  assert.deepEqual(await saved(), [1_000_010])
  await phone.delete('habits/users-habits/delete', { id: 1 })
  assert.deepEqual(await saved(), [])
  await phone.delete('habits/users-habits/delete-all')
  assert.deepEqual(await saved(), [])
})

test('the feed is newest first, and stories know where their article stands', async () => {
  await using server = await startTestServer()
  const phone = server.newDevice('phone-of-max')
  await phone.register('Max', 2)
  const newest = await phone.get('feed')
  assert.deepEqual([newest.page, newest.count, newest.feed[0].id, newest.feed[2].in_carousel], [2, 3, 1001, true])
  assert.deepEqual(await phone.get('feed', { page: 9 }), newest)
  const pages = (await phone.get('stories')).map(
    (story: { linked_article_page: number | null }) => story.linked_article_page,
  )
  assert.deepEqual(pages, [null, 1, null, 0, null])

  const { last_update } = await phone.get('feed/last-update')
  server.clock.now += 60_000
  assert.deepEqual(await phone.get('feed/last-update'), { last_update })
  await fetch(`${server.url}/dev/feed-update`, { method: 'POST', headers: { 'Content-Type': 'application/json' } })
  const local = new Date(server.clock.now + 2 * 60 * 60_000).toISOString().slice(0, 19).replace('T', ' ')
  assert.deepEqual(await phone.get('feed/last-update'), { last_update: local })
})
