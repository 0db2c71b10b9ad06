import type { AppState } from '@/app/store/state'
import { upperFirst } from '@/core/texts/text-helpers'
import { selectCurrentUserHabitFromAllHabits } from '@/features/habits/state/selectors'

/** "DRINK Water" becomes "Drink water". Empty for a habit that is not known. */
export const getHabitNameInLowerCase = (state: AppState, userHabitId: number) =>
  upperFirst(selectCurrentUserHabitFromAllHabits(state, { userHabitId })?.name.toLowerCase() ?? '')
