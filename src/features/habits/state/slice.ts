import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { DATE_TIME_FULL_FORMAT } from '@/core/dates/constants'
import { formatDate, today } from '@/core/dates/date'
import { mergeChanges } from '@/core/store/keep-unchanged'
import { prepareReducer } from '@/core/store/prepare-reducer'
import { openList, type NewBadges } from './new-badges'
import type {
  CustomIcon,
  HabitCategory,
  HabitsByCategory,
  UserHabit,
  UserHabitDraft,
  VisualMotivationPic,
} from './records'

type HabitsState = {
  /** By ascending `order`. */
  categories: HabitCategory[]
  habits: HabitsByCategory
  routines: HabitsByCategory
  /** Includes deleted habits. */
  userHabits: Record<number, UserHabit>
  /** False as long as no `userHabits` may only mean that they could not be loaded. */
  areUserHabitsKnown: boolean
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

const initialState: HabitsState = {
  categories: [],
  habits: {},
  routines: {},
  userHabits: {},
  areUserHabitsKnown: false,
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

/** Enough, because older days are rarely checked again and only the first few completions matter. */
const REMEMBERED_COMPLETIONS = 50

type Catalogue = Pick<HabitsState, 'categories' | 'habits' | 'routines'>

const slice = createSlice({
  name: 'HABITS',
  initialState,
  reducers: {
    /** Without a payload the draft becomes an empty object, not null. */
    CREATE_USER_HABIT_DRAFT(state, { payload }: PayloadAction<UserHabitDraft | undefined>) {
      state.userHabitDraft = { ...payload }
    },
    UPDATE_USER_HABIT_DRAFT(state, { payload }: PayloadAction<UserHabitDraft>) {
      state.userHabitDraft = { ...state.userHabitDraft, ...payload }
    },

    ADD_USER_HABIT({ userHabits }, { payload }: PayloadAction<UserHabit>) {
      userHabits[payload.id] = payload
    },
    /** Ignores unknown habits, because the fields alone are no complete record. */
    EDIT_USER_HABIT({ userHabits }, { payload }: PayloadAction<Partial<UserHabit> & { id: number }>) {
      const habit = userHabits[payload.id]
      if (habit) userHabits[payload.id] = mergeChanges(habit, payload)
    },
    SET_USER_HABITS(state, { payload }: PayloadAction<UserHabit[]>) {
      const userHabits = Object.fromEntries(payload.map(habit => [habit.id, habit]))
      return mergeChanges(state, { userHabits, areUserHabitsKnown: true })
    },
    /** Marks the record as deleted but keeps it, because the journal still shows its name. */
    DELETE_USER_HABIT({ userHabits }, { payload }: PayloadAction<{ id: number }>) {
      const deleted_at = formatDate(new Date(), DATE_TIME_FULL_FORMAT)
      if (userHabits[payload.id]) Object.assign(userHabits[payload.id], { is_deleted: true, deleted_at })
    },

    SET_HABITS_ROUTINES_CATEGORIES: (state, { payload }: PayloadAction<Catalogue>) => mergeChanges(state, payload),
    SET_HABITS_CUSTOM_ICONS: (state, { payload: customIcons }: PayloadAction<CustomIcon[]>) =>
      mergeChanges(state, { customIcons }),
    SET_VISUAL_MOTIVATION_PICS: (state, { payload: visualMotivationPics }: PayloadAction<VisualMotivationPic[]>) =>
      mergeChanges(state, { visualMotivationPics }),
    SET_ONBOARDING_HABITS: (state, { payload: onboardingHabits }: PayloadAction<number[]>) =>
      mergeChanges(state, { onboardingHabits }),
    SET_TOP_HABITS: (state, { payload: topHabits }: PayloadAction<number[]>) => mergeChanges(state, { topHabits }),
    SET_TOP_ROUTINES(state, { payload }: PayloadAction<number[]>) {
      state.topRoutines = payload
      state.lastGenerateDateForTopRoutines = today()
    },

    SET_ID_HABIT_CHOICE(state, { payload }: PayloadAction<{ userHabitId: number | null; withAnimation: boolean }>) {
      state.idHabitForChoice = payload.userHabitId
      state.withAnimation = payload.withAnimation
    },
    INCREMENT_FULL_COMPLETIONS(state, { payload: habitAndDay }: PayloadAction<string>) {
      if (state.countedCompletions.includes(habitAndDay)) return
      state.countFullCompletions++
      state.countedCompletions = [...state.countedCompletions, habitAndDay].slice(-REMEMBERED_COMPLETIONS)
    },
    /** These two update the "new" badges when the list is opened. */
    UPDATE_OPEN_SELECT_HABITS(state) {
      const { badges, opening } = openList(new Date(), state.lastOpenSelectHabits, state.newHabits, state.habits)
      state.newHabits = badges
      state.lastOpenSelectHabits = opening
    },
    UPDATE_OPEN_SELECT_ROUTINES(state) {
      const { badges, opening } = openList(new Date(), state.lastOpenSelectRoutines, state.newRoutines, state.routines)
      state.newRoutines = badges
      state.lastOpenSelectRoutines = opening
    },
    SET_BASE_COURSE_VERSION_FOR_TEST(state, { payload }: PayloadAction<number | null>) {
      state.baseCourseVersionForTest = payload
    },
  },
})
export const habitsReducer = prepareReducer(slice.reducer)
export const {
  CREATE_USER_HABIT_DRAFT: createUserHabitDraftAC,
  UPDATE_USER_HABIT_DRAFT: updateUserHabitDraft,
  ADD_USER_HABIT: addUserHabit,
  EDIT_USER_HABIT: editUserHabitAction,
  SET_USER_HABITS: setUserHabits,
  DELETE_USER_HABIT: deleteUserHabitAction,
  SET_HABITS_CUSTOM_ICONS: setHabitsCustomIcons,
  SET_VISUAL_MOTIVATION_PICS: setVisualMotivationPics,
  SET_ONBOARDING_HABITS: setOnboardingHabits,
  SET_TOP_HABITS: setTopHabitsAction,
  SET_TOP_ROUTINES: setTopRoutinesAction,
  UPDATE_OPEN_SELECT_HABITS: updateOpenSelectHabitsAction,
  UPDATE_OPEN_SELECT_ROUTINES: updateOpenSelectRoutinesAction,
  SET_BASE_COURSE_VERSION_FOR_TEST: setBaseCourseVersionForTestAction,
} = slice.actions

const { SET_HABITS_ROUTINES_CATEGORIES, SET_ID_HABIT_CHOICE, INCREMENT_FULL_COMPLETIONS } = slice.actions

export const setHabitsRoutinesCategories = (
  categories: HabitCategory[],
  habits: HabitsByCategory,
  routines: HabitsByCategory,
) => SET_HABITS_ROUTINES_CATEGORIES({ categories, habits, routines })

/** Asks Today to scroll to a habit and select it. */
export const setIdHabitForChoice = (userHabitId: number | null, withAnimation = false) =>
  SET_ID_HABIT_CHOICE({ userHabitId, withAnimation })

/** Counts each habit only once per day. */
export const incrementHabitsFullCompletionsAction = (userHabitId: number, day: string) =>
  INCREMENT_FULL_COMPLETIONS(`${userHabitId} ${day}`)
