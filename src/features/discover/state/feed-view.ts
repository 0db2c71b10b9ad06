import { INSIGHT_BANNER, INSIGHT_TYPES } from './constants'
import type { FeedCarousel, FeedEntry, InsightItem, PageMap, StoryItem, SuperStoryItem } from './records'

const { ARTICLE, QUOTE, INFOGRAPHIC, REFLECTION_QUESTION, QUIZ, VIDEO, PODCAST, CAROUSEL } = INSIGHT_TYPES
const LISTED: string[] = [ARTICLE, QUOTE, INFOGRAPHIC, REFLECTION_QUESTION, QUIZ, VIDEO, PODCAST, CAROUSEL]
const CAROUSEL_MEMBERS: string[] = [ARTICLE, REFLECTION_QUESTION, QUIZ, VIDEO, PODCAST]
/** Types that open in the full-screen viewer. */
const FULL_SCREEN: string[] = [ARTICLE, QUIZ, VIDEO, PODCAST]

/** A banner in the list, between new and older content. */
type InsightBanner = { type: 'new_insights' }
export type ShownEntry = FeedEntry | InsightBanner

/** Loaded pages of the feed without a gap between them. */
export type FeedRun = {
  list: ShownEntry[]
  /** The items of the full-screen viewer. */
  fullList: InsightItem[]
  /** The highest and the lowest page. */
  from: number
  to: number
}

export type FeedView = {
  /** The run of each loaded page. */
  lists: Record<number, FeedRun>
  /** The last entry of the whole feed, shown below the list; null until page 0 is loaded. */
  last: FeedEntry | null
  /** The index of the last entry, counted as if it were still in the list. */
  lastIndex: number | null
  /** Loaded pages, the newest first. */
  pages: number[]
}

export const isGroup = (entry: { type: string }): entry is FeedCarousel => entry.type === CAROUSEL
export const isInsightBanner = (entry: { type: string }): entry is InsightBanner =>
  entry.type === INSIGHT_BANNER.NEW_INSIGHTS

/** A group of the feed shows only its articles: other types have no small card. */
export const isFeatured = ({ type }: InsightItem) => type === ARTICLE

const isFullScreen = ({ type }: InsightItem) => FULL_SCREEN.includes(type)
const getFullScreenItems = (entry: FeedEntry) => (isGroup(entry) ? entry.items : [entry]).filter(isFullScreen)

/** Converts a carousel of Today to the format of the viewer. */
export const toRun = (items: InsightItem[]): FeedRun => ({
  list: items.filter(({ type }) => CAROUSEL_MEMBERS.includes(type)),
  fullList: items.filter(isFullScreen),
  from: 0,
  to: 0,
})

const numberedGroups = new WeakMap<FeedCarousel, FeedCarousel>()

/** Returns the same object for an unchanged group, so that its row doesn't re-render. */
function numberGroup(group: FeedCarousel, number: number): FeedCarousel {
  const known = numberedGroups.get(group)
  if (known && known.id === (group.id ?? number)) return known
  const items = group.items.filter(({ type }) => CAROUSEL_MEMBERS.includes(type))
  const numbered = { id: number, ...group, items }
  numberedGroups.set(group, numbered)
  return numbered
}

/** Joins pages without a gap between them into runs. */
export function transformFeed(feed: PageMap): FeedView {
  const pages = Object.keys(feed)
    .map(Number)
    .sort((a, b) => b - a)
  const view: FeedView = { lists: {}, last: null, lastIndex: null, pages }
  let groups = 0
  for (const page of pages) {
    const entries = feed[page]
      .map(entry => (isGroup(entry) ? numberGroup(entry, ++groups) : entry))
      .filter(({ type }) => LISTED.includes(type))
    const run = (view.lists[page] = view.lists[page + 1] ?? { list: [], fullList: [], from: page, to: page })
    run.to = page
    run.fullList.push(...entries.flatMap(getFullScreenItems))
    if (page === 0) view.last = entries.pop() ?? null
    run.list.push(...entries)
    if (page === 0) view.lastIndex = run.list.length
  }
  if (pages.length) markEndOfNew(view.lists[pages[0]].list)
  return view
}

const isOld = (entry: ShownEntry) =>
  !isInsightBanner(entry) && !isGroup(entry) && entry.first_generation_active_day !== entry.day

function markEndOfNew(list: ShownEntry[]) {
  const end = list.findIndex(isOld)
  if (end >= 0) list.splice(end, 0, END_OF_NEW)
}

export const END_OF_NEW: InsightBanner = { type: INSIGHT_BANNER.NEW_INSIGHTS }

export const hasOnlyNewContent = (list: ShownEntry[]) => !list.some(isOld)

/** A visible item of a list with its index. */
export type ViewableEntry = { item: ShownEntry | StoryItem | SuperStoryItem; index: number | null }

/** The seen cards without banners. Only the first two cards of a group are visible before it is swiped. */
export const transformToViewableItem = (seen: ViewableEntry[]): ViewableEntry[] =>
  seen.flatMap(({ item, index }) => {
    if (isInsightBanner(item)) return []
    if (!isGroup(item) || !item.in_carousel) return { item, index }
    const visible = item.items.filter(isFeatured).slice(0, 2)
    return visible.map((member, place) => ({ item: member, index: place }))
  })
