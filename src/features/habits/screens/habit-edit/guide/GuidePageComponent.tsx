/*
 * Connects the settings of the first tab to the draft in the store. Days and the journal reminder
 * are written straight to the draft, while new times from the frequency setting go through
 * updateTimes of useHabitEdit. Routines get no frequency setting. While there is no draft, the
 * sections are still rendered, with empty lists or undefined values.
 */
import { memo } from 'react'
import type { NameTranslate, RouteParams } from '@/core/navigation/route-params'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { useHabitEdit } from '../../../components/use-habit-edit'
import { getUserHabitDraft } from '../../../state/getters'
import { updateUserHabitDraft } from '../../../state/slice'
import { DaysFrequency } from './DaysFrequency'
import { Frequency } from './Frequency'
import { HabitTimes } from './HabitTimes'
import { JournalReminderComponent } from './JournalReminderComponent'
import { Places } from './Places'
import { SmallSteps } from './SmallSteps'

type Props = { isRoutine: boolean; nameTranslate: NameTranslate; params: RouteParams['HABIT_EDIT'] }

/** The first tab: days, times, places and small steps. */
export const GuidePageComponent = memo(function GuidePageComponent({ isRoutine, nameTranslate, params }: Props) {
  const dispatch = useAppDispatch()
  const draft = useAppSelector(getUserHabitDraft)
  const { updateTimes } = useHabitEdit()
  // The time counts only while the notification is on, so a time left in the draft with the flag
  // off is not shown. Undefined and an empty string also become null below. Deleting the reminder
  // clears the time and the flag together, which keeps the two in step.
  const journalTime = draft?.has_reflection_notify ? draft.reflection_reminder_time : null
  return (
    <>
      <DaysFrequency
        nameTranslate={nameTranslate}
        repeatDays={draft?.repeat_days ?? []}
        onSelectDays={repeat_days => dispatch(updateUserHabitDraft({ repeat_days }))}
      />
      {!isRoutine && (
        <Frequency nameTranslate={nameTranslate} times={draft?.times ?? []} setNewHabitTimes={updateTimes} />
      )}
      <HabitTimes nameTranslate={nameTranslate} params={params} />
      <Places nameTranslate={nameTranslate} places={draft?.places} />
      <SmallSteps
        smallStepsUnit={draft?.small_steps_unit}
        smallStepsValue={draft?.small_steps_value}
        userHabitId={draft?.id}
      />
      <JournalReminderComponent
        nameTranslate={nameTranslate}
        params={params}
        time={journalTime || null}
        onDelete={() =>
          dispatch(updateUserHabitDraft({ reflection_reminder_time: null, has_reflection_notify: false }))
        }
      />
    </>
  )
})
