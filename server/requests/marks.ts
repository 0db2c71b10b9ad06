/*
 * Stores likes and bookmarks of a person and lists the bookmarks page by page. Before a change,
 * `findType` looks the id up, so that only existing items get marked. Insights and stories come
 * from the content, whereas a super story is derived from one of the person's habits and its id
 * leads back to that habit. The lists turn stored ids into full items again, with a marker made
 * for the person.
 */
import * as z from 'zod'
import type { Backend } from '../backend.ts'
import type { Content } from '../content/library.ts'
import { readHabit } from '../data/habits.ts'
import { addBookmark, createMarker, deleteBookmark, readBookmarks, setLike } from '../data/insights.ts'
import { cutPage } from '../rules/pages.ts'
import { habitIdOfSuperStory } from '../rules/super-stories.ts'
import { id, queryId, queryNumber } from './fields.ts'
import { findLiveHabit } from './own-habits.ts'
import { badRequest } from './http-error.ts'
import type { Requests } from './requests.ts'
import { describeStory, describeSuperStory } from './stories.ts'

const type = z.enum([
  'article',
  'podcast',
  'video',
  'quiz',
  'quote',
  'infographic',
  'reflection_question',
  'story',
  'super_story',
])

const pageQuery = { query: z.object({ page: queryNumber.optional() }) }

/** Likes and bookmarks. */
export function markRequests(requests: Requests, { database }: Backend) {
  /** The type of the item with this id. Super stories belong to a habit of the person. */
  function findType(content: Content, userId: number, itemId: number) {
    const habitId = habitIdOfSuperStory(itemId)
    // `findLiveHabit` throws for a missing, foreign or deleted habit, so this line returns
    // 'super_story' or nothing at all.
    if (habitId) return findLiveHabit(database, userId, habitId) && 'super_story'
    const item = content.insights.get(itemId) ?? content.stories.get(itemId)
    if (!item) throw badRequest('id: is unknown')
    return item.type
  }

  function checkItem(content: Content, userId: number, item: { id: number; type: string }) {
    if (findType(content, userId, item.id) !== item.type) throw badRequest('type: is not the type of this item')
  }

  requests.handle(
    'POST likes/insight',
    { body: z.object({ insight_id: id, is_liked: z.boolean() }) },
    ({ userId, body, content }) => {
      // Called only for its error: a like carries no type to compare, but its id must exist.
      findType(content, userId, body.insight_id)
      setLike(database, userId, body.insight_id, body.is_liked)
      return true
    },
  )

  requests.handle('POST bookmarks/insight', { body: z.object({ type, id }) }, ({ userId, body, content }) => {
    checkItem(content, userId, body)
    addBookmark(database, userId, body.type, body.id)
    return true
  })

  requests.handle(
    'DELETE bookmarks/insight',
    { query: z.object({ type, id: queryId }) },
    ({ userId, query, content }) => {
      checkItem(content, userId, query)
      deleteBookmark(database, userId, query.id)
      return true
    },
  )

  requests.handle('GET bookmarks/insight', pageQuery, ({ userId, query, content }) => {
    const mark = createMarker(database, userId)
    const { items, ...place } = cutPage(readBookmarks(database, userId, 'insight'), query.page)
    // The `!` relies on each stored id being in this content. `checkItem` ensures that when the
    // bookmark is added.
    return { bookmarks: items.map(id => mark(content.insights.get(id)!)), ...place }
  })

  requests.handle('GET bookmarks/stories', pageQuery, ({ userId, query, content }) => {
    const mark = createMarker(database, userId)
    const { items, ...place } = cutPage(readBookmarks(database, userId, 'story'), query.page)
    return { stories: items.map(id => describeStory(content.stories.get(id)!, content, mark)), ...place }
  })

  requests.handle('GET bookmarks/super-stories', pageQuery, ({ userId, query, content }) => {
    const mark = createMarker(database, userId)
    // Uses `readHabit` because `findLiveHabit` would throw, and one deleted habit would then fail
    // the whole list. An empty array makes `flatMap` drop the entry.
    const habits = readBookmarks(database, userId, 'super_story').flatMap(id => {
      const habit = readHabit(database, userId, habitIdOfSuperStory(id)!)
      return habit && !habit.isDeleted ? habit : []
    })
    // Cut only after deleted habits are gone, so that they leave no gaps in a page.
    const { items, ...place } = cutPage(habits, query.page)
    return { stories: items.map(habit => describeSuperStory(habit, content, mark)), ...place }
  })
}
