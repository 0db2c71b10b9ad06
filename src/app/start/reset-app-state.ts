import type { AppState, AppThunk } from '@/app/store/state'
import { clearPersonalData } from '@/app/store/store'
import { abortAllRequests } from '@/core/backend/fetch-api'
import { clearFeedbackStorageData } from '@/features/ratings/state/survey-marks'
import { clearNotifications } from '@/features/reminders/state/reschedule'

/** Removes everything that belongs to the person from the device. `slices.ts` marks what that is. */
export const resetAppState =
  (keep?: (keyof AppState)[]): AppThunk =>
  dispatch => {
    // Pending responses belong to the person who leaves.
    abortAllRequests()
    dispatch(clearPersonalData(keep))
    // Planned reminders name the habits of the person who leaves.
    void dispatch(clearNotifications())
    void clearFeedbackStorageData()
  }
