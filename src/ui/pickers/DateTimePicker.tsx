import { memo, useEffect, useImperativeHandle, useMemo, useState, type Ref } from 'react'
import { formatDate } from '@/core/dates/date'
import { t } from '@/core/texts'
import { useHaptic } from '@/ui/buttons/use-haptic'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { createPickerData, getModeArray } from './date-picker-helpers'
import { choose, createIndexes, getChosenDate, isFelt, rowOfDate } from './date-time-choice'
import { DEFAULT_HEIGHT_PICKER, MODE, type PickerIndexes, type PickerMode } from './picker-constants'
import { PickerComponent } from './PickerComponent'

export type DateTimePickerHandle = {
  /** Selects a day, or today, in the mode `DATE_SINGLE`. Does not call `onChange`. */
  setSelectDate: (date?: Date | null) => void
}

type Props = {
  ref?: Ref<DateTimePickerHandle>
  mode?: PickerMode
  /** Show a column with the part of the day before the time. */
  dayCycle?: boolean
  /** Dates are written "YYYY-MM-DD", the time "HH:mm". Later changes of these four are ignored. */
  selectDate?: string
  selectTime?: string
  startDate?: string
  endDate?: string
  visibleValues?: number
  height?: number
  colorCurrentRow?: string
  /** Haptic feedback when the selected value changes, unless vibration is switched off in the settings. */
  isUseVibration?: boolean
  /** Called with the initial value, and then with each value that a person brings into the middle. */
  onChange?: (value: Date) => void
}

function DateTimePickerView({
  ref,
  mode = MODE.DATE,
  dayCycle = false,
  selectDate = '2020-06-01',
  selectTime = '20:00',
  startDate = '2020-06-01',
  endDate = '2020-07-01',
  visibleValues,
  height = DEFAULT_HEIGHT_PICKER,
  colorCurrentRow,
  isUseVibration = true,
  onChange,
}: Props) {
  const [[firstDate, lastDate]] = useState([startDate, endDate])
  const [data] = useState(() => createPickerData(startDate, endDate))
  const [indexes, setIndexes] = useState(() => createIndexes({ selectDate, selectTime, startDate, endDate }))
  const columns = getModeArray(mode, dayCycle)
  const tick = useHaptic()

  const report = useLatestCallback((chosen: PickerIndexes) => onChange?.(getChosenDate(mode, chosen, firstDate)))
  useEffect(() => {
    report(indexes)
    // Only the initial value; `select` reports later ones.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [])

  const change = (after: PickerIndexes) => {
    if (isUseVibration && isFelt(indexes, after)) tick()
    setIndexes(after)
  }
  const select = useLatestCallback((rows: number[], hasStopped: boolean) => {
    if (!columns) return
    const after = choose(indexes, columns, rows, data)
    // The other wheels follow once this one has stopped.
    if (hasStopped) change(after)
    report(after)
  })
  const setSelectDate = useLatestCallback((date?: Date | null) =>
    change({ ...indexes, date: rowOfDate(formatDate(date ?? new Date()), firstDate, lastDate) }),
  )
  useImperativeHandle(ref, () => ({ setSelectDate }), [setSelectDate])

  const values = useMemo(() => columns?.map(type => data[type]), [columns, data])
  const currentValue = useMemo(() => columns?.map(type => indexes[type]), [columns, indexes])
  const labels = useMemo(() => columns?.map(type => t(`CONTROLS.WHEEL.${type}`)), [columns])
  if (!values || !currentValue || !height) return null
  return (
    <PickerComponent
      values={values}
      currentValue={currentValue}
      labels={labels}
      height={height}
      visibleValues={visibleValues}
      colorCurrentRow={colorCurrentRow}
      onSelect={select}
    />
  )
}

/** A wheel picker for a date or a time of day, with the 12-hour or 24-hour clock of the device. */
export const DateTimePicker = Object.assign(memo(DateTimePickerView), { MODE })
