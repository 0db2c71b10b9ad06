import { useRef, useState } from 'react'
import { Animated, StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { HAPTICS } from '@/ui/buttons/haptics'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { useHaptic } from '@/ui/buttons/use-haptic'
import { SnapList } from '@/ui/lists/SnapList'
import type { SnapListHandle } from '@/ui/lists/snap-list-types'
import { dw } from '@/ui/theme/dimensions'
import { ItemComponent } from './ItemComponent'

type Props = {
  data: readonly string[]
  /** The value that is selected at first. */
  initValue: string
  /** Called with each value that reaches the centre, also while the wheel is still moving. */
  onChangeValue: (value: string) => void
  /** The name of the control, for screen readers. */
  label: string
  /** An odd number, so that one row is in the centre. */
  countVisible: number
  height: number
  style?: StyleProp<ViewStyle>
}

/** A wheel picker with one column. A tap on a row selects it too. */
export function ColumnPicker({ data, initValue, onChangeValue, label, countVisible, height, style }: Props) {
  const rowSize = height / countVisible
  const initIndex = Math.max(0, data.indexOf(initValue))
  const wheel = useRef<SnapListHandle>(null)
  const tick = useHaptic()
  const [active, setActive] = useState(initIndex)
  const [scrollValue] = useState(() => new Animated.Value(initIndex * rowSize))

  if (!(countVisible >= 1) || data.length === 0) return null
  return (
    <SnapList
      ref={wheel}
      isVertical
      items={data}
      keyOf={value => value}
      size={rowSize}
      pad={Math.floor(countVisible / 2) * rowSize}
      startIndex={initIndex}
      scrollValue={scrollValue}
      initialNumToRender={countVisible * 4}
      adjustable={{ label, index: active, text: data[active] }}
      onNearestChanged={index => {
        tick(HAPTICS.IMPACT_LIGHT)
        setActive(index)
        onChangeValue(data[index])
      }}
      style={[styles.wheel, { height }, style]}
      renderItem={(value, index) => (
        // Hidden from screen readers, for which the wheel is one control.
        <TouchableComponent
          accessible={false}
          role="none"
          tabIndex={-1}
          hasOpacity={false}
          onPress={() => wheel.current?.scrollTo(index)}
        >
          <ItemComponent value={value} height={rowSize} index={index} scrollValue={scrollValue} farOpacity={0.5} />
        </TouchableComponent>
      )}
    />
  )
}

const styles = StyleSheet.create({ wheel: { minWidth: dw(50) } })
