import type { AppThunk } from '@/app/store/state'
import { createCourseHabit } from '@/features/courses/state/slice'
import { getCustomIcons, getUserHabits } from './getters'
import type {
  CategoryWithHabits,
  CustomIcon,
  HabitCategory,
  HabitsByCategory,
  UserHabit,
  VisualMotivationPic,
} from './records'
import {
  getAllHabitsAPI,
  getAllRoutinesAPI,
  getHabitsCustomIconsAPI,
  getOnboardingHabitsAPI,
  getUsersHabitsAPI,
  getVisualMotivationAPI,
} from './requests'
import {
  setHabitsCustomIcons,
  setHabitsRoutinesCategories,
  setOnboardingHabits,
  setUserHabits,
  setVisualMotivationPics,
} from './slice'

/** Repeats the request if a habit was added, edited or deleted meanwhile, because the response is outdated. */
export function fetchUsersHabits(): AppThunk<Promise<UserHabit[]>> {
  return async (dispatch, getState) => {
    const before = getUserHabits(getState())
    const habits = await getUsersHabitsAPI()
    if (getUserHabits(getState()) !== before) return dispatch(fetchUsersHabits())
    habits.forEach(({ id }) => dispatch(createCourseHabit(id)))
    dispatch(setUserHabits(habits))
    return habits
  }
}

const getCategoryFromCategoryHabitsOrRoutines = (entry: CategoryWithHabits): HabitCategory => ({
  id: entry.id,
  order: entry.order,
  icon_active: entry.icon_active,
  tracking_image: entry.tracking_image,
  title: entry.title,
})

const toHabits = (entries: CategoryWithHabits[]): HabitsByCategory =>
  Object.fromEntries(entries.map(({ id, habits }) => [id, habits]))

/** Keeps the first of several entries with the same id. */
function mergeCategories(categories: HabitCategory[]) {
  const byId = new Map<number, HabitCategory>()
  for (const category of categories) if (!byId.has(category.id)) byId.set(category.id, category)
  return [...byId.values()].sort((a, b) => a.order - b.order)
}

/** Loads habits and routines in parallel. If one fails, its stored data is kept. */
export function fetchAllHabits(): AppThunk<
  Promise<{ categories: HabitCategory[]; habits: HabitsByCategory; routines: HabitsByCategory }>
> {
  return async (dispatch, getState) => {
    const [habitsAnswer, routinesAnswer] = await Promise.allSettled([getAllHabitsAPI(), getAllRoutinesAPI()])
    const stored = getState().habits
    const habitEntries = habitsAnswer.status === 'fulfilled' ? habitsAnswer.value : null
    const routineEntries = routinesAnswer.status === 'fulfilled' ? routinesAnswer.value : null
    const habits = habitEntries ? toHabits(habitEntries) : stored.habits
    const routines = routineEntries ? toHabits(routineEntries) : stored.routines

    const delivered = [...(routineEntries ?? []), ...(habitEntries ?? [])].map(getCategoryFromCategoryHabitsOrRoutines)
    const kept = stored.categories.filter(
      ({ id }) => (!habitEntries && id in habits) || (!routineEntries && id in routines),
    )
    dispatch(setHabitsRoutinesCategories(mergeCategories([...delivered, ...kept]), habits, routines))
    return getState().habits
  }
}

/** Loads the icons if there are none, or with `force`. */
export function fetchHabitsCustomIcons(force = false): AppThunk<Promise<CustomIcon[]>> {
  return async (dispatch, getState) => {
    if (!force && getCustomIcons(getState()).length) return getCustomIcons(getState())
    dispatch(setHabitsCustomIcons(await getHabitsCustomIconsAPI()))
    return getCustomIcons(getState())
  }
}

export function fetchVisualMotivation(): AppThunk<Promise<VisualMotivationPic[]>> {
  return async dispatch => {
    const pictures = await getVisualMotivationAPI()
    dispatch(setVisualMotivationPics(pictures))
    return pictures
  }
}

export function fetchHabitsOnboardingAction(): AppThunk<Promise<void>> {
  return async dispatch => {
    dispatch(setOnboardingHabits(await getOnboardingHabitsAPI()))
  }
}
