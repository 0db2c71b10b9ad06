export const UNAUTHORIZED_STATUS = 401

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

  constructor(failure: FailureValue) {
    super(typeof failure.error === 'string' ? failure.error : '')
    this.name = 'RemoteError'
    this.status = failure.status
    this.json = failure
  }
}

export const isUnauthorized = (error: unknown) => error instanceof RemoteError && error.status === UNAUTHORIZED_STATUS

/** The server has understood and said no. No answer, a fault of the server or somebody else's page say nothing. */
export const isRefusal = (error: unknown) =>
  error instanceof RemoteError && error.status !== undefined && error.status >= 400 && error.status < 500
