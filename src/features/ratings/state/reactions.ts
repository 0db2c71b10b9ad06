import { habitChecked } from '@/features/habits/state/announcements'
import { habitCheckedAC } from './slice'

habitChecked.react(({ isCompleted }) => dispatch => {
  if (isCompleted) dispatch(habitCheckedAC())
})
