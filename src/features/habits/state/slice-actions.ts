/*
 * Builds the action objects of the habits state, each with a type from one table and at most one
 * payload. The type strings equal those that `createSlice` forms in slice.ts from the slice name
 * and the reducer's key, so the reducers there handle these actions. The creators only pack their
 * arguments; merging, dates and duplicate checks happen in the reducers.
 */
import type {
  CustomIcon,
  HabitCategory,
  HabitsByCategory,
  UserHabit,
  UserHabitDraft,
  VisualMotivationPic,
} from './records'

/**
 * `as const` keeps each value as a literal type. With plain strings, a check of `type` could not
 * narrow `HabitsAction` to one payload. A changed string no longer matches the slice, whose types
 * are "HABITS/" plus the reducer's key.
 */
export const habitsActionTypes = {
  CREATE_USER_HABIT_DRAFT: 'HABITS/CREATE_USER_HABIT_DRAFT',
  UPDATE_USER_HABIT_DRAFT: 'HABITS/UPDATE_USER_HABIT_DRAFT',
  INCREMENT_FULL_COMPLETIONS: 'HABITS/INCREMENT_FULL_COMPLETIONS',
  ADD_USER_HABIT: 'HABITS/ADD_USER_HABIT',
  EDIT_USER_HABIT: 'HABITS/EDIT_USER_HABIT',
  SET_USER_HABITS: 'HABITS/SET_USER_HABITS',
  SET_HABITS_ROUTINES_CATEGORIES: 'HABITS/SET_HABITS_ROUTINES_CATEGORIES',
  SET_ID_HABIT_CHOICE: 'HABITS/SET_ID_HABIT_CHOICE',
  SET_HABITS_CUSTOM_ICONS: 'HABITS/SET_HABITS_CUSTOM_ICONS',
  SET_VISUAL_MOTIVATION_PICS: 'HABITS/SET_VISUAL_MOTIVATION_PICS',
  DELETE_USER_HABIT: 'HABITS/DELETE_USER_HABIT',
  SET_ONBOARDING_HABITS: 'HABITS/SET_ONBOARDING_HABITS',
  SET_BASE_COURSE_VERSION_FOR_TEST: 'HABITS/SET_BASE_COURSE_VERSION_FOR_TEST',
  SET_TOP_HABITS: 'HABITS/SET_TOP_HABITS',
  SET_TOP_ROUTINES: 'HABITS/SET_TOP_ROUTINES',
  UPDATE_OPEN_SELECT_HABITS: 'HABITS/UPDATE_OPEN_SELECT_HABITS',
  UPDATE_OPEN_SELECT_ROUTINES: 'HABITS/UPDATE_OPEN_SELECT_ROUTINES',
} as const

const T = habitsActionTypes

/** Without a payload the draft becomes an empty object, not null. */
export const createUserHabitDraftAC = (payload?: UserHabitDraft) => ({ type: T.CREATE_USER_HABIT_DRAFT, payload })
/**
 * Merged over the current draft: fields that are absent here keep their value. It also works while
 * the draft is null.
 */
export const updateUserHabitDraft = (payload: UserHabitDraft) => ({ type: T.UPDATE_USER_HABIT_DRAFT, payload })

/**
 * Stored under its id, so a record with the same id is replaced.
 */
export const addUserHabit = (payload: UserHabit) => ({ type: T.ADD_USER_HABIT, payload })
/**
 * The id is required because it selects the record to change; the other fields may be partial. An
 * unknown id changes nothing.
 */
export const editUserHabitAction = (payload: Partial<UserHabit> & { id: number }) => ({
  type: T.EDIT_USER_HABIT,
  payload,
})
/**
 * Also sets `areUserHabitsKnown`, even for an empty list. From then on, no habits means that the
 * user has none, not that loading failed.
 */
export const setUserHabits = (payload: UserHabit[]) => ({ type: T.SET_USER_HABITS, payload })
/** Marks the record as deleted but keeps it, because the journal still shows its name. */
export const deleteUserHabitAction = (payload: { id: number }) => ({ type: T.DELETE_USER_HABIT, payload })

/**
 * Packs all three into one action, so that no selector runs between new categories and old habits
 * or routines.
 */
export const setHabitsRoutinesCategories = (
  categories: HabitCategory[],
  habits: HabitsByCategory,
  routines: HabitsByCategory,
) => ({ type: T.SET_HABITS_ROUTINES_CATEGORIES, payload: { categories, habits, routines } })
export const setHabitsCustomIcons = (payload: CustomIcon[]) => ({ type: T.SET_HABITS_CUSTOM_ICONS, payload })
export const setVisualMotivationPics = (payload: VisualMotivationPic[]) => ({
  type: T.SET_VISUAL_MOTIVATION_PICS,
  payload,
})
export const setOnboardingHabits = (payload: number[]) => ({ type: T.SET_ONBOARDING_HABITS, payload })
export const setTopHabitsAction = (payload: number[]) => ({ type: T.SET_TOP_HABITS, payload })
/**
 * The reducer also stores today's date with the list, so dispatching this for an unchanged list
 * would move the start of the daily rotation.
 */
export const setTopRoutinesAction = (payload: number[]) => ({ type: T.SET_TOP_ROUTINES, payload })

/** Asks Today to scroll to a habit and select it. */
export const setIdHabitForChoice = (userHabitId: number | null, withAnimation = false) => ({
  type: T.SET_ID_HABIT_CHOICE,
  payload: { userHabitId, withAnimation },
})
/** Counts each habit only once per day. */
export const incrementHabitsFullCompletionsAction = (userHabitId: number, day: string) => ({
  type: T.INCREMENT_FULL_COMPLETIONS,
  payload: `${userHabitId} ${day}`,
})

/** Updates the "new" badges. Dispatched when the list is opened. */
export const updateOpenSelectHabitsAction = () => ({ type: T.UPDATE_OPEN_SELECT_HABITS })
export const updateOpenSelectRoutinesAction = () => ({ type: T.UPDATE_OPEN_SELECT_ROUTINES })

/**
 * Null puts the field back to its initial value.
 */
export const setBaseCourseVersionForTestAction = (payload: number | null) => ({
  type: T.SET_BASE_COURSE_VERSION_FOR_TEST,
  payload,
})

/**
 * `ReturnType` distributes over the union of creators, which gives a union of action objects told
 * apart by `type`. A new creator must be added here to be part of it.
 */
export type HabitsAction = ReturnType<
  | typeof createUserHabitDraftAC
  | typeof updateUserHabitDraft
  | typeof addUserHabit
  | typeof editUserHabitAction
  | typeof setUserHabits
  | typeof deleteUserHabitAction
  | typeof setHabitsRoutinesCategories
  | typeof setHabitsCustomIcons
  | typeof setVisualMotivationPics
  | typeof setOnboardingHabits
  | typeof setTopHabitsAction
  | typeof setTopRoutinesAction
  | typeof setIdHabitForChoice
  | typeof incrementHabitsFullCompletionsAction
  | typeof updateOpenSelectHabitsAction
  | typeof updateOpenSelectRoutinesAction
  | typeof setBaseCourseVersionForTestAction
>
