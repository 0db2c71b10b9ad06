import { memo } from 'react'
import type { Weekday } from '@/core/dates/constants'
import { getHabitDescriptionMissed } from '@/features/habits/state/description-texts'
import type { HabitType } from '@/features/habits/state/records'

type Props = { activeDay: string; repeat_days?: Weekday[]; type: HabitType }

/** Says on a day without the habit when it comes back. A text, to be put into one. */
export const HabitDescriptionMissed = memo(function HabitDescriptionMissed({ activeDay, repeat_days, type }: Props) {
  return <>{getHabitDescriptionMissed(activeDay, repeat_days, type)}</>
})
