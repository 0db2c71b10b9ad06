import type { AppState } from '@/app/store/state'
import { t } from '@/core/texts'
import { countUnits, getDailyHabitItemInActiveDay } from '@/features/courses/state/daily-selectors'
import type { TodayHabit } from '@/features/habits/state/today-selectors'

/** What a screen reader says of a habit's card: its name, and how far it is done on the day that is shown. */
export function selectCardLabel(state: AppState, { id, name, isActiveDay }: TodayHabit) {
  if (!isActiveDay) return t('TODAY.CARD_LABEL.RESTING', { name })
  const units = countUnits(getDailyHabitItemInActiveDay(state, { userHabitId: id }))
  const { countComplete: done, countTotal: total } = units
  if (!done) return t('TODAY.CARD_LABEL.OPEN', { name })
  return done < total ? t('TODAY.CARD_LABEL.PARTLY_DONE', { name, done, total }) : t('TODAY.CARD_LABEL.DONE', { name })
}
