import { memo } from 'react'
import type { Weekday } from '@/core/dates/constants'
import { getHabitDescriptionMissed } from '@/features/habits/state/description-texts'
import type { HabitType } from '@/features/habits/state/records'

type Props = { activeDay: string; repeat_days?: Weekday[]; type: HabitType }

/** Says on a day off when the habit is due again. Must be rendered inside a text. */
export const HabitDescriptionMissed = memo(function HabitDescriptionMissed({ activeDay, repeat_days, type }: Props) {
  return <>{getHabitDescriptionMissed(activeDay, repeat_days, type)}</>
})
