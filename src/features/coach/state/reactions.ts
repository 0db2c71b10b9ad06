import { habitChecked } from '@/features/habits/state/announcements'
import { setCanShowTodayReflection } from './slice'

habitChecked.react(({ isCompleted }) => dispatch => {
  if (isCompleted) dispatch(setCanShowTodayReflection())
})
