/*
 * Answers requests for the feed, the time of its last update and two carousels. The content holds
 * the order of items as ids; handlers look these up among the insights and pass each item through
 * a marker created per request for the user. The carousel for habits takes its items from the
 * whole feed instead and chooses a few for each habit.
 */
import * as z from 'zod'
import type { Backend } from '../backend.ts'
import type { Insight } from '../content/feed-records.ts'
import type { Content } from '../content/library.ts'
import { readLiveHabits } from '../data/habits.ts'
import { createMarker, type Marker } from '../data/insights.ts'
import { readLastUpdate } from '../data/settings.ts'
import { toLocalDatetime } from '../rules/days.ts'
import { queryNumber } from './fields.ts'
import type { Requests } from './requests.ts'

const HABIT_TYPES = ['article', 'podcast', 'video', 'quiz', 'reflection_question']
const ITEMS_PER_HABIT = 5

export function feedRequests(requests: Requests, { database }: Backend) {
  requests.handle('GET feed', { query: z.object({ page: queryNumber.optional() }) }, ({ userId, query, content }) => {
    const { pages } = content.feed
    // Without a page, Infinity makes the minimum fall on the last page, and a number that is too
    // high ends there too. With 3 pages, none and 7 both give 2, while 0 stays 0. The feed must
    // have at least one page.
    const page = Math.min(query.page ?? Infinity, pages.length - 1)
    const mark = createMarker(database, userId)
    // An entry is either one id or a list of ids, which is answered as a group with its own items.
    const feed = pages[page]!.map(entry =>
      typeof entry === 'number'
        ? mark(content.insights.get(entry)!)
        : { id: groupIdOf(entry), in_carousel: true, items: markAll(entry, content, mark) },
    )
    return { feed, page, count: pages.length }
  })

  requests.handle('GET feed/last-update', {}, ({ session }) => ({
    last_update: toLocalDatetime(readLastUpdate(database), session.time_zone),
  }))

  requests.handle('GET carousel', {}, ({ userId, content }) =>
    markAll(content.feed.carousel, content, createMarker(database, userId)),
  )

  requests.handle('GET habits/carousel', {}, ({ userId, content }) => {
    const mark = createMarker(database, userId)
    const items = listFeed(content)
      .filter(item => HABIT_TYPES.includes(item.type))
      .map(mark)
    const habits = readLiveHabits(database, userId)
    // A habit without a preset is looked up under 0. Where the lookup finds nothing, the habit
    // joins the group of the undefined category.
    const byCategory = Map.groupBy(habits, ({ row }) => content.catalogue.get(row.habit_id ?? 0)?.category_id)
    return Object.fromEntries(
      [...byCategory].flatMap(([category, alike]) => {
        const chosen = chooseItems(items, category)
        // Habits of one category share the chosen items, so each item is copied before it gets the
        // id of its habit.
        return alike.map(({ row: { id } }) => [id, chosen.map(item => ({ ...item, user_link_habit_id: id }))])
      }),
    )
  })
}

function markAll(ids: number[], content: Content, mark: Marker) {
  return ids.map(id => mark(content.insights.get(id)!))
}

/** The id of a group is that of its first item, rounded down to a hundred. No item has such an id. */
function groupIdOf(ids: number[]) {
  return Math.floor(ids[0]! / 100) * 100
}

function listFeed({ feed, insights }: Content): Insight[] {
  // The last page comes first, and groups are dissolved into their items: [[1, [2, 3]], [4]] gives
  // 4, 1, 2, 3. The reversal makes a copy, because the content outlives the request.
  return feed.pages
    .toReversed()
    .flat(2)
    .map(id => insights.get(id)!)
}

/** Items of the category come first. */
function chooseItems<Item extends Insight>(items: Item[], category?: number) {
  // Without the check for undefined, items that have no category themselves would count as
  // fitting.
  const fits = (item: Item) => category !== undefined && item.habit_category_id === category
  // Both filters keep the order of the feed and no item passes both. Two fitting items are
  // followed by three others.
  return [...items.filter(fits), ...items.filter(item => !fits(item))].slice(0, ITEMS_PER_HABIT)
}
