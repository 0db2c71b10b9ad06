import type { Store } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import { preloadPictures } from '@/features/courses/state/chapter-media'
import { STATUS_LOADING_CHAPTER } from '@/features/courses/state/constants'
import type { CourseChapter } from '@/features/courses/state/records'
import { getChaptersStatus } from '@/features/courses/state/slice'

/** Resolves when the files of a chapter are loaded or have failed. The download must have been started before. */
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

/** Finding stored files takes a moment, in which a loading page would only flicker. */
const SHORT_WAIT = 300

export const isSoonDone = (work: Promise<unknown>) =>
  Promise.race([work.then(() => true), new Promise<boolean>(resolve => setTimeout(resolve, SHORT_WAIT, false))])
