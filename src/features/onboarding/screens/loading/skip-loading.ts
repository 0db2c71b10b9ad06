import type { AppThunk } from '@/app/store/state'
import { AE } from '@/core/analytics/names'
import { ROUTES } from '@/core/navigation/routes'
import { selectAreLogsShown } from '@/core/remote-config/selectors'
import { setIsShowOnboardingSplashAC } from '@/features/onboarding/state/slice'
import { trackSplash } from './track-splash'
import { selectIsLoadedEnough, selectFirstRoute } from './first-route'

/**
 * Returns true if the app can start with the tabs, because all data they need is stored. Reports the same events as the
 * loading screen would.
 */
export const skipLoading = (): AppThunk<boolean> => (dispatch, getState) => {
  const state = getState()
  const isReady = selectIsLoadedEnough(state) && selectFirstRoute(state) === ROUTES.BOTTOM_TAB_NAVIGATOR
  // Developers can keep the app on the loading screen.
  if (!isReady || selectAreLogsShown(state)) return false
  if (state.onboarding.isShowOnboardingSplash) dispatch(setIsShowOnboardingSplashAC(false))
  trackSplash(AE.SPLASH.start, { onboarding: false })
  trackSplash(AE.SPLASH.success, { onboarding: false })
  return true
}
