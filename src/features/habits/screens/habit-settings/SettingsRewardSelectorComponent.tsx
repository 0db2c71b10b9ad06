/*
 * Lets the user choose or write one reward for the habit draft.
 */
import type { StackScreenProps } from '@react-navigation/stack'
import type { RouteParams } from '@/core/navigation/route-params'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { getUserHabitDraft } from '../../state/getters'
import { REWARDS } from '../../state/habit-constants'
import { updateUserHabitDraft } from '../../state/slice'
import { ChipsScreen } from './ChipsScreen'

type Props = StackScreenProps<Pick<RouteParams, 'SETTINGS_REWARD_SELECTOR'>>

/** The selector for the reward. */
export function SettingsRewardSelectorComponent({ route }: Props) {
  const dispatch = useAppDispatch()
  const reward = useAppSelector(state => getUserHabitDraft(state)?.reward_key)
  // The saved `reward_key` is the text of the chip, translated or written, and not an entry of
  // REWARDS. With no chip chosen, the default writes null to the draft.
  return (
    <ChipsScreen
      title={route.params.title}
      suggestions={REWARDS.map(key => t(key))}
      chosen={reward ? [reward] : []}
      onSave={([reward_key = null]) => dispatch(updateUserHabitDraft({ reward_key }))}
    />
  )
}
