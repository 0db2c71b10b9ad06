/*
 * Fills the file cache with the pictures that the app is about to show. cachingAll sorts the
 * addresses from one snapshot of the state into the user's own icons, the catalogue and large
 * backgrounds, and downloads them in stages. The chapters of the habits' current modules are
 * loaded between the first and the last stage. Whether the onboarding is completed decides if the
 * catalogue belongs to the first stage or the last.
 */
import type { AppThunk } from '@/app/store/state'
import { untilLoaded } from '@/core/backend/until-loaded'
import { downloadAndCacheUrl } from '@/core/files/cache-manager'
import type { CatalogueHabit, UserHabit } from '@/features/habits/state/records'
import { selectNotDeletedUserHabits } from '@/features/habits/state/selectors'
import { cachingChapter } from './cache-chapters'
import { TYPES_CHAPTER_LOADING } from './constants'
import { selectCurrentModuleId } from './position-selectors'

type Icons = { icon_active: string; icon_inactive: string }
const bothIcons = ({ icon_active, icon_inactive }: Icons) => [icon_active, icon_inactive]
const jobIcons = ({ jobs }: CatalogueHabit) => jobs?.flatMap(bothIcons) ?? []

/**
 * Starts every download at once, in the order of the list, and resolves when the last one has
 * finished.
 */
const cache = (addresses: string[]) => Promise.all(addresses.map(address => downloadAndCacheUrl(address)))

/** Preloads the next chapter of each habit's course. */
const cacheCurrentChapters =
  (userHabits: UserHabit[]): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const state = getState()
    // allSettled lets the remaining habits go on when the chapter of one of them fails to load.
    return Promise.allSettled(
      userHabits.map(({ id: userHabitId, base_course_id: idCourse, base_course_version: version }) => {
        const idModule = selectCurrentModuleId(state, { userHabitId })
        const options = { userHabitId, idCourse, version }
        // untilLoaded takes a function that creates the thunk and returns a thunk creator, hence
        // the extra call before the dispatch.
        return dispatch(untilLoaded(() => cachingChapter(idModule, TYPES_CHAPTER_LOADING.CURRENT, options))())
      }),
    )
  }

/**
 * Preloads pictures, first those of the user's habits. During the onboarding the catalogue follows, otherwise the
 * current chapters. Never rejects.
 */
export const cachingAll = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const state = getState()
  const { categories, customIcons } = state.habits
  const userHabits = selectNotDeletedUserHabits(state)
  const ownHabits = new Set(userHabits.map(habit => habit.habit_id))
  // A custom icon counts as the user's own only through a habit with is_custom. The icon_id of
  // other habits is ignored.
  const ownIcons = new Set(userHabits.filter(habit => habit.is_custom).map(habit => habit.icon_id))
  const isOwn = ({ id }: { id: number }) => ownHabits.has(id)
  const isOther = ({ id }: { id: number }) => !ownHabits.has(id)
  const habits = Object.values(state.habits.habits).flat()
  const routines = Object.values(state.habits.routines).flat()
  const pictures = state.habits.visualMotivationPics?.filter(picture => !picture.is_deleted) ?? []

  // Own entries need both icon states, catalogue entries only the active one, except for the jobs
  // of routines. With one job each, an own routine gives four addresses and another routine three.
  const icons = {
    own: [
      ...habits.filter(isOwn).flatMap(bothIcons),
      ...routines.filter(isOwn).flatMap(routine => [...bothIcons(routine), ...jobIcons(routine)]),
      ...customIcons.filter(({ id }) => ownIcons.has(id)).flatMap(bothIcons),
    ],
    catalogue: [
      ...categories.map(category => category.icon_active),
      ...habits.filter(isOther).map(habit => habit.icon_active),
      ...routines.filter(isOther).flatMap(routine => [routine.icon_active, ...jobIcons(routine)]),
      ...customIcons.filter(({ id }) => !ownIcons.has(id)).map(icon => icon.icon_active),
    ],
  }
  // All previews come before the first full file, so each picture has something to show early.
  const backgrounds = [
    ...categories.map(category => category.tracking_image),
    ...pictures.map(picture => picture.preview),
    ...pictures.map(picture => picture.file),
  ]

  const { isCompleted } = state.onboarding
  // Not awaited here, so that the icons and the chapters load side by side.
  const now = cache(isCompleted ? icons.own : [...icons.own, ...icons.catalogue])
  // The backgrounds wait until every chapter has either loaded or failed.
  await dispatch(cacheCurrentChapters(userHabits))
  await Promise.all([now, cache(isCompleted ? [...backgrounds, ...icons.catalogue] : backgrounds)])
}
