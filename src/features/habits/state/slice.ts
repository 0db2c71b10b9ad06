import type { UnknownAction } from '@reduxjs/toolkit'
import { DATE_TIME_FULL_FORMAT } from '@/core/dates/constants'
import { formatDate, today } from '@/core/dates/date'
import { keepUnchanged } from '@/core/store/keep-unchanged'
import { ROOT_ACTIONS_TYPES } from '@/core/store/root-actions'
import { openList, type NewBadges } from './new-badges'
import type {
  CustomIcon,
  HabitCategory,
  HabitsByCategory,
  UserHabit,
  UserHabitDraft,
  VisualMotivationPic,
} from './records'
import { habitsActionTypes, type HabitsAction } from './slice-actions'

type HabitsState = {
  /** By ascending `order`. */
  categories: HabitCategory[]
  habits: HabitsByCategory
  routines: HabitsByCategory
  /** Includes deleted habits. */
  userHabits: Record<number, UserHabit>
  userHabitDraft: UserHabitDraft | null
  customIcons: CustomIcon[]
  /** The habit that Today should scroll to and select. */
  idHabitForChoice: number | null
  withAnimation: boolean
  visualMotivationPics: VisualMotivationPic[]
  onboardingHabits: number[]
  topHabits: number[]
  topRoutines: number[]
  /** How often all slots of a habit were completed on a day. */
  countFullCompletions: number
  /** The latest habits and days that were counted. */
  countedCompletions: string[]
  /** Set in the developer tools: new habits take this version of their course. */
  baseCourseVersionForTest: number | null
  newHabits: NewBadges
  newRoutines: NewBadges
  lastOpenSelectHabits: string | null
  lastOpenSelectRoutines: string | null
  lastGenerateDateForTopRoutines: string | null
}

const initialHabitsState: HabitsState = {
  categories: [],
  habits: {},
  routines: {},
  userHabits: {},
  userHabitDraft: null,
  customIcons: [],
  idHabitForChoice: null,
  withAnimation: false,
  visualMotivationPics: [],
  onboardingHabits: [],
  topHabits: [],
  topRoutines: [],
  countFullCompletions: 0,
  countedCompletions: [],
  baseCourseVersionForTest: null,
  newHabits: {},
  newRoutines: {},
  lastOpenSelectHabits: null,
  lastOpenSelectRoutines: null,
  lastGenerateDateForTopRoutines: null,
}

/** Stores loaded data. Returns the same state if nothing has changed. */
const replace = (state: HabitsState, loaded: Partial<HabitsState>) => keepUnchanged(state, { ...state, ...loaded })

/** Ignores unknown habits, because the fields alone are no complete record. */
function withFields(state: HabitsState, fields: Partial<UserHabit> & { id: number }) {
  const habit = state.userHabits[fields.id]
  return habit ? replace(state, { userHabits: { ...state.userHabits, [fields.id]: { ...habit, ...fields } } }) : state
}

/** Enough, because older days are rarely checked again and only the first few completions matter. */
const REMEMBERED_COMPLETIONS = 50

function countFullCompletion(state: HabitsState, habitAndDay: string): HabitsState {
  const { countFullCompletions, countedCompletions } = state
  if (countedCompletions.includes(habitAndDay)) return state
  return {
    ...state,
    countFullCompletions: countFullCompletions + 1,
    countedCompletions: [...countedCompletions, habitAndDay].slice(-REMEMBERED_COMPLETIONS),
  }
}

export function habitsReducer(state = initialHabitsState, anyAction: UnknownAction): HabitsState {
  const action = anyAction as HabitsAction | { type: typeof ROOT_ACTIONS_TYPES.MIGRATION }
  switch (action.type) {
    case habitsActionTypes.CREATE_USER_HABIT_DRAFT:
      return { ...state, userHabitDraft: { ...action.payload } }
    case habitsActionTypes.UPDATE_USER_HABIT_DRAFT:
      return { ...state, userHabitDraft: { ...state.userHabitDraft, ...action.payload } }
    case habitsActionTypes.INCREMENT_FULL_COMPLETIONS:
      return countFullCompletion(state, action.payload)
    case habitsActionTypes.ADD_USER_HABIT:
      return { ...state, userHabits: { ...state.userHabits, [action.payload.id]: action.payload } }
    case habitsActionTypes.EDIT_USER_HABIT:
      return withFields(state, action.payload)
    case habitsActionTypes.SET_USER_HABITS:
      return replace(state, { userHabits: Object.fromEntries(action.payload.map(habit => [habit.id, habit])) })
    case habitsActionTypes.SET_HABITS_ROUTINES_CATEGORIES:
      return replace(state, action.payload)
    case habitsActionTypes.SET_ID_HABIT_CHOICE:
      return {
        ...state,
        idHabitForChoice: action.payload.userHabitId,
        withAnimation: action.payload.withAnimation,
      }
    case habitsActionTypes.SET_HABITS_CUSTOM_ICONS:
      return replace(state, { customIcons: action.payload })
    case habitsActionTypes.SET_VISUAL_MOTIVATION_PICS:
      return replace(state, { visualMotivationPics: action.payload })
    case habitsActionTypes.DELETE_USER_HABIT: {
      const deleted_at = formatDate(new Date(), DATE_TIME_FULL_FORMAT)
      return withFields(state, { id: action.payload.id, is_deleted: true, deleted_at })
    }
    case habitsActionTypes.SET_ONBOARDING_HABITS:
      return replace(state, { onboardingHabits: action.payload })
    case habitsActionTypes.SET_BASE_COURSE_VERSION_FOR_TEST:
      return { ...state, baseCourseVersionForTest: action.payload }
    case habitsActionTypes.SET_TOP_HABITS:
      return replace(state, { topHabits: action.payload })
    case habitsActionTypes.SET_TOP_ROUTINES:
      return { ...state, topRoutines: action.payload, lastGenerateDateForTopRoutines: today() }
    case habitsActionTypes.UPDATE_OPEN_SELECT_HABITS: {
      const { badges, opening } = openList(new Date(), state.lastOpenSelectHabits, state.newHabits, state.habits)
      return { ...state, newHabits: badges, lastOpenSelectHabits: opening }
    }
    case habitsActionTypes.UPDATE_OPEN_SELECT_ROUTINES: {
      const { badges, opening } = openList(new Date(), state.lastOpenSelectRoutines, state.newRoutines, state.routines)
      return { ...state, newRoutines: badges, lastOpenSelectRoutines: opening }
    }
    case ROOT_ACTIONS_TYPES.MIGRATION:
      return { ...state }
    default:
      return state
  }
}
