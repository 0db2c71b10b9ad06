/*
 * Builds the lists of shared elements that animate between a card, or a link, and the page it
 * opens. Each exported builder derives a key from the item or habit, joins it to element roles to
 * form ids, and adds how each element animates. Elements with different roles on the two sides go
 * through `getIds`, which also receives `isSwapped`. The functions keep no state, so the ids match
 * only if the screens build theirs from the same key.
 */
import { IS_ANDROID } from '@/platform/device/os'
import {
  getIds,
  getItemKey,
  SHARED_ELEMENTS_ID as ID,
  type SharedElementEntry,
  type SharedElementRole,
} from './shared-elements'

/**
 * An entry without its ids, so that one look can serve many elements. Adding `align` spreads it
 * into a new object and leaves the constant as it is.
 */
type Look = Omit<SharedElementEntry, 'id' | 'otherId'>
type Item = Parameters<typeof getItemKey>[0]

const MOVE: Look = { animation: 'move' }
const FADE: Look = { animation: 'fade' }
const MOVE_CLIP: Look = { animation: 'move', resize: 'clip' }
const FADE_CLIP: Look = { animation: 'fade', resize: 'clip' }
const FADE_AS_IS: Look = { animation: 'fade', resize: 'none' }
const MOVE_STRETCH: Look = { animation: 'move', resize: 'stretch' }
const FADE_STRETCH: Look = { animation: 'fade', resize: 'stretch' }

/** Entries of one item. `same` is for elements with one role on both card and page, `pair` for those with two. */
const pairsOf = (key: string, isSwapped: boolean) => ({
  // One id serves both sides, so `isSwapped` has no effect here.
  same: (role: SharedElementRole, look: Look): SharedElementEntry => ({ id: role + key, ...look }),
  // The page's role comes first and the card's second; exchanging them would reverse the pair.
  pair: (onPage: SharedElementRole, onCard: SharedElementRole, look: Look): SharedElementEntry => ({
    ...getIds(onPage + key, onCard + key, isSwapped),
    ...look,
  }),
})

/**
 * Image and background each appear twice, once moving and once fading, so an id is not unique
 * within the list.
 */
function sharedInsightBaseSmall(key: string, isSwapped = false): SharedElementEntry[] {
  const { same, pair } = pairsOf(key, isSwapped)
  return [
    same(ID.IMAGE, MOVE_CLIP),
    same(ID.IMAGE, FADE_CLIP),
    same(ID.BADGE, FADE),
    same(ID.BG, { ...MOVE_STRETCH, align: 'center-top' }),
    same(ID.BG, { ...FADE_STRETCH, align: 'center-top' }),
    pair(ID.AQUARELLE, ID.EMPTY_PREVIEW, { ...FADE_CLIP, align: 'center-bottom' }),
    pair(ID.TEXT, ID.EMPTY_PREVIEW, { ...FADE_CLIP, align: 'center-top' }),
    pair(ID.INFO_BLOCK, ID.EMPTY, { ...FADE_AS_IS, align: 'right-top' }),
    same(ID.TITLE, FADE),
  ]
}

/**
 * Differs from the small card in that the text has the same role on both sides, the card's icon
 * has a counterpart, and the background only moves.
 */
function sharedInsightBaseLarge(key: string, isSwapped = false): SharedElementEntry[] {
  const { same, pair } = pairsOf(key, isSwapped)
  return [
    same(ID.IMAGE, MOVE_CLIP),
    same(ID.IMAGE, FADE_CLIP),
    pair(ID.EMPTY_PREVIEW, ID.ICON, { ...FADE_CLIP, align: 'left-bottom' }),
    same(ID.BADGE, FADE),
    same(ID.BG, { ...MOVE_CLIP, align: 'center-top' }),
    pair(ID.AQUARELLE, ID.EMPTY, { ...FADE_CLIP, align: 'center-top' }),
    same(ID.TEXT, { ...FADE_CLIP, align: 'center-top' }),
    pair(ID.INFO_BLOCK, ID.EMPTY, { ...FADE_AS_IS, align: 'right-top' }),
    same(ID.TITLE, FADE),
  ]
}

/**
 * Without `fromSmall` the large card is assumed.
 */
export const sharedInsightBase = (item: Item, fromSmall?: boolean, isSwapped = false) =>
  (fromSmall ? sharedInsightBaseSmall : sharedInsightBaseLarge)(getItemKey(item), isSwapped)

/**
 * The button's id carries no item key, unlike its counterpart on the card, so it is the same for
 * every quiz.
 */
export const sharedQuiz = (item: Item, fromSmall = false, isSwapped = false): SharedElementEntry[] => [
  ...sharedInsightBase(item, fromSmall, isSwapped),
  { ...getIds(ID.BUTTON, ID.EMPTY + getItemKey(item), isSwapped), ...FADE_AS_IS, align: 'center-top' },
]

/** A story links to an article without showing its card, so all elements of the article start at the link. */
export function sharedArticleFromStory(article: Item, isSwapped = false): SharedElementEntry[] {
  // The article's side has a role and key, while the story's side is the same constant for all
  // entries.
  const fromStory = (role: SharedElementRole, look: Look): SharedElementEntry => ({
    ...getIds(role + getItemKey(article), ID.ARTICLE_FROM_STORY, isSwapped),
    ...look,
  })
  const fromTop: Look = { ...FADE_CLIP, align: 'center-top' }
  return [
    fromStory(ID.IMAGE, fromTop),
    fromStory(ID.BG, fromTop),
    fromStory(ID.BADGE, { ...FADE_AS_IS, align: 'left-bottom' }),
    fromStory(ID.TEXT, fromTop),
    fromStory(ID.TITLE, fromTop),
    fromStory(ID.INFO_BLOCK, { ...FADE_AS_IS, align: 'right-top' }),
  ]
}

export function sharedVideo(item: Item, isSwapped = false): SharedElementEntry[] {
  const { pair } = pairsOf(getItemKey(item), isSwapped)
  // Both entries join the page's video to the card's image: one moves it while the other fades it.
  return [pair(ID.VIDEO, ID.IMAGE, MOVE_STRETCH), pair(ID.VIDEO, ID.IMAGE, FADE_STRETCH)]
}

/** The id of a story's round picture. It contains the row (`place`), because two rows can show the same story. */
export const getStoryImageId = (story: Item, place?: string | null) =>
  ID.IMAGE + (place ? `/${place}` : '') + getItemKey(story)

/**
 * The page's id leaves out the row and the card's includes it: for the place "a" the card has "/a"
 * between role and key. Without a place both ids are equal. A disabled transition gets an empty
 * list.
 */
export function sharedStory(item: Item, place?: string | null, isSwapped = false, isDisabled = false) {
  if (isDisabled) return []
  const ids = getIds(getStoryImageId(item), getStoryImageId(item, place), isSwapped)
  return [
    { ...ids, ...MOVE_STRETCH },
    { ...ids, ...FADE, resize: 'auto' },
  ] satisfies SharedElementEntry[]
}

export type SharedHabitParams = {
  habitId: number
  /**
   * Only "routine" makes a difference here: it adds the share element.
   */
  type?: string
  /** Distinguishes the cards of one habit in different lists. */
  keyShare?: string
  /**
   * Affects only the label on the card; the page's label depends on the other two flags.
   */
  fromTop?: boolean
  hasNewLabel?: boolean
  hasTopLabel?: boolean
}

export function sharedHabit(params: SharedHabitParams, isSwapped = false): SharedElementEntry[] {
  // The defaults replace only undefined values. Habit 12 without a `keyShare` gets the key "/12",
  // so two lists showing that habit need different values to keep their ids apart.
  const { habitId, type, keyShare = String(habitId), fromTop, hasNewLabel = false, hasTopLabel = false } = params
  const { same, pair } = pairsOf(`/${keyShare}`, isSwapped)
  // In the list of top habits the cards have no "top" label, but the page has one.
  const hasCardLabel = hasNewLabel || (hasTopLabel && !fromTop)
  // The card's label and the page's label are separate pairs, each with an empty element opposite.
  // With `hasTopLabel` and `fromTop` set and no new label, the card's pair is left out and the
  // page's pair stays.
  const entries: (SharedElementEntry | false)[] = [
    same(ID.PREVIEW, MOVE),
    same(ID.ICON, MOVE),
    pair(ID.EMPTY_PREVIEW, ID.BADGE, { ...FADE_CLIP, align: 'right-top' }),
    pair(ID.HEADER, ID.EMPTY_PREVIEW, { ...FADE_CLIP, align: 'right-top' }),
    same(ID.BG, MOVE),
    IS_ANDROID && same(ID.BG, { ...FADE_STRETCH, align: 'center-top' }),
    pair(ID.AQUARELLE, ID.EMPTY_BG, { ...FADE_STRETCH, align: 'center-bottom' }),
    hasCardLabel && pair(ID.EMPTY_LABEL, ID.LABEL_FROM, FADE_AS_IS),
    (hasNewLabel || hasTopLabel) && pair(ID.LABEL_TO, ID.EMPTY_LABEL, FADE_AS_IS),
    same(ID.TITLE, FADE),
    type === 'routine' && pair(ID.SHARE, ID.EMPTY_LABEL, { ...FADE_CLIP, align: 'right-bottom' }),
    same(ID.INFO_BLOCK, { ...FADE_CLIP, align: 'left-top' }),
    pair(ID.EMPTY, ID.JOBS, { ...FADE_AS_IS, align: 'right-top' }),
    { ...getIds(`${ID.BUTTON}/${keyShare}`, ID.EMPTY_BUTTON, isSwapped), ...FADE },
  ]
  // Conditions that don't hold leave `false` in the list; it is dropped here, and the order of the
  // rest is kept.
  return entries.filter(entry => entry !== false)
}
