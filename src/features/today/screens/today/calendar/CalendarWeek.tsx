import { memo, useMemo } from 'react'
import { shallowEqual } from 'react-redux'
import { StyleSheet, View } from 'react-native'
import type { AppState } from '@/app/store/state'
import { addDays, formatDate } from '@/core/dates/date'
import { useAppSelector } from '@/core/store/hooks'
import { getActiveDay, getDayProgress, selectTodayMoment } from '@/features/habits/state/calendar-selectors'
import { selectDateCreationFirstHabit, selectNotDeletedUserHabits } from '@/features/habits/state/selectors'
import { WINDOW } from '@/ui/theme/dimensions'
import { CalendarItem } from './CalendarItem'

const ITEM_WIDTH = WINDOW.width / 7

/** A loaded day without progress had nothing to do, so it counts as complete. */
function getItemProgress(state: AppState, day: string) {
  const entry = getDayProgress(state, day)
  return entry ? (entry.progress ?? 1) : null
}

const getActiveDayAmong = (state: AppState, days: string[]) => {
  const day = getActiveDay(state)
  return days.includes(day) ? day : null
}

type Props = {
  week: string
  /** Keyboards and screen readers skip weeks that aren't visible. */
  isInView: boolean
  onPress: (day: string) => void
}

/** One page of the calendar. It only selects its own days from the store, so that a check re-renders one week. */
export const CalendarWeek = memo(function CalendarWeek({ week, isInView, onPress }: Props) {
  // Includes the day before and after the week, because the bars join them.
  const days = useMemo(() => Array.from({ length: 9 }, (_, i) => addDays(week, i - 1)), [week])
  const progress = useAppSelector(state => days.map(day => getItemProgress(state, day)), shallowEqual)
  const activeDay = useAppSelector(state => getActiveDayAmong(state, days))
  const today = formatDate(useAppSelector(selectTodayMoment))
  const firstDay = formatDate(useAppSelector(selectDateCreationFirstHabit))
  const hasHabits = useAppSelector(state => selectNotDeletedUserHabits(state).length > 0)

  return (
    <View style={styles.week} aria-hidden={!isInView}>
      {days.slice(1, -1).map((day, i) => (
        <CalendarItem
          key={day}
          item={day}
          itemWidth={ITEM_WIDTH}
          onPress={onPress}
          isInView={isInView}
          active={day >= firstDay}
          isCurrent={day === activeDay}
          isToday={day === today}
          isFirst={day === firstDay}
          isLast={day === today}
          canShowProgress={hasHabits && day >= firstDay && day <= today}
          progress={progress[i + 1]}
          cornersLeft={Boolean(progress[i + 1]) && progress[i] === 1}
          cornersRight={progress[i + 1] === 1 && Boolean(progress[i + 2])}
        />
      ))}
    </View>
  )
})

const styles = StyleSheet.create({ week: { flexDirection: 'row' } })
