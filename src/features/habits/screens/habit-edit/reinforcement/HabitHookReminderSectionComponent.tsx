/*
 * Shows the row for a reminder that comes some time before the habit hook. The stored seconds are
 * split into a number and a unit, which feed both the row's title and the selector screen. Without
 * a time of day the row is disabled; otherwise a press opens the selector when no reminder is set,
 * or the action sheet when one is.
 */
import { memo, useRef } from 'react'
import { TIME_FORMAT_PICKER } from '@/core/dates/constants'
import { navigationService } from '@/core/navigation/navigation-service'
import type { NameTranslate } from '@/core/navigation/route-params'
import { ROUTES } from '@/core/navigation/routes'
import { useAppDispatch } from '@/core/store/hooks'
import { t } from '@/core/texts'
import type { ActionSheetHandle } from '@/ui/dialogs/ActionSheet'
import { updateUserHabitDraft } from '../../../state/slice'
import { ActionSheetSettings } from '../ActionSheetSettings'
import { Button } from '../Button'
import { Section } from '../Section'

type Props = {
  nameTranslate: NameTranslate
  /** How long before the hook the reminder comes. Null or 0 for none. */
  remindSeconds?: number | null
  /** The habit has a time, so the reminder is relative to it. */
  hasTime: boolean
}

const texts = 'HABIT_EDIT.SECTIONS.HABIT_HOOK_REMINDER'
const { MINUTES, HOUR } = TIME_FORMAT_PICKER
/**
 * What the selector starts with while no reminder is set: 15 minutes.
 */
const USUAL_SECONDS = 15 * 60
/**
 * In seconds, despite the name: 59 minutes, the longest span still expressed in minutes.
 */
const MOST_MINUTES = 59 * 60

/**
 * 900 gives 15 minutes and 3540 gives 59 minutes, while 3600 gives 1 hour. Nothing is rounded, so
 * 5400 gives 1.5 hours.
 */
const splitSeconds = (seconds: number) =>
  seconds <= MOST_MINUTES ? { value: seconds / 60, unit: MINUTES } : { value: seconds / 3600, unit: HOUR }

/** The setting for the reminder before the habit hook. */
export const HabitHookReminderSectionComponent = memo(function HabitHookReminderSectionComponent(props: Props) {
  const { nameTranslate, remindSeconds, hasTime } = props
  const dispatch = useAppDispatch()
  const sheet = useRef<ActionSheetHandle>(null)
  // Null and 0 both fall back to the usual span, so value and unit are usable even without a
  // reminder; the title checks remindSeconds itself before showing them.
  const { value, unit } = splitSeconds(remindSeconds || USUAL_SECONDS)
  // Only exactly 1 takes the singular text; the unit is the last part of the key.
  const inAdvance = `${texts}.IN_ADVANCE.${value === 1 ? 'SINGULAR' : 'PLURAL'}.${unit}`

  const open = () => navigationService.navigate(ROUTES.SETTINGS_HABIT_HOOK_REMINDER_SELECTOR, { value, unit })
  return (
    <Section title={t(`${texts}.${nameTranslate}.TITLE`)}>
      <Button
        type={remindSeconds ? 'next' : 'add'}
        title={remindSeconds && hasTime ? t(inAdvance, { time: value }) : t(`${texts}.${nameTranslate}.BUTTON_TITLE`)}
        subTitle={hasTime ? null : t(`${texts}.${nameTranslate}.DISABLED_TITLE`)}
        isShowBell
        disabled={!hasTime}
        onPress={() => (remindSeconds ? sheet.current?.show() : open())}
      />
      <ActionSheetSettings
        ref={sheet}
        onEdit={open}
        onDelete={() => dispatch(updateUserHabitDraft({ habit_hook_remind_before_seconds: null }))}
      />
    </Section>
  )
})
