/** The `name` of our server's answer when it does not know the session. */
const UNAUTHORIZED = 'Unauthorized'

/** The body of an error response, or the transport's error if there was no response. */
export type FailureValue = Record<string, unknown> & {
  error?: unknown
  status?: number
  message?: unknown
  data?: unknown
}

/** Every failed request rejects with one of these. Without `status` there was no response. */
export class RemoteError extends Error {
  readonly status?: number
  readonly json: FailureValue
  /** Tells refusals apart, see `getTextByErrorCode`. */
  readonly code: unknown

  constructor(failure: FailureValue) {
    super(typeof failure.error === 'string' ? failure.error : '')
    this.name = 'RemoteError'
    this.status = failure.status
    this.json = failure
    this.code = (failure.data as { code?: unknown } | null | undefined)?.code
  }
}

/** The response took too long, or the request was cancelled because the person has signed out. */
export const isAborted = (error: unknown) => error instanceof RemoteError && error.json.name === 'AbortError'

/** Our server has refused the request. False without a response, after a server fault, and for a page of a proxy. */
export const isRefusal = (error: unknown): error is RemoteError =>
  error instanceof RemoteError && Math.floor((error.status ?? 0) / 100) === 4 && typeof error.json.name === 'string'

/** What the request was about has been deleted, e.g. on another device. */
export const isGone = (error: unknown) => isRefusal(error) && error.status === 404

/** Proxies and public networks respond with 401 too. Only a refusal by our own server ends the session. */
export const isUnauthorized = (error: unknown) => isRefusal(error) && error.json.name === UNAUTHORIZED
