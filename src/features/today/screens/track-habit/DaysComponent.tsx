import type { ReactNode } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import { addDays } from '@/core/dates/date'
import { HideableView } from '@/ui/animations/HideableView'
import { WINDOW } from '@/ui/theme/dimensions'
import type { useDaySwitch } from './use-day-switch'

type Props = {
  days: ReturnType<typeof useDaySwitch>
  /** Renders the previous and the next day too, once the sheet can be swiped. */
  hasNeighbours: boolean
  renderDay: (day: string, isShown: boolean) => ReactNode
}

/** The shown day and its neighbours, which follow a horizontal swipe. */
export function DaysComponent({ days, hasNeighbours, renderDay }: Props) {
  const { day, translateX, listOpacity, placeOf, exists, swipe } = days
  const drawn = hasNeighbours ? [addDays(day, -1), day, addDays(day, 1)].filter(exists) : [day]
  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      {/* The opacity is set on the container, because an animation stops when all views that use it are replaced. */}
      <Animated.View style={[styles.row, { opacity: listOpacity }]}>
        {drawn.map(each => (
          <DayPage key={each} isShown={each === day} translateX={Animated.add(translateX, placeOf(each))}>
            {renderDay(each, each === day)}
          </DayPage>
        ))}
      </Animated.View>
    </GestureDetector>
  )
}

type PageProps = { isShown: boolean; translateX: Animated.AnimatedAddition<number>; children: ReactNode }

function DayPage({ isShown, translateX, children }: PageProps) {
  return (
    <HideableView isHidden={!isShown} style={[styles.page, { transform: [{ translateX }] }]}>
      {children}
    </HideableView>
  )
}

const styles = StyleSheet.create({
  row: { flex: 1, overflow: 'hidden', userSelect: 'none' },
  page: { position: 'absolute', top: 0, bottom: 0, width: WINDOW.width },
})
