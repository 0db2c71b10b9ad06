import type { AppAction, AppState } from '@/app/store/state'
import { APP_ACTIONS_TYPES } from '@/core/app-status/slice'
import { keepUnchanged } from '@/core/store/keep-unchanged'
import { ROOT_ACTIONS_TYPES } from '@/core/store/root-actions'
import type { ReflectionFilter } from './constants'
import {
  changeInLists,
  getListKey,
  removeFromLists,
  storeReflections,
  type ChangedReflection,
  type EntryId,
  type ReflectionLists,
  type StoredReflections,
} from './reflection-lists'
import type { Diary, DiaryKind, HabitReflectionQuestions } from './records'

export type JournalState = {
  /** Second questions by type and mood. */
  diaries: { [Kind in DiaryKind]?: Record<number, Diary> }
  reflections: ReflectionLists
  /** Custom life spheres, the last used first. */
  spheres: { title: string }[]
  habitReflectionQuestions: HabitReflectionQuestions
  /** Questions that were answered, by catalogue habit id. */
  idAnsweredReflectionQuestion: Record<number, number[]>
  /** The server's count. */
  countOfReflections: number
}

const initialJournalState: JournalState = {
  diaries: {},
  reflections: {},
  spheres: [],
  habitReflectionQuestions: {},
  idAnsweredReflectionQuestion: {},
  countOfReflections: 0,
}

const JOURNAL_ACTION_TYPES = {
  ADD_DIARY: 'JOURNAL/ADD_DIARY',
  SET_REFLECTIONS: 'JOURNAL/SET_REFLECTIONS',
  REMOVE_REFLECTION: 'JOURNAL/REMOVE_REFLECTION',
  CHANGE_REFLECTION: 'JOURNAL/CHANGE_REFLECTION',
  SET_LOAD_REFLECTIONS: 'JOURNAL/SET_LOAD_REFLECTIONS',
  ADD_SPHERES: 'JOURNAL/ADD_SPHERES',
  SET_HABIT_REFLECTION_QUESTION: 'JOURNAL/SET_HABIT_REFLECTION_QUESTION',
  SET_ID_ANSWERED_QUESTION: 'JOURNAL/SET_ID_ANSWERED_QUESTION',
  SET_COUNT_OF_REFLECTIONS: 'JOURNAL/SET_COUNT_OF_REFLECTIONS',
} as const

const T = JOURNAL_ACTION_TYPES

type Loading = { isLoad: boolean; type?: ReflectionFilter | null; user_habit_id?: number | null }
type AnsweredQuestion = { habit_id: number; insight_id: number }

export function journalReducer(state = initialJournalState, { type, payload }: AppAction): JournalState {
  switch (type) {
    case T.ADD_DIARY: {
      const { diary, type: kind } = payload as { diary: Diary; type: DiaryKind }
      return { ...state, diaries: { ...state.diaries, [kind]: { ...state.diaries[kind], [diary.mood]: diary } } }
    }
    case T.SET_REFLECTIONS:
      return { ...state, reflections: storeReflections(state.reflections, payload as StoredReflections) }
    case T.REMOVE_REFLECTION:
      return { ...state, reflections: removeFromLists(state.reflections, payload as EntryId) }
    case T.CHANGE_REFLECTION:
      return { ...state, reflections: changeInLists(state.reflections, payload as ChangedReflection) }
    case T.SET_LOAD_REFLECTIONS: {
      const { isLoad, ...list } = payload as Loading
      const key = getListKey(list.type, list.user_habit_id)
      return { ...state, reflections: { ...state.reflections, [key]: { ...state.reflections[key], isLoad } } }
    }
    case T.ADD_SPHERES: {
      const titles = payload as string[]
      const others = state.spheres.filter(({ title }) => !titles.includes(title))
      return { ...state, spheres: [...titles.map(title => ({ title })), ...others] }
    }
    case T.SET_HABIT_REFLECTION_QUESTION: {
      const questions = { ...state.habitReflectionQuestions, ...(payload as HabitReflectionQuestions) }
      return keepUnchanged(state, { ...state, habitReflectionQuestions: questions })
    }
    case T.SET_ID_ANSWERED_QUESTION:
      return { ...state, idAnsweredReflectionQuestion: addAnswered(state, payload as AnsweredQuestion) }
    case T.SET_COUNT_OF_REFLECTIONS:
      return { ...state, countOfReflections: payload as number }
    // Resets persisted loading flags, because the app may have been closed during a request.
    case APP_ACTIONS_TYPES.SET_LOADING_COMPLETED:
      return { ...state, reflections: withoutLoading(state.reflections) }
    case ROOT_ACTIONS_TYPES.MIGRATION:
      return { ...state }
    default:
      return state
  }
}

function addAnswered({ idAnsweredReflectionQuestion: answered }: JournalState, of: AnsweredQuestion) {
  return { ...answered, [of.habit_id]: [...(answered[of.habit_id] ?? []), of.insight_id] }
}

const withoutLoading = (lists: ReflectionLists): ReflectionLists =>
  Object.fromEntries(Object.entries(lists).map(([key, list]) => [key, { ...list, isLoad: false }]))

export const addDiary = (diary: Diary, type: DiaryKind) => ({ type: T.ADD_DIARY, payload: { diary, type } })
export const setReflections = (payload: StoredReflections) => ({ type: T.SET_REFLECTIONS, payload })
export const removeReflection = (payload: EntryId) => ({ type: T.REMOVE_REFLECTION, payload })
export const changeReflection = (payload: ChangedReflection) => ({ type: T.CHANGE_REFLECTION, payload })
export const setLoadReflections = (isLoad: boolean, type?: ReflectionFilter | null, user_habit_id?: number | null) => ({
  type: T.SET_LOAD_REFLECTIONS,
  payload: { isLoad, type, user_habit_id },
})
export const addSpheres = (payload: string[]) => ({ type: T.ADD_SPHERES, payload })
export const setHabitReflectionQuestion = (payload: HabitReflectionQuestions) => ({
  type: T.SET_HABIT_REFLECTION_QUESTION,
  payload,
})
export const setIdAnsweredReflectionQuestion = (payload: AnsweredQuestion) => ({
  type: T.SET_ID_ANSWERED_QUESTION,
  payload,
})
export const setCountOfReflections = (payload: number) => ({ type: T.SET_COUNT_OF_REFLECTIONS, payload })

export const getReflections = (state: AppState) => state.journal.reflections
export const getHabitReflectionQuestions = (state: AppState) => state.journal.habitReflectionQuestions
export const getIdAnsweredQuestions = (state: AppState) => state.journal.idAnsweredReflectionQuestion
const NO_DIARIES: Partial<Record<number, Diary>> = {}
/** The loaded second questions by mood. */
export const getDiaries = (state: AppState, kind: DiaryKind) => state.journal.diaries[kind] ?? NO_DIARIES
/** Custom life spheres. */
export const getSpheres = (state: AppState) => state.journal.spheres
export const getCountOfReflection = (state: AppState) => state.journal.countOfReflections
