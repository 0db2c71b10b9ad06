import type { AppThunk } from '@/app/store/state'
import { inBackground } from '@/core/backend/background'
import { isAborted, isGone } from '@/core/backend/remote-error'
import { shareRequests } from '@/core/backend/share-requests'
import { setUserPropertyChangeable } from '@/features/account/state/profile'
import { habitDeleted } from './announcements'
import { fetchReloadCalendarProgress } from './calendar-actions'
import { fetchUsersHabits } from './loading'
import { deleteAllHabitsAndReflectionsAPI, deleteUserHabitAPI } from './requests'
import { selectNotDeletedUserHabits } from './selectors'
import { deleteUserHabitAction } from './slice'

/**
 * Rejects, and changes nothing, if the request fails. Shared, because the habit is visible until the answer comes, and
 * somebody may delete it again.
 */
export const deleteUserHabit = shareRequests(id => async (dispatch, getState) => {
  const remove = () => deleteUserHabitAPI(id).catch(error => isGone(error) || Promise.reject(error))
  // If only the answer was lost, the second request finds the habit gone.
  await remove().catch(error => (error.status || isAborted(error) ? Promise.reject(error) : remove()))
  dispatch(deleteUserHabitAction({ id }))
  dispatch(setUserPropertyChangeable('active_habits', selectNotDeletedUserHabits(getState()).length))
  inBackground(dispatch(fetchReloadCalendarProgress()))
  dispatch(habitDeleted.announce({ userHabitId: id }))
})

/** For the developer tools. The journal's stored lists stay until it is reloaded. */
export const deleteAllHabitsAndReflections = (): AppThunk<Promise<void>> => async dispatch => {
  await deleteAllHabitsAndReflectionsAPI()
  inBackground(dispatch(fetchUsersHabits()))
}
