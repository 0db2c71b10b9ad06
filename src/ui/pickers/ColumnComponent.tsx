import { memo, useEffect, useRef, useState } from 'react'
import { Animated, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { HAPTICS } from '@/ui/buttons/haptics'
import { useHaptic } from '@/ui/buttons/use-haptic'
import { SnapList } from '@/ui/lists/SnapList'
import type { SnapListHandle } from '@/ui/lists/snap-list-types'
import { ItemComponent } from './ItemComponent'

export type PickerValue = string | number

type Props = {
  values: readonly PickerValue[]
  currentValue?: number
  /** Index of the column. */
  position: number
  /** The name of the column, for screen readers. */
  label: string
  height: number
  heightRow: number
  visibleValues: number
  /**
   * Called with each row that reaches the middle while a person moves the wheel, because they may press "Save" before it
   * stops. Called again when it has stopped, even at the same row.
   */
  onSelect: (index: number, position: number, hasStopped: boolean) => void
  style?: StyleProp<ViewStyle>
  styleItem?: StyleProp<TextStyle>
  styleActiveItem?: StyleProp<TextStyle>
}

/** One column of a wheel picker. It shows the new row at once, before `currentValue` changes. */
export const ColumnComponent = memo(function ColumnComponent(props: Props) {
  const { values, currentValue = 0, position, label, height, heightRow, visibleValues, onSelect } = props
  const { style, styleItem, styleActiveItem } = props
  const tick = useHaptic()
  const wheel = useRef<SnapListHandle>(null)
  const [active, setActive] = useState(currentValue)
  const [scrollValue] = useState(() => new Animated.Value(currentValue * heightRow))

  /** The rows reported since a person began to move the wheel. Null while nobody moves it. */
  const passed = useRef<number[] | null>(null)
  const isDrawn = useRef(false)
  useEffect(() => {
    if (!isDrawn.current) {
      isDrawn.current = true
      return
    }
    // The owner has only taken over a row that a moving wheel has left behind by now.
    if (passed.current?.includes(currentValue)) return
    const timer = setTimeout(() => wheel.current?.scrollTo(currentValue))
    return () => clearTimeout(timer)
  }, [currentValue])

  return (
    <View style={[styles.column, style]}>
      <SnapList
        ref={wheel}
        isVertical
        items={values}
        keyOf={(_, index) => String(index)}
        size={heightRow}
        pad={Math.floor(visibleValues / 2) * heightRow}
        startIndex={currentValue}
        scrollValue={scrollValue}
        initialNumToRender={visibleValues * 4}
        extraData={active}
        adjustable={{ label, index: active, text: String(values[active] ?? '') }}
        onNearestChanged={index => {
          tick(HAPTICS.IMPACT_LIGHT)
          setActive(index)
          if (!passed.current) return
          passed.current.push(index)
          onSelect(index, position, false)
        }}
        onDragStarted={() => {
          passed.current = []
        }}
        onRest={(index, isByHand) => {
          passed.current = null
          if (isByHand) onSelect(index, position, true)
        }}
        style={{ height }}
        renderItem={(value, index) => (
          <ItemComponent
            value={value}
            height={heightRow}
            index={index}
            scrollValue={scrollValue}
            isActive={index === active}
            style={styleItem}
            styleActive={styleActiveItem}
          />
        )}
      />
    </View>
  )
})

const styles = StyleSheet.create({ column: { flexGrow: 1, flexShrink: 0 } })
