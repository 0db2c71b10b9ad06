import type { Store } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import { STATUS_LOADING_CHAPTER } from '@/features/courses/state/constants'
import { getChaptersStatus } from '@/features/courses/state/slice'

type Source = Pick<Store<AppState>, 'getState' | 'subscribe'>

export const areFilesThere = (state: AppState, idChapter?: number) =>
  getChaptersStatus(state)[idChapter ?? -1] === STATUS_LOADING_CHAPTER.DONE

/** Answers whether the files of a chapter are there, at the latest after so many milliseconds. */
export function waitForFiles({ getState, subscribe }: Source, idChapter: number, longest = Infinity) {
  const areThere = () => areFilesThere(getState(), idChapter)
  return new Promise<boolean>(resolve => {
    if (areThere()) return resolve(true)
    const end = () => {
      clearTimeout(timer)
      unsubscribe()
      resolve(areThere())
    }
    const unsubscribe = subscribe(() => areThere() && end())
    const timer = longest === Infinity ? undefined : setTimeout(end, longest)
  })
}
