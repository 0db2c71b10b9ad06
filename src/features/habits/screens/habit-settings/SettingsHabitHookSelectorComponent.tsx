/*
 * Lets the user choose or write one hook and saves it as text in the habit draft.
 */
import type { StackScreenProps } from '@react-navigation/stack'
import type { RouteParams } from '@/core/navigation/route-params'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { getUserHabitDraft } from '../../state/getters'
import { HOOKS } from '../../state/habit-constants'
import { updateUserHabitDraft } from '../../state/slice'
import { ChipsScreen } from './ChipsScreen'

type Props = StackScreenProps<Pick<RouteParams, 'SETTINGS_HABIT_HOOK_SELECTOR'>>

/** The selector for the habit hook, the daily action after which the habit is done. */
export function SettingsHabitHookSelectorComponent({ route }: Props) {
  const dispatch = useAppDispatch()
  // Null, undefined and an empty text all start the screen without a chosen chip.
  const hook = useAppSelector(state => getUserHabitDraft(state)?.habit_hook_text)
  // Pressing the chosen chip again leaves an empty array. The default then turns it into null,
  // which clears the hook in the draft.
  return (
    <ChipsScreen
      title={route.params.title}
      suggestions={HOOKS.map(key => t(key))}
      chosen={hook ? [hook] : []}
      onSave={([habit_hook_text = null]) => dispatch(updateUserHabitDraft({ habit_hook_text }))}
    />
  )
}
