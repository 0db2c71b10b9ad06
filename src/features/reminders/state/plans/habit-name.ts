import type { AppState } from '@/app/store/state'
import { upperFirst } from '@/core/texts/text-helpers'
import { selectCurrentUserHabitFromAllHabits } from '@/features/habits/state/selectors'

/** Turns "DRINK Water" into "Drink water". Empty for unknown habits. */
export const getHabitNameInLowerCase = (state: AppState, userHabitId: number) =>
  upperFirst(selectCurrentUserHabitFromAllHabits(state, { userHabitId })?.name.toLowerCase() ?? '')
