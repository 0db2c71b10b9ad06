import type { AppThunk } from '@/app/store/state'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { isRefusal } from '@/core/backend/remote-error'
import { getFirstHabitsCompletions, getHasManualFeed, selectRemoteCourseParams } from '@/core/remote-config/selectors'
import { appTasks } from '@/core/store/app-tasks'
import { setOnboardingCompletedAC } from '@/features/onboarding/state/slice'
import { forgetLinkParameter } from '@/platform/links/links'
import { updateAuthData } from './auth-data'
import type { AuthData } from './records'
import { postAuthByDeviceAPI, postLoginByDeviseAPI, postLoginByUUID } from './requests'
import { leaveAccount } from './sign-out'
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
    // Somebody quick has signed in to their own account meanwhile.
    if (getState().user.accessToken) return
    await dispatch(updateAuthData(answer, false, true))
    if (withInit) await dispatch(appTasks().initAppData())
    trackEvent(AC.APP, AE.APP.device_auth_success)
  }

/** Opens the account that the server knows this device by. */
export const sendLoginByDevice = (): AppThunk<Promise<void>> => async (dispatch, getState) =>
  dispatch(finishLogin(await postLoginByDeviseAPI(getState().app.isFirstSession)))

/**
 * Opens the account that was made on the website. Whoever is signed in leaves only once it has answered: a link that
 * leads nowhere must cost nobody what they have here.
 */
export const sendLoginByWeb =
  (uuid: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const state = getState()
    const answer = await postLoginByUUID(uuid, selectRemoteCourseParams(state), state.app.isFirstSession)
    if (state.user.accessToken) dispatch(leaveAccount())
    dispatch(setUuidFromWeb(uuid))
    dispatch(finishLogin(answer))
  }

export const sendLoginByWebOrDevice =
  (uuid: string | null, user_id: string | null): AppThunk<Promise<LoginWay>> =>
  async (dispatch, getState) => {
    if (!uuid || uuid === getUuidFromWeb(getState())) {
      await dispatch(sendLoginByDevice())
      return 'device'
    }
    // Whoever knows the uuid can open the account, so it stays out of the event.
    trackEvent(AC.APP, AE.APP.web_uuid, { user_id })
    try {
      await dispatch(sendLoginByWeb(uuid))
      forgetLinkParameter('uuid')
    } catch (error) {
      // After a lost connection the same link may be tried again; one that the server refuses need not.
      if (isRefusal(error)) forgetLinkParameter('uuid')
      throw error
    }
    return 'web'
  }

/** Leaves the present account for the one of a link. Null: it is the present one. */
export const relogin =
  (uuid: string, userId: string | null): AppThunk<Promise<LoginWay | null>> =>
  async (dispatch, getState) =>
    uuid === getUuidFromWeb(getState()) ? null : dispatch(sendLoginByWebOrDevice(uuid, userId))

/** The first load need not wait until the account has its properties. */
const finishLogin =
  (answer: AuthData): AppThunk =>
  dispatch => {
    dispatch(updateAuthData(answer, false, true)).catch(() => undefined)
    if (answer.is_onboarding_finished) dispatch(setOnboardingCompletedAC(true))
  }
