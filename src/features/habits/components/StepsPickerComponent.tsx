import { memo, useMemo, type ComponentProps } from 'react'
import { t } from '@/core/texts'
import { STEPS_UNITS, type StepsUnit } from '@/features/courses/state/constants'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { PickerComponent } from '@/ui/pickers/PickerComponent'
import { getStepsOfRows, getStepsRows, STEPS_UNITS_VALUES } from './small-steps'

type Wheel = Omit<ComponentProps<typeof PickerComponent>, 'values' | 'currentValue' | 'onSelect' | 'labels'>

type Props = Wheel & {
  value?: number | null
  unit?: string | null
  /** Called with both values when a wheel stops. */
  onChange: (value: number, unit: StepsUnit) => void
}

/** Chooses the size of a small step, such as "5 minutes". */
export const StepsPickerComponent = memo(function StepsPickerComponent({ value, unit, onChange, ...wheel }: Props) {
  const rows = useMemo(() => getStepsRows(value, unit), [value, unit])
  const number = getStepsOfRows(rows).value === 1 ? 'SINGULAR' : 'PLURAL'
  const values = useMemo(
    () => [STEPS_UNITS_VALUES, STEPS_UNITS.map(each => t(`SMALL_STEPS_UNITS.${number}.${each}`))],
    [number],
  )
  const labels = useMemo(() => [t('CONTROLS.WHEEL.AMOUNT'), t('CONTROLS.WHEEL.UNIT')], [])
  const select = useLatestCallback((chosen: number[]) => {
    const steps = getStepsOfRows(chosen)
    onChange(steps.value, steps.unit)
  })
  return <PickerComponent {...wheel} values={values} currentValue={rows} labels={labels} onSelect={select} />
})
