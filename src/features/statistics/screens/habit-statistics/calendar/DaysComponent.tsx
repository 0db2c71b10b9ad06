/*
 * Shows the day grids as pages side by side and slides them with the shared position. Each page
 * sits at its month index times the window width, and the row that holds them moves the opposite
 * way. Pages are mounted around settled, while the height follows index, so the window already
 * resizes during the slide. The neighbours are mounted after the first page to spread the work.
 */
import { memo } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { DAYS_NAMES_LIST } from '@/core/dates/constants'
import { t } from '@/core/texts'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { TextComponent } from '@/ui/text/TextComponent'
import { dw, WINDOW } from '@/ui/theme/dimensions'
import { ROW_HEIGHT } from './DayComponent'
import { DaysListComponent } from './DaysListComponent'
import { addMonths, weeksOf } from './months'
import { DURATION_SWITCH } from './use-month-switch'
import { useGradualRendering } from '../use-gradual-rendering'

type Props = {
  currentMonth: string
  /** The selected month, relative to the current one. */
  index: number
  /**
   * The month around which pages are mounted. It differs from index while a switch is running.
   */
  settled: number
  position: Animated.Value
  userHabit: UserHabitMerged | null
}

/** In the order of rendering. */
const AROUND = [0, -1, 1]

/** The days of the selected month. The neighbouring months are rendered next to it. */
export const DaysComponent = memo(function DaysComponent(props: Props) {
  const { currentMonth, index, settled, position, userHabit } = props
  // The pages are positioned absolutely and give their parent no height, so it is computed here:
  // five weeks need 5 * ROW_HEIGHT.
  const weeks = weeksOf(addMonths(currentMonth, index)).length
  const height = useFollowingValue(weeks * ROW_HEIGHT, RESIZING)
  // Goes from 1 to 3, which adds the pages in the order of AROUND: the settled month, the one
  // before, the one after.
  const drawnMonths = 1 + useGradualRendering(AROUND.length - 1)
  // At position 1 the row moves left by one window width, which brings the page with index 1 to
  // the left edge. Pages are keyed by index, so those still in range stay mounted when settled
  // changes.
  const translateX = Animated.multiply(position, -WINDOW.width)
  return (
    <View style={styles.window}>
      <WeekComponent />
      <Animated.View style={{ height }}>
        <Animated.View style={{ transform: [{ translateX }] }}>
          {AROUND.slice(0, drawnMonths)
            .map(step => settled + step)
            .map(each => (
              <View key={each} aria-hidden={each !== index} style={[styles.page, { left: each * WINDOW.width }]}>
                <DaysListComponent month={addMonths(currentMonth, each)} userHabit={userHabit} />
              </View>
            ))}
        </Animated.View>
      </Animated.View>
    </View>
  )
})

function WeekComponent() {
  return (
    <View style={styles.weekdays}>
      {DAYS_NAMES_LIST.map(day => (
        <TextComponent key={day} style={styles.weekday}>
          {t(`DATE_FMT.DAYS_SHORT_3.${day}`)}
        </TextComponent>
      ))}
    </View>
  )
}

/**
 * Lasts as long as the month switch, so height and slide end together. Height is a layout
 * property, which the native driver can't animate.
 */
const RESIZING = { duration: DURATION_SWITCH, easing: Easing.ease, useNativeDriver: false }

/**
 * Shared by the weekday names and the pages. Both split the remaining width into equal columns, so
 * different paddings would put the names out of line with the days.
 */
const PADDING = dw(30)

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  weekdays: { flexDirection: 'row', marginBottom: dw(20), paddingHorizontal: PADDING },
  weekday: { flex: 1, fontSize: dw(12), textAlign: 'center' },
  page: { position: 'absolute', top: 0, width: WINDOW.width, paddingHorizontal: PADDING },
})
