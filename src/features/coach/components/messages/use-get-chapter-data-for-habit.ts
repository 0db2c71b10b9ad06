import { useAppSelector } from '@/core/store/hooks'
import {
  selectChapterCompletionsForCurrentModule,
  selectCurrentModuleSummary,
} from '@/features/courses/state/position-selectors'

/** The next chapter of the habit's course. Undefined when the module is done or isn't loaded. */
export function useGetChapterDataForHabit(userHabitId: number) {
  const module = useAppSelector(state => selectCurrentModuleSummary(state, { userHabitId }))
  const completions = useAppSelector(state => selectChapterCompletionsForCurrentModule(state, { userHabitId }))
  const currentChapter = module?.chapters.find(({ id }) => !(id in completions))
  return { module, currentChapter }
}
