import type { AppThunk } from '@/app/store/state'
import { createAnswerOrder } from '@/core/store/answer-order'
import { keepUnchanged } from '@/core/store/keep-unchanged'
import { REFLECTION_TYPES_REQUESTS, type ReflectionFilter } from './constants'
import { getListKey, type ReflectionList } from './reflection-lists'
import type { Diary, DiaryKind, JournalPage } from './records'
import { diariesApi, journalApi } from './requests'
import { addDiary, getReflections, setLoadReflections, setReflections } from './slice'

const { ALL, DELETED_HABIT } = REFLECTION_TYPES_REQUESTS

/** A page with fewer entries does not fill a screen. */
const FULL_PAGE = 5

/** For each list: an answer that was asked for before a deletion would bring the entry back. */
const order = createAnswerOrder<string>()

/** Lists that were to be loaded afresh while an older page of theirs was on its way. */
const postponed = new Set<string>()

export const getPage = (type: ReflectionFilter, user_habit_id: number | null, page?: number) =>
  journalApi.getReflectionsAPI({ type: type === ALL ? undefined : type, user_habit_id, page })

/**
 * Loads a list from its newest entries on. With `keepsPlace` the older pages stay if nothing has changed, so that
 * whoever comes back finds the place left.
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

/** Whether the list begins with this page, and has all that was to follow it. */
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
      // The list has begun anew meanwhile, and this page would leave a gap in it.
      if (getList()?.nextPage !== nextPage) return
      dispatch(setReflections({ reflections, page, type, user_habit_id, clearNextPages }))
    } finally {
      // Whoever has signed out meanwhile has no such list any more.
      if (getList()) dispatch(setLoadReflections(false, type, user_habit_id))
      const isWanted = postponed.delete(key) && getList()
      if (isWanted) void dispatch(fetchReflections(type, user_habit_id)).catch(() => undefined)
    }
  }

/** After a deletion: what is on its way still has the entry. */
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
