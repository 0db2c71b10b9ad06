import type { AppThunk } from '@/app/store/state'
import { isUnauthorized, RemoteError } from './remote-error'

const FIRST_PAUSE = 1000

type Load<Answer> = () => AppThunk<Promise<Answer>>

/**
 * Repeats a failed load until it succeeds. The caller waits for two tries; the others follow in the background, after
 * longer and longer pauses, so that a server in trouble can recover. If one of those succeeds, `whenLate` runs.
 *
 * Nothing is repeated after the person has signed out, when the load has been called again, or without a connection:
 * once that is back, everything is loaded anew.
 */
export function untilLoaded<Answer>(load: Load<Answer>, whenLate?: () => AppThunk): Load<Answer> {
  let calls = 0
  return () => (dispatch, getState) => {
    const call = ++calls
    const { accessToken } = getState().user
    const canRepeat = (error: unknown) => {
      const { app, user } = getState()
      const isWanted = call === calls && user.accessToken === accessToken && app.isConnected
      return isWanted && error instanceof RemoteError && !isUnauthorized(error)
    }

    const ask = async (pause: number): Promise<Answer> => {
      try {
        return await dispatch(load())
      } catch (error) {
        if (!canRepeat(error)) throw error
        const next = wait(pause).then(() => (canRepeat(error) ? ask(pause * 2) : Promise.reject(error)))
        if (pause === FIRST_PAUSE) return next
        next.then(() => whenLate && dispatch(whenLate())).catch(() => undefined)
        throw error
      }
    }
    return ask(FIRST_PAUSE)
  }
}

const wait = (ms: number) => new Promise(resolve => setTimeout(resolve, ms))
