import type { StackScreenProps } from '@react-navigation/stack'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { TIME_FORMAT_PICKER } from '@/core/dates/constants'
import type { RouteParams } from '@/core/navigation/route-params'
import { useAppDispatch } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { dw } from '@/ui/theme/dimensions'
import { updateUserHabitDraft } from '../../state/slice-actions'
import { HabitHookReminderPickerComponent } from './HabitHookReminderPickerComponent'
import { SettingScreen, SettingTitle } from './SettingScreen'

type Props = StackScreenProps<Pick<RouteParams, 'SETTINGS_HABIT_HOOK_REMINDER_SELECTOR'>>

/** The selector for how long before the hook the reminder comes. */
export function SettingsHabitHookReminderSelectorComponent({ route }: Props) {
  const dispatch = useAppDispatch()
  const [{ value, unit }, setChosen] = useState(route.params)
  const save = () => {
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

const styles = StyleSheet.create({
  head: { marginTop: dw(34) },
  wheel: { flex: 1, justifyContent: 'center' },
})
