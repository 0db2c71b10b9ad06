import type { Database } from './database.ts'

/**
 * Returns a function that adds likes and bookmarks to an item. All lists need it, because the app copies items between
 * lists.
 */
export function createMarker(database: Database, userId: number) {
  const liked = new Set(
    database.lists<[number]>`select insight_id from likes where user_id = ${userId}`.map(([id]) => id),
  )
  const saved = new Set(
    database.lists<[number]>`select insight_id from bookmarks where user_id = ${userId}`.map(([id]) => id),
  )
  return <Item extends { id: number; likes_count: number }>(item: Item) => {
    const { count } = database.get<{ count: number }>`
      select count(*) as count from likes where insight_id = ${item.id}`!
    return {
      ...item,
      likes_count: item.likes_count + count,
      is_liked: liked.has(item.id),
      in_bookmarks: saved.has(item.id),
    }
  }
}

export type Marker = ReturnType<typeof createMarker>

export function setLike(database: Database, userId: number, insightId: number, isLiked: boolean) {
  if (isLiked) database.run`insert or ignore into likes (user_id, insight_id) values (${userId}, ${insightId})`
  else database.run`delete from likes where user_id = ${userId} and insight_id = ${insightId}`
}

export function addBookmark(database: Database, userId: number, type: string, insightId: number) {
  database.run`insert or ignore into bookmarks (user_id, type, insight_id) values (${userId}, ${type}, ${insightId})`
}

export function deleteBookmark(database: Database, userId: number, insightId: number) {
  database.run`delete from bookmarks where user_id = ${userId} and insight_id = ${insightId}`
}

/** Ids in the order in which they were saved. */
export function readBookmarks(database: Database, userId: number, list: 'insight' | 'story' | 'super_story') {
  return database.lists<[number]>`
    select insight_id from bookmarks
    where user_id = ${userId} and iif(type in ('story', 'super_story'), type, 'insight') = ${list} order by id`.map(
    ([id]) => id,
  )
}
