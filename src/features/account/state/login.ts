import type { AppThunk } from '@/app/store/state'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { getFirstHabitsCompletions, getHasManualFeed, selectRemoteCourseParams } from '@/core/remote-config/selectors'
import { appTasks } from '@/core/store/app-tasks'
import { setOnboardingCompletedAC } from '@/features/onboarding/state/slice'
import { forgetLinkParameter } from '@/platform/links/links'
import { updateAuthData } from './auth-data'
import type { AuthData } from './records'
import { postAuthByDeviceAPI, postLoginByDeviseAPI, postLoginByUUID } from './requests'
import { endSession } from './sign-out'
import { getUuidFromWeb, setUuidFromWeb } from './user-slice'

export type LoginWay = 'device' | 'web'

/** Gives the device its guest account. */
export const sendAuthByDeviceAction =
  (name: string, withInit = true): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    trackEvent(AC.APP, AE.APP.device_auth_start)
    const hasManualFeed = getHasManualFeed(getState())
    const firstHabitsCompletions = getFirstHabitsCompletions(getState())
    const answer = await postAuthByDeviceAPI({ name, hasManualFeed, firstHabitsCompletions })
    await dispatch(updateAuthData(answer, false, true))
    if (withInit) await dispatch(appTasks().initAppData())
    trackEvent(AC.APP, AE.APP.device_auth_success)
  }

/** Opens the account that the server knows this device by. */
export const sendLoginByDevice = (): AppThunk<Promise<void>> => async (dispatch, getState) =>
  dispatch(finishLogin(await postLoginByDeviseAPI(getState().app.isFirstSession)))

/** Opens the account that was made on the website. */
export const sendLoginByWeb = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const state = getState()
  const uuid = getUuidFromWeb(state)
  if (!uuid) throw new Error('Need set uuidFromWeb in store')
  dispatch(finishLogin(await postLoginByUUID(uuid, selectRemoteCourseParams(state), state.app.isFirstSession)))
}

export const sendLoginByWebOrDevice =
  (uuid: string | null, user_id: string | null): AppThunk<Promise<LoginWay>> =>
  async (dispatch, getState) => {
    if (!uuid || uuid === getUuidFromWeb(getState())) {
      await dispatch(sendLoginByDevice())
      return 'device'
    }
    dispatch(setUuidFromWeb(uuid))
    // Whoever knows the uuid can open the account, so it stays out of the event.
    trackEvent(AC.APP, AE.APP.web_uuid, { user_id })
    try {
      await dispatch(sendLoginByWeb())
    } catch (error) {
      // Else the same link would pass for one that was used already.
      dispatch(setUuidFromWeb(null))
      throw error
    }
    forgetLinkParameter('uuid')
    return 'web'
  }

/** Leaves the present account for the one of a link. Null: it is the present one. */
export const relogin =
  (uuid: string | null, userId: string | null): AppThunk<Promise<LoginWay | null>> =>
  async (dispatch, getState) => {
    if (uuid === getUuidFromWeb(getState())) return null
    if (getState().user.accessToken) await dispatch(endSession())
    return dispatch(sendLoginByWebOrDevice(uuid, userId))
  }

/** The first load need not wait until the account has its properties. */
const finishLogin =
  (answer: AuthData): AppThunk =>
  dispatch => {
    dispatch(updateAuthData(answer, false, true)).catch(() => undefined)
    if (answer.is_onboarding_finished) dispatch(setOnboardingCompletedAC(true))
  }
