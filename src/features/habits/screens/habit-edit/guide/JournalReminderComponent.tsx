/*
 * Shows one row for the journal reminder, which either adds a time or offers actions for the
 * existing one. Without a time, a press goes straight to the time screen; with a time, it shows
 * the action sheet, from which editing leads to that same screen. The time belongs to the parent,
 * which passes it in and carries out the deletion through onDelete.
 */
import { memo, useRef } from 'react'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { formatTime } from '@/core/dates/time'
import { navigationService } from '@/core/navigation/navigation-service'
import type { NameTranslate, RouteParams } from '@/core/navigation/route-params'
import { ROUTES } from '@/core/navigation/routes'
import { t } from '@/core/texts'
import type { ActionSheetHandle } from '@/ui/dialogs/ActionSheet'
import { ActionSheetSettings } from '../ActionSheetSettings'
import { Button } from '../Button'
import { Section } from '../Section'

type Props = {
  nameTranslate: NameTranslate
  params: RouteParams['HABIT_EDIT']
  /**
   * Null while no reminder is set, which turns the row into an add button.
   */
  time: string | null
  onDelete: () => void
}

const EVENTS = AE.HABIT_SETTINGS.journal_reminder

/** The setting for the reminder to write about the habit. */
export const JournalReminderComponent = memo(function JournalReminderComponent(props: Props) {
  const { nameTranslate, params, time, onDelete } = props
  const sheet = useRef<ActionSheetHandle>(null)
  const texts = `HABIT_EDIT.SECTIONS.${nameTranslate}.HABIT_JOURNAL_TIME`

  // Adding and editing differ only in the event they log. The current time goes along as
  // journalTime, so it is null when adding.
  const open = (event: string) => {
    const { currentUserHabitId, source } = params
    trackEvent(AC.HABIT_SETTINGS, event)
    navigationService.navigate(ROUTES.SETTINGS_HABIT_JOURNAL_TIME, {
      currentUserHabitId,
      source,
      journalTime: time,
      nameTranslate,
    })
  }
  const remove = () => {
    trackEvent(AC.HABIT_SETTINGS, EVENTS.delete)
    onDelete()
  }
  return (
    <Section title={t(`${texts}.TITLE`)}>
      <Button
        type={time ? 'next' : 'add'}
        title={time ? formatTime(time) : t(`${texts}.BUTTON_TITLE`)}
        isShowBell
        onPress={() => (time ? sheet.current?.show() : open(EVENTS.add))}
      />
      <ActionSheetSettings ref={sheet} onEdit={() => open(EVENTS.edit)} onDelete={remove} />
    </Section>
  )
})
