import { habitChecked } from '@/features/habits/state/announcements'
import { habitReflected } from '@/features/journal/state/announcements'
import { finishCoachMessage, setCanShowTodayReflection } from './slice'

habitChecked.react(({ isCompleted }) => dispatch => {
  if (isCompleted) dispatch(setCanShowTodayReflection())
})

// Ends the coach's message that has asked for the reflection.
habitReflected.react(({ userHabitId }) => dispatch => {
  dispatch(finishCoachMessage({ type: 'reflection', userHabitId }))
})
