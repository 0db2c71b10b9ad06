import { useCallback, useState } from 'react'
import type { AppThunk } from '@/app/store/state'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { selectCourseForReadInstruction } from '@/features/courses/state/all-courses-selectors'
import { setReadInstruction } from '@/features/courses/state/slice'
import { getIsFinishedFirstSession } from '@/features/onboarding/state/first-session-selectors'

/** Resolves whether a course was finished since the last call, and marks it as announced. */
const takeFinishedCourse = (): AppThunk<boolean> => (dispatch, getState) => {
  const userHabitId = selectCourseForReadInstruction(getState())
  if (userHabitId === null) return false
  dispatch(setReadInstruction(userHabitId))
  return true
}

/** Controls the dialog about a finished course. It waits until the guided first session has ended. */
export function useCourseDone() {
  const dispatch = useAppDispatch()
  const isFinishedFirstSession = useAppSelector(getIsFinishedFirstSession)
  const [isShowModalDone, setIsShowModalDone] = useState(false)
  return {
    isVisible: isShowModalDone && isFinishedFirstSession,
    check: useCallback(() => {
      if (dispatch(takeFinishedCourse())) setIsShowModalDone(true)
    }, [dispatch]),
    close: useCallback(() => setIsShowModalDone(false), []),
  }
}
