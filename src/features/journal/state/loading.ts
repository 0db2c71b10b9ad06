import type { AppThunk } from '@/app/store/state'
import { createAnswerOrder } from '@/core/store/answer-order'
import { keepUnchanged } from '@/core/store/keep-unchanged'
import { REFLECTION_TYPES_REQUESTS, type ReflectionFilter } from './constants'
import { getListKey, type ReflectionList } from './reflection-lists'
import type { Diary, DiaryKind, JournalPage } from './records'
import { diariesApi, journalApi } from './requests'
import { addDiary, getReflections, setLoadReflections, setReflections } from './slice'

const { ALL, DELETED_HABIT } = REFLECTION_TYPES_REQUESTS

/** A page with fewer entries doesn't fill a screen, so the next one is loaded too. */
const FULL_PAGE = 5

/** Orders responses per list: one that was requested before a deletion would restore the entry. */
const order = createAnswerOrder<string>()

/** Lists to reload after the running request of an older page. */
const postponed = new Set<string>()

export const getPage = (type: ReflectionFilter, user_habit_id: number | null, page?: number) =>
  journalApi.getReflectionsAPI({ type: type === ALL ? undefined : type, user_habit_id, page })

/**
 * Loads the newest page of a list. With `keepsPlace` older pages are kept if nothing has changed, which preserves the
 * scroll position.
 */
export const fetchReflections =
  (type: ReflectionFilter = ALL, user_habit_id: number | null = null, keepsPlace = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const key = getListKey(type, user_habit_id)
    if (getReflections(getState())[key]?.isLoad) {
      postponed.add(key)
      return
    }
    const isNewest = order.ask()
    const answer = await getPage(type, user_habit_id)
    if (!isNewest(key)) return
    const { data: reflections, page } = answer
    const isFull = reflections.length >= FULL_PAGE || page === 0
    const before = getReflections(getState())[key]
    if (keepsPlace && isKnown(before, answer)) return
    dispatch(setReflections({ reflections, page, type, user_habit_id, clear: isFull, clearPrevPages: true }))
    if (!isFull) void dispatch(fetchNextPageReflections(type, user_habit_id, true)).catch(() => undefined)
  }

/** Whether the list already starts with this page, and is loaded as far as needed. */
function isKnown({ list = {} }: ReflectionList = { isLoad: false }, { data, page }: JournalPage) {
  const newest = Math.max(...Object.keys(list).map(Number))
  const isComplete = data.length >= FULL_PAGE || page === 0 || page - 1 in list
  return newest === page && isComplete && keepUnchanged(list[page], data) === list[page]
}

/** Loads the next older page. `clearNextPages` drops stored ones that are older still. */
export const fetchNextPageReflections =
  (
    type: ReflectionFilter = ALL,
    user_habit_id: number | null = null,
    clearNextPages = false,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const key = getListKey(type, user_habit_id)
    const getList = (): ReflectionList | undefined => getReflections(getState())[key]
    const { isLoad, nextPage = -1 } = getList() ?? {}
    if (isLoad || nextPage < 0) return
    dispatch(setLoadReflections(true, type, user_habit_id))
    try {
      const { data: reflections, page } = await getPage(type, user_habit_id, nextPage)
      // The list was reloaded meanwhile, and this page would leave a gap.
      if (getList()?.nextPage !== nextPage) return
      dispatch(setReflections({ reflections, page, type, user_habit_id, clearNextPages }))
    } finally {
      // The list may no longer exist, because the person has signed out meanwhile.
      if (getList()) dispatch(setLoadReflections(false, type, user_habit_id))
      const isWanted = postponed.delete(key) && getList()
      if (isWanted) void dispatch(fetchReflections(type, user_habit_id)).catch(() => undefined)
    }
  }

/** Ignores running requests after a deletion, because their responses still contain the entry. */
export const forgetRunningLoads = (): AppThunk => (_dispatch, getState) =>
  Object.keys(getReflections(getState())).forEach(order.change)

export const fetchHasReflectionOfDeletedHabits = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  await dispatch(fetchReflections(DELETED_HABIT))
  const { list = {} } = getReflections(getState())[DELETED_HABIT] ?? {}
  const newest = Math.max(...Object.keys(list).map(Number))
  return Boolean(list[newest]?.length)
}

/** The second question for a mood. */
export const fetchDiary =
  (type: DiaryKind, mood: number, isMissed = false): AppThunk<Promise<Diary>> =>
  async dispatch => {
    const diary = await diariesApi.getDiariesAPI(type, mood, isMissed)
    dispatch(addDiary(diary, type))
    return diary
  }
