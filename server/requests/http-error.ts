/** Error codes for which the app has messages. */
export const CODES = {
  accountExists: 11,
  wrongPassword: 12,
  unknownEmail: 13,
  unknownIdentity: 14,
  wrongResetCode: 15,
  noResetCode: 16,
  resetCodeVoid: 17,
  tooManyTries: 18,
}

/**
 * Every value in CODES needs a message here, since refuse looks it up without a fallback.
 */
const MESSAGES: Record<number, string> = {
  11: 'An account with these credentials exists already.',
  12: 'The password is wrong.',
  13: 'No account has this e-mail address.',
  14: 'No account has these credentials.',
  15: 'The code is wrong.',
  16: 'There is no valid code for this address.',
  17: 'The code is void after too many tries.',
  18: 'Too many tries, please wait.',
}

const NAMES: Record<number, string> = {
  400: 'Bad request',
  401: 'Unauthorized',
  403: 'Forbidden',
  404: 'Not found',
  413: 'Too large',
  429: 'Too many requests',
  500: 'Server fault',
}

/** An error response. Throwing it also rolls back the request's transaction. */
export class HttpError extends Error {
  status: number
  code: number | undefined

  constructor(status: number, message: string, code?: number) {
    super(message)
    this.status = status
    this.code = code
  }

  /**
   * JSON.stringify calls this. Without it the message would be lost, because that property of an
   * error is not enumerable. A status without a name is called "Error", and data is present only
   * if there is a code.
   */
  toJSON() {
    const name = NAMES[this.status] ?? 'Error'
    return {
      error: name,
      name,
      message: this.message,
      ...(this.code === undefined ? {} : { data: { code: this.code } }),
    }
  }
}

/**
 * Returns the error, so the caller has to throw it. Code 18 gives status 429, the others 400.
 */
export function refuse(code: number) {
  return new HttpError(code === CODES.tooManyTries ? 429 : 400, MESSAGES[code]!, code)
}

export function badRequest(message: string) {
  return new HttpError(400, message)
}

/**
 * The message leaves open whether a record is absent or belongs to somebody else.
 */
export function notFound() {
  return new HttpError(404, 'There is nothing here for you.')
}
