import type { AppState } from '@/app/store/state'
import { REMOTE_DEFAULT_PARAMS } from '@/core/remote-config/defaults'
import { userHabitIsHabit } from './predicates'
import type { UserHabit } from './records'

/** How many chapters of a module must be completed before the next one opens. */
export function getRequireChaptersCount(userHabit?: Pick<UserHabit, 'type' | 'required_chapters_count'> | null) {
  if (!userHabit) return 0
  const { habitBaseCountRequiredShortChapter, routineBaseCountRequiredShortChapter } = REMOTE_DEFAULT_PARAMS
  const usual = userHabitIsHabit(userHabit) ? habitBaseCountRequiredShortChapter : routineBaseCountRequiredShortChapter
  return userHabit.required_chapters_count ?? usual
}

/** Catalogue id of the suggested first habit for the chosen onboarding category. */
export const getFirstHabitOrRoutineIdByCategory = ({ onboarding, remoteConfig }: AppState) =>
  remoteConfig.firstHabitOrRoutineId[onboarding.category || 'MENTAL']
