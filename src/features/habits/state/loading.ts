/*
 * Fetches habits, routines, icons and pictures from the back end and puts them into the store
 * through the slice's actions. Each thunk waits for its response before it dispatches, so a failed
 * request leaves the stored data in place and rejects for the caller. The catalogue is the special
 * case: its two requests are stored together, even if just one succeeded.
 */
import type { AppThunk } from '@/app/store/state'
import { createCourseHabit } from '@/features/courses/state/slice'
import { getCustomIcons, getUserHabits } from './getters'
import type { CategoryWithHabits, HabitCategory, HabitsByCategory, UserHabit } from './records'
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
    // Compared by reference after the request, so a replaced collection counts as a change even if
    // its contents are equal.
    const before = getUserHabits(getState())
    const habits = await getUsersHabitsAPI()
    // Nothing of the outdated response has been stored yet. The caller gets the list of the
    // repeated load.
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
  // The first entry decides the title and order, so the sequence of the argument matters.
  const byId = new Map<number, HabitCategory>()
  for (const category of categories) if (!byId.has(category.id)) byId.set(category.id, category)
  return [...byId.values()].sort((a, b) => a.order - b.order)
}

/** Loads habits and routines in parallel. If one fails, its stored data is kept, and the load rejects at the end. */
export function fetchAllHabits(): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const halves = [getAllHabitsAPI(), getAllRoutinesAPI()]
    // The failures become null only here. `halves` keeps the original promises, so that the last
    // line can still reject with the real error.
    const [habitEntries, routineEntries] = await Promise.all(halves.map(half => half.catch(() => null)))
    // Read after the requests, so that a failed half falls back to what is stored now and not to
    // what was there at the start.
    const stored = getState().habits
    const habits = habitEntries ? toHabits(habitEntries) : stored.habits
    const routines = routineEntries ? toHabits(routineEntries) : stored.routines

    const delivered = [...(routineEntries ?? []), ...(habitEntries ?? [])].map(getCategoryFromCategoryHabitsOrRoutines)
    // A category stays if the failed half still refers to it. If both halves arrived, nothing is
    // kept, and categories that the server dropped disappear.
    const kept = stored.categories.filter(
      ({ id }) => (!habitEntries && id in habits) || (!routineEntries && id in routines),
    )
    dispatch(setHabitsRoutinesCategories(mergeCategories([...delivered, ...kept]), habits, routines))
    await Promise.all(halves)
  }
}

/** Loads the icons if there are none, or with `force`. */
export function fetchHabitsCustomIcons(force = false): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    // An empty answer counts as none, so the next call asks again.
    if (force || !getCustomIcons(getState()).length) dispatch(setHabitsCustomIcons(await getHabitsCustomIconsAPI()))
  }
}

export function fetchVisualMotivation(): AppThunk<Promise<void>> {
  return async dispatch => {
    dispatch(setVisualMotivationPics(await getVisualMotivationAPI()))
  }
}

export function fetchHabitsOnboardingAction(): AppThunk<Promise<void>> {
  return async dispatch => {
    dispatch(setOnboardingHabits(await getOnboardingHabitsAPI()))
  }
}
