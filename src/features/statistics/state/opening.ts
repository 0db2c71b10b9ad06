import type { AppThunk } from '@/app/store/state'
import { statisticsOpened } from './announcements'
import { getCountOfOpeningStatsScreen } from './selectors'
import { incrementCountOfOpeningStatsScreenAC } from './slice'

export function incrementCountOfOpeningStatsScreenAction(): AppThunk {
  return (dispatch, getState) => {
    dispatch(incrementCountOfOpeningStatsScreenAC())
    dispatch(statisticsOpened.announce({ count: getCountOfOpeningStatsScreen(getState()) }))
  }
}
