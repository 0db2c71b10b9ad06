/*
 * Lets the user set the amount and unit of a small step on wheels and writes both to the habit
 * draft. A local choice takes precedence over the draft in what the wheels show, and the draft
 * changes only on saving.
 */
import type { StackScreenProps } from '@react-navigation/stack'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import type { RouteParams } from '@/core/navigation/route-params'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { dw } from '@/ui/theme/dimensions'
import { getStepsOfRows, type SmallSteps } from '../../components/small-steps'
import { StepsPickerComponent } from '../../components/StepsPickerComponent'
import { getUserHabitDraft } from '../../state/getters'
import { updateUserHabitDraft } from '../../state/slice'
import { SettingScreen, SettingTitle } from './SettingScreen'

type Props = StackScreenProps<Pick<RouteParams, 'SMALL_STEPS_SELECTOR'>>

/** The selector for the small step: the amount that is enough for one time. */
export function SmallStepsSelector({ route }: Props) {
  const dispatch = useAppDispatch()
  // Only its state at the first render decides whether a choice is preset. A value of 0 counts as
  // no steps.
  const draft = useAppSelector(getUserHabitDraft)
  // Without steps yet, the wheels already show the first choice, which can be saved as it stands.
  const [chosen, setChosen] = useState<SmallSteps | null>(() =>
    draft?.small_steps_value ? null : getStepsOfRows([0, 0]),
  )
  // Value and unit are written together, so the draft can't mix a new amount with an old unit.
  const save = () => {
    trackEvent(AC.HABIT_SETTINGS, AE.HABIT_SETTINGS.place.save)
    dispatch(updateUserHabitDraft({ small_steps_value: chosen?.value, small_steps_unit: chosen?.unit }))
  }
  // While `chosen` is null, the wheels show the steps of the draft and there is nothing to save.
  // The first turn of a wheel makes saving possible.
  return (
    <SettingScreen isSaveShow={chosen !== null} onSave={save}>
      <View style={styles.head}>
        <SettingTitle text={route.params.title} />
      </View>
      <View style={styles.wheel}>
        <StepsPickerComponent
          value={chosen?.value ?? draft?.small_steps_value}
          unit={chosen?.unit ?? draft?.small_steps_unit}
          onChange={(value, unit) => setChosen({ value, unit })}
        />
      </View>
    </SettingScreen>
  )
}

const styles = StyleSheet.create({
  head: { height: '32%', paddingTop: '10%' },
  wheel: { flex: 1, justifyContent: 'center', paddingBottom: dw(50) },
})
