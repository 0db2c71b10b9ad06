import { LIMITS } from '../limits.ts'
import { CODES, refuse } from './http-error.ts'

/** Runs one request of an account at a time, so that one with very many habits cannot hold up the others. */
export class Turns {
  /** For each account with a running request, those that wait for its end. */
  private waiting = new Map<number, (() => void)[]>()

  async take<Answer>(accountId: number, run: () => Answer) {
    const waiting = this.waiting.get(accountId)
    if (waiting?.length === LIMITS.waitingRequests) throw refuse(CODES.tooManyTries)
    if (waiting) await new Promise<void>(resolve => waiting.push(resolve))
    else this.waiting.set(accountId, [])
    const start = performance.now()
    try {
      return await run()
    } finally {
      const length = performance.now() - start
      const end = () => this.end(accountId)
      if (length > LIMITS.longRequestMs) setTimeout(end, 2 * length)
      else if (this.waiting.get(accountId)!.length) setImmediate(end)
      else end()
    }
  }

  private end(accountId: number) {
    const next = this.waiting.get(accountId)!.shift()
    if (next) next()
    else this.waiting.delete(accountId)
  }
}
