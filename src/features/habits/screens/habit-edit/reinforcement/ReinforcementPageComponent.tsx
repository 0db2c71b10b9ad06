import { memo } from 'react'
import { useAppSelector } from '@/core/store/hooks'
import { getUserHabitDraft } from '../../../state/getters'
import { countTimes } from '../../../state/time-slots'
import type { NameTranslate } from '../texts'
import { FooterSectionComponent } from './FooterSectionComponent'
import { HabitHookReminderSectionComponent } from './HabitHookReminderSectionComponent'
import { HabitHookSectionComponent } from './HabitHookSectionComponent'
import { RewardSectionComponent } from './RewardSectionComponent'

/** The second tab: habit hook, its reminder, and reward. */
export const ReinforcementPageComponent = memo(function ReinforcementPageComponent(props: {
  nameTranslate: NameTranslate
}) {
  const { nameTranslate } = props
  const { id, times, habit_hook_text, habit_hook_remind_before_seconds, reward_key } =
    useAppSelector(getUserHabitDraft) ?? {}
  return (
    <>
      <HabitHookSectionComponent nameTranslate={nameTranslate} habitHookText={habit_hook_text} userHabitId={id} />
      {habit_hook_text ? (
        <HabitHookReminderSectionComponent
          nameTranslate={nameTranslate}
          remindSeconds={habit_hook_remind_before_seconds}
          hasTime={countTimes(times ?? []) > 0}
        />
      ) : null}
      <RewardSectionComponent nameTranslate={nameTranslate} rewardKey={reward_key} userHabitId={id} />
      <FooterSectionComponent nameTranslate={nameTranslate} />
    </>
  )
})
