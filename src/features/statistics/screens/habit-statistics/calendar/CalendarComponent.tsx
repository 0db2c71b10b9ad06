/*
 * Holds the selected month and gives it to the row of month names and the grid of days. Months are
 * indexes relative to the current one: 0 is now, -1 the month before, 1 the next. A tap changes
 * index at once, while position and settled come from the month switch and drive both parts
 * together.
 */
import { memo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AC, AE, AP } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { formatDate, today } from '@/core/dates/date'
import { useAppSelector } from '@/core/store/hooks'
import { selectUserHabitEvenDeleted } from '@/features/habits/state/selectors'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { dw } from '@/ui/theme/dimensions'
import { DaysComponent } from './DaysComponent'
import { countMonths, monthOf } from './months'
import { MonthsComponent } from './MonthsComponent'
import { useMonthSwitch } from './use-month-switch'

/** The calendar of a habit, from its first month to the next one. */
export const CalendarComponent = memo(function CalendarComponent({ userHabitId }: { userHabitId: number }) {
  const userHabit = useAppSelector(state => selectUserHabitEvenDeleted(state, { userHabitId }))
  // Fixed on mount, because all indexes are relative to it. If it moved on at midnight, the same
  // index would suddenly mean another month.
  const [currentMonth] = useState(() => monthOf(today()))
  const [index, setIndex] = useState(0)
  const { position, settled } = useMonthSwitch(index)
  // A habit created two months ago gives -2, the earliest month offered. Without a habit it is 0.
  const firstIndex = userHabit ? countMonths(currentMonth, monthOf(formatDate(userHabit.mCreationDate))) : 0

  // Compares with the old index before setting the new one, otherwise the direction for analytics
  // would be lost.
  const onChangeCurrentMonth = useLatestCallback((next: number) => {
    const { navigation } = AP.STATS.month.change
    trackEvent(AC.STATS, AE.STATS.month.change, { navigation: next > index ? navigation.next : navigation.prev })
    setIndex(next)
  })
  return (
    <View style={styles.block}>
      <MonthsComponent
        currentMonth={currentMonth}
        firstIndex={firstIndex}
        settled={settled}
        position={position}
        isSwitching={index !== settled}
        onChange={onChangeCurrentMonth}
      />
      <DaysComponent
        currentMonth={currentMonth}
        index={index}
        settled={settled}
        position={position}
        userHabit={userHabit}
      />
    </View>
  )
})

const styles = StyleSheet.create({ block: { marginVertical: dw(20) } })
