import { habitChecked } from '@/features/habits/state/announcements'
import { habitReflected } from '@/features/journal/state/announcements'
import { DEFAULT_TIME_ID, MENTAL_COACH_MESSAGE_TYPES } from './constants'
import { getReflectionItem } from './selectors'
import { finishCoachMessage, setCanShowTodayReflection } from './slice'

habitChecked.react(({ isCompleted }) => dispatch => {
  if (isCompleted) dispatch(setCanShowTodayReflection())
})

// Ends the coach's message that has asked for the reflection.
habitReflected.react(({ userHabitId }) => (dispatch, getState) => {
  const item = getReflectionItem(getState(), { userHabitId, timeId: DEFAULT_TIME_ID })
  const type = MENTAL_COACH_MESSAGE_TYPES.REFLECTION
  if (item && !item.isFinish) dispatch(finishCoachMessage({ type, userHabitId }))
})
