import type { AppThunk } from '@/app/store/state'
import { trackEventLogout } from '@/core/analytics/area-events'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { forgetWebUser } from '@/core/analytics/web-user'
import { isRefusal } from '@/core/backend/remote-error'
import { getFirstHabitsCompletions, getHasManualFeed, selectRemoteCourseParams } from '@/core/remote-config/selectors'
import { appTasks } from '@/core/store/app-tasks'
import { setOnboardingCompletedAC } from '@/features/onboarding/state/slice'
import { updateAuthData } from './auth-data'
import type { AuthData } from './records'
import { postAuthByDeviceAPI, postLoginByDeviceAPI, postLoginByUUID } from './requests'
import { getUuidFromWeb, setUuidFromWeb } from './user-slice'

type LoginWay = 'device' | 'web'

export const sendAuthByDeviceAction =
  (name: string, withInit = true): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    trackEvent(AC.APP, AE.APP.device_auth_start)
    const hasManualFeed = getHasManualFeed(getState())
    const firstHabitsCompletions = getFirstHabitsCompletions(getState())
    const answer = await postAuthByDeviceAPI({ name, hasManualFeed, firstHabitsCompletions })
    // The person may have signed in to their own account meanwhile.
    if (getState().user.accessToken) return
    await dispatch(updateAuthData(answer, false))
    if (withInit) await dispatch(appTasks().initAppData())
    trackEvent(AC.APP, AE.APP.device_auth_success)
  }

/** Logs in to the account that belongs to this device. */
export const sendLoginByDevice = (): AppThunk<Promise<void>> => async (dispatch, getState) =>
  dispatch(finishLogin(await postLoginByDeviceAPI(getState().app.isFirstLoad)))

/**
 * Logs in to the account that was created on the website. The present account is left only after the server has
 * accepted the link, so that a broken link loses no data.
 */
const sendLoginByWeb =
  (uuid: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const state = getState()
    const answer = await postLoginByUUID(uuid, selectRemoteCourseParams(state), state.app.isFirstLoad)
    if (state.user.accessToken) {
      dispatch(appTasks().resetAppState())
      trackEventLogout(AE.SIGN_OUT.process.success)
    }
    dispatch(finishLogin(answer))
    dispatch(setUuidFromWeb(uuid))
  }

export const sendLoginByWebOrDevice =
  (uuid: string | null, user_id: string | null): AppThunk<Promise<LoginWay>> =>
  async (dispatch, getState) => {
    if (!uuid || uuid === getUuidFromWeb(getState())) {
      await dispatch(sendLoginByDevice())
      return 'device'
    }
    // The uuid gives access to the account, so it is not reported.
    trackEvent(AC.APP, AE.APP.web_uuid, { user_id })
    try {
      await dispatch(sendLoginByWeb(uuid))
      forgetWebUser()
    } catch (error) {
      // A link that the server refuses is not tried again; after a lost connection it is.
      if (isRefusal(error)) forgetWebUser()
      throw error
    }
    return 'web'
  }

/** Switches to the account of a link. Resolves to null if that is the present one. */
export const relogin =
  (uuid: string, userId: string | null): AppThunk<Promise<LoginWay | null>> =>
  async (dispatch, getState) =>
    uuid === getUuidFromWeb(getState()) ? null : dispatch(sendLoginByWebOrDevice(uuid, userId))

/** Doesn't wait until the user properties are saved, so that the first load can start. */
const finishLogin =
  (answer: AuthData): AppThunk =>
  dispatch => {
    dispatch(updateAuthData(answer, false)).catch(() => undefined)
    if (answer.is_onboarding_finished) dispatch(setOnboardingCompletedAC(true))
  }
