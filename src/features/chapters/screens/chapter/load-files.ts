import type { Store } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import { preloadPictures } from '@/features/courses/state/chapter-media'
import { STATUS_LOADING_CHAPTER } from '@/features/courses/state/constants'
import type { CourseChapter } from '@/features/courses/state/records'
import { getChaptersStatus } from '@/features/courses/state/slice'

/** Ends when the files of a chapter are there, or were given up. Their download has been started before. */
export async function loadFiles({ getState, subscribe }: Store<AppState>, chapter: CourseChapter) {
  const areThere = () => getChaptersStatus(getState())[chapter.id] === STATUS_LOADING_CHAPTER.DONE
  await new Promise<void>(resolve => {
    if (areThere()) return resolve()
    const unsubscribe = subscribe(() => {
      if (!areThere()) return
      unsubscribe()
      resolve()
    })
  })
  await preloadPictures(chapter)
}

/** Files that are there need a moment to be found; a loading page would only flash up for them. */
const SHORT_WAIT = 300

export const isSoonDone = (work: Promise<unknown>) =>
  Promise.race([work.then(() => true), new Promise<boolean>(resolve => setTimeout(resolve, SHORT_WAIT, false))])
