/** The `name` of our server's answer when it does not know the session. */
const UNAUTHORIZED = 'Unauthorized'

/** What the server said when it refused, or the transport's error when no answer came. */
export type FailureValue = Record<string, unknown> & {
  error?: unknown
  status?: number
  message?: unknown
  data?: unknown
}

/** Every failed request ends in one of these. Without `status` no answer came. */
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

/** The server has understood and said no. No answer, a fault of the server or somebody else's page say nothing. */
export const isRefusal = (error: unknown): error is RemoteError =>
  error instanceof RemoteError && Math.floor((error.status ?? 0) / 100) === 4 && typeof error.json.name === 'string'

/** Proxies and public networks answer 401 too, with a page of theirs. Only our own server can end a session. */
export const isUnauthorized = (error: unknown) => isRefusal(error) && error.json.name === UNAUTHORIZED
