/*
 * Reports a completed chapter or module to the server and then records it in the store. Both
 * thunks take the course and version from the user habit, read the clock once, send the request
 * and dispatch only after a truthy response. If the request throws, the error reaches the caller
 * and the store stays as it was.
 */
import type { AppThunk } from '@/app/store/state'
import { DATE_TIME_FULL_FORMAT } from '@/core/dates/constants'
import { formatDate } from '@/core/dates/date'
import { getUserHabit } from '@/features/habits/state/getters'
import { chapterCompleted } from './announcements'
import { postChapterCompletedAPI, postModuleCompletedAPI } from './requests'
import { setCompletedChapter, setCompletedModule } from './slice'

/** The time of the completion, read before the request, because the response may arrive after midnight. */
function readNow() {
  // Both strings come from one Date, so the day sent and the day stored can't differ.
  const now = new Date()
  return { moment: formatDate(now, DATE_TIME_FULL_FORMAT), day: formatDate(now) }
}

/** Updates the store only after the server has confirmed it. Resolves to the response. */
export const sendChapterComplete =
  (userHabitId: number, idModule: number, idChapter: number): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const { base_course_id: course, base_course_version: version } = getUserHabit(getState(), { userHabitId })
    const { moment, day } = readNow()
    const answer = await postChapterCompletedAPI(userHabitId, course, version, idModule, idChapter, moment)
    // The falsy response is passed on, so that the caller can tell a rejection from a success.
    if (!answer) return answer
    dispatch(
      setCompletedChapter({ userHabitId, idCourse: course, versionCourse: version, idModule, idChapter, date: day }),
    )
    // Announced after the store update, so that listeners already find the chapter completed.
    dispatch(chapterCompleted.announce({ userHabitId, idChapter }))
    return answer
  }

export const sendModuleComplete =
  (userHabitId: number, idModule: number): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const { base_course_id: course, base_course_version: version } = getUserHabit(getState(), { userHabitId })
    const { moment, day } = readNow()
    const answer = await postModuleCompletedAPI(userHabitId, course, version, idModule, moment)
    if (answer)
      dispatch(setCompletedModule({ userHabitId, idCourse: course, versionCourse: version, idModule, date: day }))
    return answer
  }
