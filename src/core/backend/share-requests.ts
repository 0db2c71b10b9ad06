import type { AppThunk } from '@/app/store/state'

/** Parallel calls for the same id share a request. */
export function shareRequests<Result>(send: (id: number) => AppThunk<Promise<Result>>) {
  const running = new Map<number, Promise<Result>>()
  return (id: number): AppThunk<Promise<Result>> =>
    dispatch => {
      const request = running.get(id) ?? dispatch(send(id)).finally(() => running.delete(id))
      running.set(id, request)
      return request
    }
}
