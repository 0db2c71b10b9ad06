import { useAppSelector } from '@/core/store/hooks'
import {
  selectChapterCompletionsForCurrentModule,
  selectCurrentModuleData,
} from '@/features/courses/state/position-selectors'

/** Where the habit's course goes on. No chapter while the pages are not loaded, or when the module is done. */
export function useGetChapterDataForHabit(userHabitId: number) {
  const moduleData = useAppSelector(state => selectCurrentModuleData(state, { userHabitId })) ?? null
  const completions = useAppSelector(state => selectChapterCompletionsForCurrentModule(state, { userHabitId }))
  const currentChapter = moduleData?.chapters.find(({ id }) => !(id in completions)) ?? null
  return { moduleData, currentChapter }
}
