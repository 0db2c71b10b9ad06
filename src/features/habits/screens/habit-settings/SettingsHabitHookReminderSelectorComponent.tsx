/*
 * Lets the user choose how long before the hook a reminder comes, and writes it to the habit draft
 * in seconds. The screen holds the current amount and unit, and the picker reports each turn of
 * its wheels back to it. Nothing reaches the draft before saving, after which `SettingScreen`
 * closes the screen.
 */
import { useMemo, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StackScreenProps } from '@react-navigation/stack'
import { TIME_FORMAT_PICKER, TIME_FORMAT_PICKER_LIST, TIME_FORMAT_PICKER_VALUES } from '@/core/dates/constants'
import type { RouteParams } from '@/core/navigation/route-params'
import { useAppDispatch } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { PickerComponent } from '@/ui/pickers/PickerComponent'
import { dw } from '@/ui/theme/dimensions'
import { updateUserHabitDraft } from '../../state/slice'
import { SettingScreen, SettingTitle } from './SettingScreen'

type Props = StackScreenProps<Pick<RouteParams, 'SETTINGS_HABIT_HOOK_REMINDER_SELECTOR'>>

/** The selector for how long before the hook the reminder comes. */
export function SettingsHabitHookReminderSelectorComponent({ route }: Props) {
  const dispatch = useAppDispatch()
  // The route params are only the starting values; later changes of them are ignored.
  const [{ value, unit }, setChosen] = useState(route.params)
  const save = () => {
    // 2 hours become 7200 and 15 minutes become 900.
    const seconds = value * (unit === TIME_FORMAT_PICKER.HOUR ? 3600 : 60)
    dispatch(updateUserHabitDraft({ habit_hook_remind_before_seconds: seconds }))
  }
  return (
    <SettingScreen onSave={save}>
      <View style={styles.head}>
        <SettingTitle text={t('HABIT_EDIT.SECTIONS.HABIT_HOOK_REMINDER.TITLE_SCREEN')} />
      </View>
      <View style={styles.wheel}>
        <HabitHookReminderPickerComponent
          value={value}
          unit={unit}
          onChange={(newValue, newUnit) => setChosen({ value: newValue, unit: newUnit })}
        />
      </View>
    </SettingScreen>
  )
}

type HookReminderUnit = keyof typeof TIME_FORMAT_PICKER_VALUES

type PickerProps = {
  value: number
  unit: HookReminderUnit
  onChange: (value: number, unit: HookReminderUnit) => void
}

/** A picker for a number of minutes or hours. */
function HabitHookReminderPickerComponent(props: PickerProps) {
  const { value, unit, onChange } = props
  const number = value === 1 ? 'SINGULAR' : 'PLURAL'
  const values = useMemo(
    () => [
      TIME_FORMAT_PICKER_VALUES[unit],
      TIME_FORMAT_PICKER_LIST.map(each => t(`TIME_FORMAT_UNITS.${number}.${each}`)),
    ],
    [unit, number],
  )
  // An amount missing from the list would give -1, so the wheel falls back to row 0.
  const rows = useMemo(
    () => [Math.max(0, TIME_FORMAT_PICKER_VALUES[unit].indexOf(value)), TIME_FORMAT_PICKER_LIST.indexOf(unit)],
    [value, unit],
  )
  const labels = useMemo(() => [t('CONTROLS.WHEEL.AMOUNT'), t('CONTROLS.WHEEL.UNIT')], [])
  /** The number last chosen for each unit: the wheel may only pass the other unit and come back. */
  const chosen = useRef({ MINUTES: 1, HOUR: 1, [unit]: value })
  // Starting at 15 minutes, a turn to hours reports 1 hour, and a turn back reports 15 minutes
  // again. When the unit changes, the amount row is ignored, because it still refers to the list
  // of the old unit.
  const select = useLatestCallback(([valueRow, unitRow]: number[]) => {
    const newUnit = TIME_FORMAT_PICKER_LIST[unitRow]
    if (newUnit === unit) chosen.current[unit] = TIME_FORMAT_PICKER_VALUES[unit][valueRow]
    onChange(chosen.current[newUnit], newUnit)
  })
  return <PickerComponent values={values} currentValue={rows} labels={labels} onSelect={select} />
}

const styles = StyleSheet.create({
  head: { marginTop: dw(34) },
  wheel: { flex: 1, justifyContent: 'center' },
})
