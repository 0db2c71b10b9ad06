import type { AppThunk } from '@/app/store/state'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { addRequestAction, updateRequestAC } from '@/core/app-status/actions'
import { onlyFirstFetchParams, REMOTE_DEFAULT_PARAMS, type RemoteParams } from './defaults'
import { createPivraConfigNormalizer } from './normalizer'
import { hasExperiments } from './pivra/api'
import { pivraClient } from './pivra/client'
import { setRemoteConfigData } from './slice'

/** Seconds for which the last document is reused, for example after a quick restart. */
const FETCH_TTL = 60

const normalize = createPivraConfigNormalizer(REMOTE_DEFAULT_PARAMS)

async function fetchPivraConfigData() {
  await pivraClient.fetch(FETCH_TTL)
  return normalize(await pivraClient.activate())
}

/**
 * Loads the parameters of the experiments service into the store, once at each start. Never rejects: without a valid
 * response the last values stay. The request log lists it with the requests to the back end.
 */
export const initRemoteConfig = (): AppThunk<Promise<Partial<RemoteParams>>> => async (dispatch, getState) => {
  if (!hasExperiments) return getState().remoteConfig
  const { id } = dispatch(addRequestAction('', 'PIVRA', '', null))
  const start = Date.now()
  const track = (event: string) => trackEvent(AC.APP_LIB, event, { executionTime: Date.now() - start })
  trackEvent(AC.APP_LIB, AE.APP_LIB.pivra_start)
  track(AE.APP_LIB.pivra_init_finish)
  try {
    const params: Partial<RemoteParams> = await fetchPivraConfigData()
    track(AE.APP_LIB.pivra_fetch_finish)
    if (getState().remoteConfig.hasFirstFetch) onlyFirstFetchParams.forEach(key => delete params[key])
    dispatch(setRemoteConfigData(params))
    track(AE.APP_LIB.pivra_finish)
    dispatch(updateRequestAC({ id, newParams: { status: 200, hasError: false } }))
    return params
  } catch (error) {
    const { name, message } = error as Error
    track(AE.APP_LIB.pivra_finish)
    dispatch(updateRequestAC({ id, newParams: { status: -1, hasError: true, result: { name, message } } }))
    return getState().remoteConfig
  }
}
