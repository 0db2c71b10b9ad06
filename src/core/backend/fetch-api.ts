import { isPlainObject } from '@reduxjs/toolkit'
import { addRequestAction, updateRequestAC } from '@/core/app-status/actions'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import type { Shape } from '@/core/store/shapes'
import { APP_INFO } from '@/platform/device/app-info'
import { OS_NAME } from '@/platform/device/os'
import { checkConnection } from '@/platform/network/connection'
import { environmentOf } from './api-config'
import { connected } from './connection'
import { getTextByErrorCode } from './error-texts'
import { hideSecrets } from './hide-secrets'
import { toQueryText, type Query } from './query-text'
import { isUnauthorized, RemoteError, type FailureValue } from './remote-error'
import { requestErrorReporter } from './request-error-reporter'
import { send } from './transport'

type FetchApiOptions = {
  method?: string
  query?: Query | null
  data?: unknown
  headers?: Record<string, string>
  /** Checks the response. One that does not pass counts as a failure. */
  shape?: Shape
}

const LONG_REQUEST = 5_000
/** Of longer responses only the length is logged, or the app would hold all its content several times. */
const LOGGED_LENGTH = 20_000
const SIGN_IN_PATHS = /^(auth|reset-password)\//
/** Requests and responses there are never logged: they hold passwords, codes, tokens and private notes. */
const PRIVATE_PATHS = /^(auth|reset-password|journal|diaries|users-insights-answers|courses\/(save-form|forms))(\/|$)/

let checkUnauthorized = false
let cancellation = new AbortController()
let lostToken: string | undefined

/** Off while the app starts, because `startApplication` handles lost sessions itself. */
export function setCheckUnauthorized(enabled: boolean) {
  checkUnauthorized = enabled
}

export function abortAllRequests() {
  cancellation.abort()
  cancellation = new AbortController()
}

const getURL = () => environmentOf(connected().getState().app.apiPath).url
const getAPIUrl = () => `${getURL()}/app/api/v1/`
export const getAPIUrlSync = getAPIUrl
export const getAPISecretKey = () => environmentOf(connected().getState().app.apiPath).secretKey

/** Sends a request to the app's own back end. Resolves to the parsed JSON; rejects with a `RemoteError`. */
export async function fetchApi<Answer = unknown>(path: string, options: FetchApiOptions = {}): Promise<Answer> {
  const { dispatch, getState } = connected()
  const { method = 'GET', data, shape } = options
  const { accessToken, id: accountId } = getState().user
  const token = accessToken ?? ''
  // Signing up gives the same account another token; responses to earlier requests stay valid.
  const isSameAccount = () => {
    const { user } = getState()
    return user.accessToken === token || (user.accessToken !== null && user.id !== null && user.id === accountId)
  }
  const base = getAPIUrl()
  const query = toQueryText(options.query ?? {})
  const fullPath = query ? `${path}?${query}` : path
  const isPrivate = PRIVATE_PATHS.test(path)
  const { signal } = cancellation

  const { id } = dispatch(addRequestAction(base, fullPath, method, isPrivate ? null : (hideSecrets(data) ?? null)))
  const log = (newParams: object) => dispatch(updateRequestAC({ id, newParams }))
  const longRequest = setTimeout(() => trackEvent(AC.APP, AE.APP.long_request, { path, method }), LONG_REQUEST)

  try {
    const answer = await send(base + fullPath, {
      method,
      body: isPlainObject(data) ? JSON.stringify(data) : (data as string | undefined),
      headers: { ...defaultHeaders(token), ...options.headers },
      signal,
    })
    // A response that arrives after its session has ended would give one person's data to the next.
    if (token && !isSameAccount() && !SIGN_IN_PATHS.test(path))
      throw { status: answer.status, error: 'The session has ended' }
    if (shape && !shape(answer.value)) throw { status: answer.status, error: 'The answer has an unexpected form' }
    const isLong = answer.length > LOGGED_LENGTH
    const result = isLong ? `${answer.length} characters` : hideSecrets(answer.value)
    log({ status: answer.status, ...(!isPrivate && { result }) })
    return answer.value as Answer
  } catch (failure) {
    const error = new RemoteError(failure as FailureValue)
    if (!error.status && !signal.aborted) void checkConnection()
    report(error, method, base + fullPath)
    log({ status: error.status, hasError: true, ...(!isPrivate && { result: hideSecrets(error.json) }) })
    leaveLostSession(error, token)
    throw error
  } finally {
    clearTimeout(longRequest)
  }
}

const defaultHeaders = (token: string) => ({
  Accept: 'application/json',
  'Accept-Encoding': 'gzip',
  Authorization: `Bearer ${token}`,
  'Content-Type': 'application/json; charset=UTF-8',
  'X-Platform': OS_NAME,
  'X-App-Version': APP_INFO.version,
})

function report(error: RemoteError, method: string, address: string) {
  requestErrorReporter.sendErrorInFirebase({ serverResponse: hideSecrets(error.json), sentData: { method } }, address)
  const text = getTextByErrorCode(error.code)
  if (text) connected().showError(text)
}

const isCurrentToken = (token: string) => connected().getState().user.accessToken === token

/**
 * Several requests can fail at once because the session has ended, and a late response may belong to a session that has
 * been replaced. So `onSessionLost` is called once for each token, and only for the current one.
 */
function leaveLostSession(error: RemoteError, token: string) {
  if (!checkUnauthorized || !isUnauthorized(error) || !isCurrentToken(token) || lostToken === token) return
  lostToken = token
  connected().onSessionLost()
}
