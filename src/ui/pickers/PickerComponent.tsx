import { memo, useLayoutEffect, useRef } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { t } from '@/core/texts'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { COLORS } from '@/ui/theme/colors'
import { ColumnComponent, type PickerValue } from './ColumnComponent'
import { CurrentRowComponent } from './CurrentRowComponent'
import { DEFAULT_HEIGHT_PICKER, DEFAULT_VISIBLE_VALUES } from './picker-constants'

type PickerProps = {
  /** The rows of each column, from left to right. */
  values: readonly (readonly PickerValue[])[]
  /** The selected row of each column. */
  currentValue: readonly number[]
  /** Also called for each row that passes the middle while a wheel moves; `hasStopped` is false then. */
  onSelect: (currentValue: number[], hasStopped: boolean) => void
  /** The names of the columns, for screen readers. */
  labels?: readonly string[]
  height?: number
  /** An odd number, so that one row is in the centre. */
  visibleValues?: number
  colorCurrentRow?: string
  style?: StyleProp<ViewStyle>
  styleColumn?: StyleProp<ViewStyle>
  styleItem?: StyleProp<TextStyle>
  styleActiveItem?: StyleProp<TextStyle>
  styleCurrentRow?: StyleProp<ViewStyle>
}

/** The least width of a column in percent, if another one contains very long texts. */
const NARROWEST = 15

/** A wheel picker with any number of columns. It works with row indexes and does not know their meaning. */
export const PickerComponent = memo(function PickerComponent({
  values,
  currentValue,
  onSelect,
  labels,
  height = DEFAULT_HEIGHT_PICKER,
  visibleValues = DEFAULT_VISIBLE_VALUES,
  colorCurrentRow = COLORS.LIGHT_PEACH,
  style,
  styleColumn,
  styleItem,
  styleActiveItem,
  styleCurrentRow,
}: PickerProps) {
  const heightRow = height / visibleValues

  // Two wheels may stop before `currentValue` contains the first one's new row.
  const chosen = useRef(currentValue)
  useLayoutEffect(() => {
    chosen.current = currentValue
  }, [currentValue])
  const select = useLatestCallback((index: number, position: number, hasStopped: boolean) => {
    const rows = [...chosen.current]
    rows[position] = index
    chosen.current = rows
    onSelect(rows, hasStopped)
  })

  return (
    <View style={[styles.wheel, { height }, style]}>
      {values.map((list, position) => (
        <ColumnComponent
          key={position}
          values={list}
          currentValue={currentValue[position]}
          label={labels?.[position] ?? t('CONTROLS.WHEEL.VALUE')}
          onSelect={select}
          style={[{ maxWidth: `${100 - NARROWEST * (values.length - 1)}%` }, styleColumn]}
          position={position}
          height={height}
          heightRow={heightRow}
          visibleValues={visibleValues}
          styleItem={styleItem}
          styleActiveItem={styleActiveItem}
        />
      ))}
      <CurrentRowComponent color={colorCurrentRow} height={height} heightRow={heightRow} style={styleCurrentRow} />
    </View>
  )
})

const styles = StyleSheet.create({
  wheel: { flexDirection: 'row', justifyContent: 'center', overflow: 'hidden' },
})
