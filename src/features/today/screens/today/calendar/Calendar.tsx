import { memo, useImperativeHandle, type Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { inBackground } from '@/core/backend/background'
import { today } from '@/core/dates/date'
import { useAppDispatch } from '@/core/store/hooks'
import { fetchDailyHabitsAndProgress } from '@/features/courses/state/loading'
import { setActiveDay } from '@/features/habits/state/calendar-slice'
import { SnapList } from '@/ui/lists/SnapList'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { BOTTOM_OFFSET, DESIGN_HEIGHT, dw, HEADER_OFFSET, SCREEN, WINDOW } from '@/ui/theme/dimensions'
import { CalendarWeek } from './CalendarWeek'
import { useStrip } from './use-strip'

export type CalendarHandle = { scrollToToday: () => void }

/** The calendar, one week per page. A tap on a day selects it for the whole Today screen. */
export const Calendar = memo(function Calendar({ ref }: { ref?: Ref<CalendarHandle> }) {
  const dispatch = useAppDispatch()

  const showDay = useLatestCallback((day: string) => {
    dispatch(setActiveDay(day))
    loadProgress(day, day)
    inBackground(dispatch(fetchDailyHabitsAndProgress(day)))
  })
  const { view, list, weeks, weekInView, startPage, loadProgress, goToDay, rest } = useStrip(showDay)

  const chooseDay = useLatestCallback((day: string) => {
    trackEvent(AC.TODAY, AE.TODAY.calendar.select, { calendar_date: day })
    showDay(day)
  })
  const scrollToToday = useLatestCallback(() => {
    showDay(today())
    goToDay(today(), true)
  })
  useImperativeHandle(ref, () => ({ scrollToToday }), [scrollToToday])

  return (
    <View ref={view} style={styles.strip}>
      <SnapList
        ref={list}
        items={weeks}
        keyOf={keyOfWeek}
        renderItem={week => <CalendarWeek week={week} isInView={week === weekInView} onPress={chooseDay} />}
        size={WINDOW.width}
        startIndex={startPage}
        oneByOne
        onRest={rest}
        // Renders ten weeks on each side in idle batches, so that swipes find them ready.
        initialNumToRender={1}
        maxToRenderPerBatch={1}
        windowSize={21}
      />
    </View>
  )
})

const keyOfWeek = (week: string) => week

/** Wider on screens taller than the design. It doesn't depend on the content below, so that the cards never move. */
const SPACE_BELOW = dw(16) + Math.max(0, SCREEN.height - HEADER_OFFSET - BOTTOM_OFFSET - dw(DESIGN_HEIGHT)) / 8

const styles = StyleSheet.create({
  // Above the list of cards, whose padding overlaps the calendar and would intercept touches.
  strip: { width: WINDOW.width, zIndex: 1, marginBottom: SPACE_BELOW },
})
