import type { AppThunk } from '@/app/store/state'
import { RemoteError } from './remote-error'

/** So long a server that has stumbled gets to stand up again. */
const PAUSE = 1000

export const isServerFault = (error: unknown) => error instanceof RemoteError && (error.status ?? 0) >= 500

/** For what nobody can do without: after a fault of the server, or what else may pass, it is asked for once more. */
export const withSecondTry =
  <Answer>(load: () => AppThunk<Promise<Answer>>, mayPass: (error: unknown) => boolean = isServerFault) =>
  (): AppThunk<Promise<Answer>> =>
  async dispatch => {
    try {
      return await dispatch(load())
    } catch (error) {
      if (!mayPass(error)) throw error
      await new Promise(resolve => setTimeout(resolve, PAUSE))
      return dispatch(load())
    }
  }
