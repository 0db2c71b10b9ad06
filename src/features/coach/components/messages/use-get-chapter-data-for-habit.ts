import { useAppSelector } from '@/core/store/hooks'
import {
  selectChapterCompletionsForCurrentModule,
  selectCurrentModuleSummary,
} from '@/features/courses/state/position-selectors'

/** Where the habit's course goes on. There is no chapter when the module is done or was never loaded. */
export function useGetChapterDataForHabit(userHabitId: number) {
  const module = useAppSelector(state => selectCurrentModuleSummary(state, { userHabitId }))
  const completions = useAppSelector(state => selectChapterCompletionsForCurrentModule(state, { userHabitId }))
  const currentChapter = module?.chapters.find(({ id }) => !(id in completions))
  return { module, currentChapter }
}
