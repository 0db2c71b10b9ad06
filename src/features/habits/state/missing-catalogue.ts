import type { AppState, AppThunk } from '@/app/store/state'
import { selectHasCatalogue, selectHasRoutines } from './catalogue-selectors'
import { TYPES_HABIT } from './habit-constants'
import { fetchAllHabits } from './loading'
import type { HabitType } from './records'
import { fetchHabitsTop, fetchTopRoutines } from './top-lists'

/** Loads the catalogue if it lacks what a screen needs. Rejects if that is still missing. */
export const fetchMissingCatalogue =
  (hasEnough: (state: AppState) => boolean = selectHasCatalogue): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!hasEnough(getState())) await dispatch(fetchAllHabits()).catch(() => undefined)
    if (!hasEnough(getState())) throw new Error('The catalogue could not be loaded')
  }

/** Loads the lists of habits or routines to choose from if that failed at the start. */
export const fetchMissingLists =
  (type: HabitType): AppThunk<Promise<unknown>> =>
  dispatch => {
    const isRoutine = type === TYPES_HABIT.ROUTINE
    const loadingTop = dispatch<Promise<unknown>>(isRoutine ? fetchTopRoutines() : fetchHabitsTop())
    return Promise.all([
      loadingTop,
      dispatch(fetchMissingCatalogue(isRoutine ? selectHasRoutines : selectHasCatalogue)),
    ])
  }
