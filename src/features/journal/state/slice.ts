/*
 * Holds the journal's part of the store and the actions that change it. Reducers write to Immer
 * drafts, so untouched pages and entries keep their identity, on which the memoised selectors
 * depend. One entry may stand in several lists, such as `all` and `habit/7`, so removing or
 * changing it goes through all of them. Storing a page is left to `storeReflections`, which also
 * ends the loading state of that list.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import { APP_ACTIONS_TYPES } from '@/core/app-status/slice'
import { mergeChanges } from '@/core/store/keep-unchanged'
import { prepareReducer } from '@/core/store/prepare-reducer'
import type { ReflectionFilter } from './constants'
import {
  getListKey,
  isEntry,
  storeReflections,
  type ChangedReflection,
  type EntryId,
  type ReflectionLists,
  type StoredReflections,
} from './reflection-lists'
import type { Diary, DiaryKind, HabitReflectionQuestions } from './records'

type JournalState = {
  /** Second questions by type and mood. */
  diaries: { [Kind in DiaryKind]?: Record<number, Diary> }
  /**
   * By the key from `getListKey`.
   */
  reflections: ReflectionLists
  /** Custom life spheres, the last used first. */
  spheres: { title: string }[]
  habitReflectionQuestions: HabitReflectionQuestions
  /** Questions that were answered, by catalogue habit id. */
  idAnsweredReflectionQuestion: Record<number, number[]>
  /** The server's count. */
  countOfReflections: number
}

const initialState: JournalState = {
  diaries: {},
  reflections: {},
  spheres: [],
  habitReflectionQuestions: {},
  idAnsweredReflectionQuestion: {},
  countOfReflections: 0,
}

type Loading = { isLoad: boolean; type?: ReflectionFilter | null; user_habit_id?: number | null }

/**
 * Returns the stored arrays themselves, not copies, so reducers can change them in place. Lists
 * that have no pages yet contribute nothing.
 */
const getPages = (lists: ReflectionLists) => Object.values(lists).flatMap(({ list = {} }) => Object.values(list))

const slice = createSlice({
  name: 'JOURNAL',
  initialState,
  reducers: {
    ADD_DIARY({ diaries }, { payload: { diary, type } }: PayloadAction<{ diary: Diary; type: DiaryKind }>) {
      // Keeps one question per mood; a later one for the same mood replaces it. Spreading also
      // works if nothing of this kind is stored yet.
      diaries[type] = { ...diaries[type], [diary.mood]: diary }
    },
    SET_REFLECTIONS(state, { payload }: PayloadAction<StoredReflections>) {
      state.reflections = storeReflections(state.reflections, payload)
    },
    REMOVE_REFLECTION({ reflections }, { payload }: PayloadAction<EntryId>) {
      for (const page of getPages(reflections)) {
        const index = page.findIndex(entry => isEntry(entry, payload))
        // Without the check, an index of -1 would remove the page's last entry. A page that
        // becomes empty stays as `[]`, so page numbers and `nextPage` remain valid.
        if (index >= 0) page.splice(index, 1)
      }
    },
    CHANGE_REFLECTION({ reflections }, { payload: { fields, ...id } }: PayloadAction<ChangedReflection>) {
      for (const entry of getPages(reflections).flat()) {
        if (!isEntry(entry, id)) continue
        // The date is kept twice, and both copies are needed: views of diaries read the one of the
        // entry, views of answers the one inside. The next line sets the inner one.
        entry.date = fields.date
        Object.assign(entry.users_diary ?? entry.users_insight_answer, fields)
      }
    },
    SET_LOAD_REFLECTIONS({ reflections }, { payload: { isLoad, ...list } }: PayloadAction<Loading>) {
      const key = getListKey(list.type, list.user_habit_id)
      // Keeps the loaded pages. A list that isn't stored yet is created with the flag alone, which
      // is why the loading code checks that a list exists before it resets the flag.
      reflections[key] = { ...reflections[key], isLoad }
    },
    ADD_SPHERES(state, { payload: titles }: PayloadAction<string[]>) {
      // Titles used again move to the front instead of appearing twice: with a, b, c stored,
      // adding c and d gives c, d, a, b.
      const others = state.spheres.filter(({ title }) => !titles.includes(title))
      state.spheres = [...titles.map(title => ({ title })), ...others]
    },
    SET_HABIT_REFLECTION_QUESTION(state, { payload }: PayloadAction<HabitReflectionQuestions>) {
      // The payload may cover a single habit, as after one is created, so the stored questions are
      // passed along too.
      state.habitReflectionQuestions = mergeChanges(state.habitReflectionQuestions, payload)
    },
    SET_ID_ANSWERED_QUESTION(
      { idAnsweredReflectionQuestion: answered },
      { payload: { habit_id, insight_id } }: PayloadAction<{ habit_id: number; insight_id: number }>,
    ) {
      // Repeated ids are not filtered out; readers only ask whether an id is included.
      answered[habit_id] = [...(answered[habit_id] ?? []), insight_id]
    },
    SET_COUNT_OF_REFLECTIONS(state, { payload }: PayloadAction<number>) {
      state.countOfReflections = payload
    },
  },
  extraReducers: builder =>
    // Resets persisted loading flags, because the app may have been closed during a request.
    builder.addCase(APP_ACTIONS_TYPES.SET_LOADING_COMPLETED, ({ reflections }) => {
      // With a leftover `true`, `fetchReflections` would merely postpone itself and
      // `fetchNextPageReflections` would return at once, with no running request to end that.
      for (const list of Object.values(reflections)) list.isLoad = false
    }),
})
export const journalReducer = prepareReducer(slice.reducer)
export const {
  SET_REFLECTIONS: setReflections,
  REMOVE_REFLECTION: removeReflection,
  CHANGE_REFLECTION: changeReflection,
  ADD_SPHERES: addSpheres,
  SET_HABIT_REFLECTION_QUESTION: setHabitReflectionQuestion,
  SET_ID_ANSWERED_QUESTION: setIdAnsweredReflectionQuestion,
  SET_COUNT_OF_REFLECTIONS: setCountOfReflections,
} = slice.actions

const { ADD_DIARY, SET_LOAD_REFLECTIONS } = slice.actions
export const addDiary = (diary: Diary, type: DiaryKind) => ADD_DIARY({ diary, type })
export const setLoadReflections = (isLoad: boolean, type?: ReflectionFilter | null, user_habit_id?: number | null) =>
  SET_LOAD_REFLECTIONS({ isLoad, type, user_habit_id })

export const getReflections = (state: AppState) => state.journal.reflections
export const getHabitReflectionQuestions = (state: AppState) => state.journal.habitReflectionQuestions
export const getIdAnsweredQuestions = (state: AppState) => state.journal.idAnsweredReflectionQuestion
/**
 * Shared, so that `getDiaries` returns the same object as long as nothing is loaded.
 */
const NO_DIARIES: Partial<Record<number, Diary>> = {}
/** The loaded second questions by mood. */
export const getDiaries = (state: AppState, kind: DiaryKind) => state.journal.diaries[kind] ?? NO_DIARIES
/** Custom life spheres. */
export const getSpheres = (state: AppState) => state.journal.spheres
export const getCountOfReflection = (state: AppState) => state.journal.countOfReflections
