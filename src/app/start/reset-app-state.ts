import type { AppThunk } from '@/app/store/state'
import { abortAllRequests } from '@/core/backend/fetch-api'
import { clearUserStore } from '@/features/account/state/user-slice'
import { clearCoursesState } from '@/features/courses/state/slice-actions'
import { clearStoriesState } from '@/features/discover/state/stories-slice'
import { setLastFeedUpdate } from '@/features/discover/state/insight-slice'
import { clearCalendarState } from '@/features/habits/state/calendar-slice'
import { clearHabitsState } from '@/features/habits/state/slice-actions'
import { clearJournalStore } from '@/features/journal/state/slice'
import { clearOnboardingStoreAC, setIsShowOnboardingSplashAC } from '@/features/onboarding/state/slice'
import { resetFirstSession } from '@/features/onboarding/state/first-session-flow-store'
import { clearFeedbackStorageData } from '@/features/ratings/state/survey-marks'
import { clearNotifications } from '@/features/reminders/state/reschedule'
import { clearStatsState } from '@/features/statistics/state/slice'

/** Takes everything that belongs to the person off the device. What belongs to the device stays. */
export const resetAppState = (): AppThunk => dispatch => {
  // Answers that are still on their way belong to the person who leaves.
  abortAllRequests()
  dispatch(clearOnboardingStoreAC())
  dispatch(clearUserStore())
  dispatch(clearJournalStore())
  dispatch(clearCoursesState())
  dispatch(clearStoriesState())
  dispatch(clearHabitsState())
  dispatch(clearCalendarState())
  dispatch(clearStatsState())
  dispatch(setLastFeedUpdate(null))
  dispatch(setIsShowOnboardingSplashAC(true))
  dispatch(resetFirstSession())
  // Reminders that name the former person's habits must not go on ringing.
  void dispatch(clearNotifications())
  void clearFeedbackStorageData()
}
