/*
 * Fetches the progress of one month and renders it as rows of days. The effect asks for the range
 * while the screen is focused, and the result is read back from the store through a selector. For
 * today the live daily record takes precedence over the calendar's data. Days are compared as
 * year-month-day strings, whose alphabetical order is also their order in time.
 */
import { useFocusEffect } from '@react-navigation/native'
import { memo, useCallback } from 'react'
import { StyleSheet, View } from 'react-native'
import { getIsInUse } from '@/core/app-status/selectors'
import { formatDate, today as getToday } from '@/core/dates/date'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { countUnits, getDailyHabitItemInToday } from '@/features/courses/state/daily-selectors'
import { fetchCalendarProgress } from '@/features/habits/state/calendar-actions'
import { getHabitCalendarProgress } from '@/features/habits/state/calendar-selectors'
import { getDayLabel } from '@/features/habits/state/day-label'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { getDayValue } from './day-look'
import { DayComponent } from './DayComponent'
import { lastDayOf, weeksOf } from './months'

type Props = { month: string; userHabit: UserHabitMerged | null }

const EVERY_DAY = 7

/** The days of a month, one row per week. */
export const DaysListComponent = memo(function DaysListComponent({ month, userHabit }: Props) {
  const userHabitId = userHabit?.id ?? -1
  const progress = useAppSelector(state => getHabitCalendarProgress(state, { userHabitId }))
  // Two of three units give about 0.67. With no units at all it returns undefined instead of
  // dividing by zero, and valueOf then uses the calendar's value. The result is a plain number, so
  // an unchanged ratio causes no new render.
  const progressToday = useAppSelector(state => {
    const { countTotal, countComplete } = countUnits(getDailyHabitItemInToday(state, { userHabitId }))
    return countTotal ? countComplete / countTotal : undefined
  })
  useLoadedDays(month, userHabit)

  const today = getToday()
  // Null makes the day look unplanned, so without a habit the whole month is faded.
  const valueOf = (day: string) => {
    if (!userHabit) return null
    // Today's own record includes checks immediately.
    const done = day === today && progressToday !== undefined ? progressToday : progress?.[day]?.progress
    const { repeat_days: repeatDays, mCreationDate } = userHabit
    return getDayValue(day, done, { repeatDays, creationDay: formatDate(mCreationDate), today })
  }
  return (
    <View>
      {weeksOf(month).map((days, row) => (
        <View key={row} style={styles.week}>
          {days.map((day, column) => {
            // Empty places before the first or after the last day still take up a column, which
            // keeps the other days under their weekday.
            if (!day) return <View key={column} style={styles.blank} />
            // The day of the month starts at the ninth character; Number also drops the leading
            // zero, so "07" becomes 7.
            const [number, value] = [Number(day.slice(8)), valueOf(day)]
            return (
              <DayComponent
                key={day}
                number={number}
                value={value}
                isToday={day === today}
                label={getDayLabel(String(number), day > today ? null : value)}
                isLinked={userHabit?.repeat_days.length === EVERY_DAY}
              />
            )
          })}
        </View>
      ))}
    </View>
  )
})

/** Loads the month's progress, limited to the habit's first day and today. Reloads when the screen is focused. */
function useLoadedDays(month: string, userHabit: UserHabitMerged | null) {
  const dispatch = useAppDispatch()
  const isInUse = useAppSelector(getIsInUse)
  // useFocusEffect runs again whenever its callback changes, so useCallback is needed to avoid a
  // request on each render. A new month, a changed habit or a return to use while focused loads
  // the days again.
  useFocusEffect(
    useCallback(() => {
      if (!userHabit || !isInUse) return
      const [creationDay, today, lastDay] = [formatDate(userHabit.mCreationDate), getToday(), lastDayOf(month)]
      // For a habit created on the 10th with today the 20th, the current month loads from the 10th
      // to the 20th. An earlier creation day leaves the start of the month in place.
      const from = month > creationDay ? month : creationDay
      // For the next month this is today, which lies before from, so the check below skips the
      // request.
      const to = lastDay < today ? lastDay : today
      // If it fails, the days stay as they are.
      if (from <= to) dispatch(fetchCalendarProgress(from, to, userHabit.id)).catch(() => undefined)
    }, [dispatch, isInUse, month, userHabit]),
  )
}

const styles = StyleSheet.create({
  week: { flexDirection: 'row' },
  blank: { flex: 1 },
})
