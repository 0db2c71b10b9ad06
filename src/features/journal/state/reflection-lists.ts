import type { ReflectionFilter } from './constants'
import type { ReflectionRecord } from './records'

/** One list of the journal, as far as it is loaded. Before its first page has come it may hold `isLoad` alone. */
export type ReflectionList = {
  type?: ReflectionFilter | null
  user_habit_id?: number | null
  /** By page number. */
  list?: Record<number, ReflectionRecord[]>
  isLoad: boolean
  /** The next older page; below 0 there is none. */
  nextPage?: number
}
export type ReflectionLists = Record<string, ReflectionList>

export type StoredReflections = {
  reflections: ReflectionRecord[]
  page: number
  type?: ReflectionFilter | null
  user_habit_id?: number | null
  /** Drops every page stored before. */
  clear?: boolean
  /** Drops those older than this one. */
  clearNextPages?: boolean
  /** Drops those newer than this one. */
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

const mapValues = <Value, Result>(record: Record<string, Value>, change: (value: Value) => Result) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, change(value)]))

/** Diary entries and answers are numbered apart: only with its kind does the id name one of them. */
export type RemovedReflection = { category: ReflectionRecord['type']; id: number }

/** Pages that do not hold the entry stay the same objects, so that they are not drawn again. */
export function removeFromLists(lists: ReflectionLists, { category, id }: RemovedReflection): ReflectionLists {
  const isRemoved = (entry: ReflectionRecord) =>
    entry.type === category && (entry.users_diary ?? entry.users_insight_answer)?.id === id
  const clean = (page: ReflectionRecord[]) => (page.some(isRemoved) ? page.filter(entry => !isRemoved(entry)) : page)
  return mapValues(lists, list => (list.list ? { ...list, list: mapValues(list.list, clean) } : list))
}
