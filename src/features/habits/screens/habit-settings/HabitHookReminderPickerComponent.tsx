/*
 * Shows two wheels, amount and unit, and reports each choice as a value with its unit. It keeps no
 * choice itself: the parent must pass the new values back.
 */
import { memo, useMemo } from 'react'
import { TIME_FORMAT_PICKER_LIST, TIME_FORMAT_PICKER_VALUES } from '@/core/dates/constants'
import { t } from '@/core/texts'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'
import { PickerComponent } from '@/ui/pickers/PickerComponent'

type HookReminderUnit = keyof typeof TIME_FORMAT_PICKER_VALUES

type Props = {
  value: number
  unit: HookReminderUnit
  onChange: (value: number, unit: HookReminderUnit) => void
}

/** A picker for a number of minutes or hours. */
export const HabitHookReminderPickerComponent = memo(function HabitHookReminderPickerComponent(props: Props) {
  const { value, unit, onChange } = props
  const number = value === 1 ? 'SINGULAR' : 'PLURAL'
  const values = useMemo(
    () => [
      TIME_FORMAT_PICKER_VALUES[unit],
      TIME_FORMAT_PICKER_LIST.map(each => t<string>(`TIME_FORMAT_UNITS.${number}.${each}`)),
    ],
    [unit, number],
  )
  // A value that isn't in the list gives -1, which is raised to row 0.
  const rows = useMemo(
    () => [Math.max(0, TIME_FORMAT_PICKER_VALUES[unit].indexOf(value)), TIME_FORMAT_PICKER_LIST.indexOf(unit)],
    [value, unit],
  )
  const labels = useMemo(() => [t('CONTROLS.WHEEL.AMOUNT'), t('CONTROLS.WHEEL.UNIT')], [])
  // A new unit keeps the row of the amount. If its list is shorter than that, the first amount is
  // taken instead.
  const select = useLatestCallback(([valueRow, unitRow]: number[]) => {
    const newUnit = TIME_FORMAT_PICKER_LIST[unitRow]
    const [first] = TIME_FORMAT_PICKER_VALUES[newUnit]
    onChange(TIME_FORMAT_PICKER_VALUES[newUnit][valueRow] ?? first, newUnit)
  })
  return <PickerComponent values={values} currentValue={rows} labels={labels} onSelect={select} />
})
