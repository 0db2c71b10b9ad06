/*
 * Loads the ids of the top habits and routines, stores them and returns them to the caller. A
 * failed request rejects the promise before anything is dispatched, so the stored list stays.
 */
import type { AppThunk } from '@/app/store/state'
import { keepUnchanged } from '@/core/store/keep-unchanged'
import { getLastGenerateDateForTopRoutines, getTopRoutines } from './getters'
import { getHabitsTopAPI, getRoutinesTopAPI } from './requests'
import { setTopHabitsAction, setTopRoutinesAction } from './slice'

export function fetchHabitsTop(): AppThunk<Promise<number[]>> {
  return async dispatch => {
    const ids = await getHabitsTopAPI()
    dispatch(setTopHabitsAction(ids))
    return ids
  }
}

/** An unchanged list keeps its date, from which the daily rotation is computed. */
export function fetchTopRoutines(): AppThunk<Promise<number[]>> {
  return async (dispatch, getState) => {
    const ids = await getRoutinesTopAPI()
    // Read after the request, so that the comparison uses the list that is stored by then.
    const stored = getTopRoutines(getState())
    // Without a stored date even an equal list is dispatched, because the reducer sets the date.
    if (getLastGenerateDateForTopRoutines(getState()) && keepUnchanged(stored, ids) === stored) return stored
    dispatch(setTopRoutinesAction(ids))
    return ids
  }
}
