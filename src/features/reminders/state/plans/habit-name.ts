import type { AppState } from '@/app/store/state'
import { upperFirst } from '@/core/texts/text-helpers'
import { selectUserHabitEvenDeleted } from '@/features/habits/state/selectors'

/** Turns "DRINK Water" into "Drink water". Empty for unknown habits. */
export const getHabitNameInLowerCase = (state: AppState, userHabitId: number) =>
  upperFirst(selectUserHabitEvenDeleted(state, { userHabitId })?.name.toLowerCase() ?? '')
