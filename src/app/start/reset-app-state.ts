import type { AppState, AppThunk } from '@/app/store/state'
import { clearPersonalData } from '@/app/store/store'
import { abortAllRequests } from '@/core/backend/fetch-api'
import { clearFeedbackStorageData } from '@/features/ratings/state/survey-marks'
import { clearNotifications } from '@/features/reminders/state/reschedule'

/** Takes everything that belongs to the person off the device. `slices.ts` marks what that is. */
export const resetAppState =
  (keep?: (keyof AppState)[]): AppThunk =>
  dispatch => {
    // Answers that are still on their way belong to the person who leaves.
    abortAllRequests()
    dispatch(clearPersonalData(keep))
    // Reminders that name the former person's habits must not go on ringing.
    void dispatch(clearNotifications())
    void clearFeedbackStorageData()
  }
