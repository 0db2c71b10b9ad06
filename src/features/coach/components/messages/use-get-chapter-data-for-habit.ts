import { useAppSelector } from '@/core/store/hooks'
import { selectActiveChapterNumber, selectCurrentModuleSummary } from '@/features/courses/state/position-selectors'

/** The next chapter of the habit's course. Undefined when the module is done or isn't loaded. */
export function useGetChapterDataForHabit(userHabitId: number) {
  const module = useAppSelector(state => selectCurrentModuleSummary(state, { userHabitId }))
  const number = useAppSelector(state => selectActiveChapterNumber(state, { userHabitId }))
  const currentChapter = module?.chapters.find(({ chapter_number }) => chapter_number === number)
  return { module, currentChapter }
}
