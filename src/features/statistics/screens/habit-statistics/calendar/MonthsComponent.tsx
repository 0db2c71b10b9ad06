/*
 * Renders the month names around the settled month and slides the row so that the selected one is
 * in the middle third. It keeps no state: taps go up through onChange as an index, and the new
 * position comes back down as a prop.
 */
import { memo } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { dw } from '@/ui/theme/dimensions'
import { addMonths } from './months'
import { MonthItemComponent, PADDING_HORIZONTAL, WIDTH_ITEM } from './MonthItemComponent'

type Props = {
  /** The current month, to which all indexes are relative. */
  currentMonth: string
  /** Index of the habit's first month, 0 or less. */
  firstIndex: number
  settled: number
  position: Animated.Value
  isSwitching: boolean
  onChange: (index: number) => void
}

/**
 * Two on each side, because a switch to a neighbour brings the month after it into view before
 * settled changes.
 */
const AROUND = [-2, -1, 0, 1, 2]
/** The next month can be shown too. */
const LAST_INDEX = 1

/** The selected month between its neighbours. */
export const MonthsComponent = memo(function MonthsComponent(props: Props) {
  const { currentMonth, firstIndex, settled, position, isSwitching, onChange } = props
  // Item 0 lies at the left edge, so position 0 moves the row right by one item to centre it. At
  // position 1 the shift is 0, as item 1 already lies in the middle.
  const translateX = Animated.multiply(Animated.subtract(1, position), WIDTH_ITEM)
  // The filter drops months before the habit's first and after the next one. With firstIndex -1
  // and settled 0, the indexes -1, 0 and 1 remain. The settled month stays even outside these
  // limits, so the row isn't left empty.
  return (
    <View style={styles.window}>
      <Animated.View style={{ transform: [{ translateX }] }}>
        {AROUND.map(step => settled + step)
          .filter(index => index === settled || (index >= firstIndex && index <= LAST_INDEX))
          .map(index => (
            <MonthItemComponent
              key={index}
              index={index}
              month={addMonths(currentMonth, index)}
              position={position}
              isTappable={!isSwitching && Math.abs(index - settled) === 1}
              onPress={onChange}
            />
          ))}
      </Animated.View>
    </View>
  )
})

const styles = StyleSheet.create({
  window: { height: dw(27), marginHorizontal: PADDING_HORIZONTAL, marginBottom: dw(20) },
})
