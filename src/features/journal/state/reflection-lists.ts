import type { ReflectionFilter } from './constants'
import type { ReflectionRecord, UserDiary, UserInsightAnswer } from './records'

/** The loaded part of a list. Before the first page is loaded it may only contain `isLoad`. */
export type ReflectionList = {
  type?: ReflectionFilter | null
  user_habit_id?: number | null
  /** By page number. */
  list?: Record<number, ReflectionRecord[]>
  isLoad: boolean
  /** The next older page; -1 if there is none. */
  nextPage?: number
}
export type ReflectionLists = Record<string, ReflectionList>

export type StoredReflections = {
  reflections: ReflectionRecord[]
  page: number
  type?: ReflectionFilter | null
  user_habit_id?: number | null
  /** Removes all stored pages first. */
  clear?: boolean
  /** Removes older pages. */
  clearNextPages?: boolean
  /** Removes newer pages. */
  clearPrevPages?: boolean
}

export const getListKey = (type?: ReflectionFilter | null, user_habit_id?: number | null) =>
  type === 'habit' ? `habit/${user_habit_id}` : (type ?? 'all')

export function storeReflections(lists: ReflectionLists, stored: StoredReflections): ReflectionLists {
  const { reflections, page, type = null, user_habit_id = null, clear, clearNextPages, clearPrevPages } = stored
  const key = getListKey(type, user_habit_id)
  const before = lists[key]
  const isKept = (old: number) => !clear && !(clearNextPages && old < page) && !(clearPrevPages && old > page)
  const kept = Object.entries(before?.list ?? {}).filter(([old]) => isKept(Number(old)))
  const list: ReflectionList = {
    type: before?.type ?? type,
    user_habit_id: before?.user_habit_id ?? user_habit_id,
    list: { ...Object.fromEntries(kept), [page]: reflections },
    isLoad: false,
    nextPage: page - 1,
  }
  return { ...lists, [key]: list }
}

/** Names a diary or an answer, whose ids are only unique within their category. */
export type EntryId = { category: ReflectionRecord['type']; id: number }

export const isEntry = (entry: ReflectionRecord, { category, id }: EntryId) =>
  entry.type === category && (entry.users_diary ?? entry.users_insight_answer).id === id

/** Fields of the diary or the answer. The entry itself has the date, too. */
export type ChangedReflection = EntryId & { fields: { date: string } & Partial<UserDiary & UserInsightAnswer> }
