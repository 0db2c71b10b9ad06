/*
 * Gives components the habit sentence and the current user habit. The sentence is built from the
 * arguments alone, while the habit is read from the store by its id.
 */
import { useMemo } from 'react'
import type { Weekday } from '@/core/dates/constants'
import { useAppSelector } from '@/core/store/hooks'
import { getHabitDescription } from './description-texts'
import { selectUserHabit } from './selectors'

type Description = {
  action?: string
  place?: string
  repeatDays?: Weekday[]
  splitText?: boolean
  time?: string | null
}

/**
 * Dependencies are compared by identity, so a caller that builds a new repeatDays array on each
 * render gets a new text, or word list, each time.
 */
export const useGetHabitDescription = ({ action, place, repeatDays, splitText, time }: Description) =>
  useMemo(
    () => getHabitDescription({ action, place, repeat_days: repeatDays, splitText, time }),
    [action, place, repeatDays, splitText, time],
  )

export const useSelectCurrentUserHabit = (userHabitId: number) =>
  useAppSelector(state => selectUserHabit(state, { userHabitId }))
