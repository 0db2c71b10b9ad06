/*
 * Builds the spoken text for a card from the habit and its unit counts on the active day, checking
 * for a resting day first, then a finished one, then partial or open progress.
 */
import type { AppState } from '@/app/store/state'
import { t } from '@/core/texts'
import { countUnits, getDailyHabitItemInActiveDay } from '@/features/courses/state/daily-selectors'
import { selectActiveDayIsFuture } from '@/features/habits/state/calendar-selectors'
import { userHabitIsRoutine } from '@/features/habits/state/predicates'
import type { TodayHabit } from '@/features/habits/state/today-selectors'

/** The accessibility label of a habit's card: its name, its progress on the shown day, and what a press does. */
export function selectCardLabel(state: AppState, userHabit: TodayHabit) {
  const { id, name, isActiveDay } = userHabit
  if (!isActiveDay) return t('TODAY.CARD_LABEL.RESTING', { name })
  const { countComplete: done, countTotal: total } = countUnits(
    getDailyHabitItemInActiveDay(state, { userHabitId: id }),
  )
  // `done &&` keeps 0 of 0 units from being read as done; that gets the open label, while 2 of 3
  // is partly done.
  if (done && done === total) return t('TODAY.CARD_LABEL.DONE', { name })

  const progress = t(`TODAY.CARD_LABEL.${done ? 'PARTLY_DONE' : 'OPEN'}`, { name, done, total })
  const kind = userHabitIsRoutine(userHabit) ? 'ROUTINE_CARD' : 'HABIT_CARD'
  // The hint about pressing is left out for a future day, on which the centred card is disabled.
  return selectActiveDayIsFuture(state) ? progress : `${progress}. ${t(`TODAY.${kind}.TRACK`)}`
}
