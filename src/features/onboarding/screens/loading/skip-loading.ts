import type { AppThunk } from '@/app/store/state'
import { AE } from '@/core/analytics/names'
import { ROUTES } from '@/core/navigation/routes'
import { selectAreLogsShown } from '@/core/remote-config/selectors'
import { setIsShowOnboardingSplashAC } from '@/features/onboarding/state/slice'
import { trackSplash } from './track-splash'
import { selectIsLoadedEnough, selectWayOn } from './way-on'

/**
 * Answers whether the app can open with the tabs, because the device knows all that they need. The trackers hear the
 * same as of a loading screen that came and went.
 */
export const skipLoading = (): AppThunk<boolean> => (dispatch, getState) => {
  const state = getState()
  const isReady = selectIsLoadedEnough(state) && selectWayOn(state) === ROUTES.BOTTOM_TAB_NAVIGATOR
  // Developers can hold the app on the loading screen.
  if (!isReady || selectAreLogsShown(state)) return false
  if (state.onboarding.isShowOnboardingSplash) dispatch(setIsShowOnboardingSplashAC(false))
  trackSplash(AE.SPLASH.start, { onboarding: false })
  trackSplash(AE.SPLASH.success, { onboarding: false })
  return true
}
