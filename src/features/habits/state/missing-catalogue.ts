import type { AppThunk } from '@/app/store/state'
import { getHabits, getRoutines } from './getters'
import { TYPES_HABIT } from './habit-constants'
import { fetchAllHabits } from './loading'
import type { HabitType } from './records'
import { fetchHabitsTop, fetchTopRoutines } from './top-lists'

/** Loads the catalogue if that failed at the start. Rejects if it is still missing. */
export const fetchMissingCatalogue =
  (type: HabitType): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isRoutine = type === TYPES_HABIT.ROUTINE
    const isMissing = () => !Object.keys((isRoutine ? getRoutines : getHabits)(getState())).length
    const loadingTop = dispatch<Promise<unknown>>(isRoutine ? fetchTopRoutines() : fetchHabitsTop())
    await Promise.all([loadingTop, isMissing() && dispatch(fetchAllHabits())])
    if (isMissing()) throw new Error('The catalogue could not be loaded')
  }
