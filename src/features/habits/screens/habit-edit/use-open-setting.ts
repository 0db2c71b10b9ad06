import { useState } from 'react'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { selectIsCompletedChapterByType } from '@/features/courses/state/all-courses-selectors'
import type { TypeChapter } from '@/features/courses/state/constants'
import { getSettingsChapterInfo } from '@/features/courses/state/journey-selectors'
import { toCourse } from '@/features/courses/state/open-chapter'
import { useIsHere } from '@/ui/screens/use-is-here'

/**
 * Opens a setting that the course explains: its chapter if the person hasn't completed one of that type, otherwise the
 * selector screen. If the chapter can't be loaded, the selector opens too.
 */
export function useOpenSetting(userHabitId = -1, chapterType: TypeChapter, openSelector: () => void) {
  const dispatch = useAppDispatch()
  const isWanted = useIsHere()
  const chapter = useAppSelector(state => getSettingsChapterInfo(state, { userHabitId, chapterType }))
  const isKnown = useAppSelector(state => selectIsCompletedChapterByType(state, { chapterType }))
  const [isOpening, setIsOpening] = useState(false)

  const open = async () => {
    if (!chapter || isKnown) return openSelector()
    const { chapterNumber, moduleId, moduleVersion } = chapter
    setIsOpening(true)
    try {
      const options = { baseCourseVersion: moduleVersion, isFromSettings: true, isWanted }
      await dispatch(toCourse(userHabitId, chapterNumber, moduleId, options))
    } catch {
      if (isWanted()) openSelector()
    }
    setIsOpening(false)
  }
  return { isOpening, open }
}
