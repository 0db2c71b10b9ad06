import type { AppThunk } from '@/app/store/state'
import { watchConnection } from '@/platform/network/connection'
import { RemoteError } from './remote-error'

/** Gives the server time to recover before the second try. */
const PAUSE = 1000

export const isServerFault = (error: unknown) => error instanceof RemoteError && (error.status ?? 0) >= 500

/** For loads that a connection that drops for a moment must not prevent. */
export const ANY_ERROR = () => true

function whenConnected() {
  let stop = () => {}
  const connected = new Promise<void>(resolve => {
    stop = watchConnection(isConnected => isConnected && resolve())
  })
  return connected.then(() => stop())
}

/**
 * Repeats a load once if it failed by a server fault or by another error that `mayPass` accepts: after a pause, and not
 * before there is a connection.
 */
export const withSecondTry =
  <Answer>(load: () => AppThunk<Promise<Answer>>, mayPass: (error: unknown) => boolean = isServerFault) =>
  (): AppThunk<Promise<Answer>> =>
  async dispatch => {
    try {
      return await dispatch(load())
    } catch (error) {
      if (!mayPass(error)) throw error
      await new Promise(resolve => setTimeout(resolve, PAUSE))
      await whenConnected()
      return dispatch(load())
    }
  }
