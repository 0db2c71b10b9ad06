import type { AppThunk } from '@/app/store/state'

/** Parallel calls for the same id share a request. */
export function shareRequests<Result, Id = number>(send: (id: Id) => AppThunk<Promise<Result>>) {
  const running = new Map<Id, Promise<Result>>()
  return (id: Id): AppThunk<Promise<Result>> =>
    dispatch => {
      const request = running.get(id) ?? dispatch(send(id)).finally(() => running.delete(id))
      running.set(id, request)
      return request
    }
}
