/*
 * Lists a habit's filled times of day as rows with their reminders, plus an add row while some
 * slots have no time. Pressing a row stores its index and shows the one action sheet that all rows
 * share; the sheet's edit and delete handlers then read that index back. Adding and editing
 * continue on the time screen, while deleting empties the slot right here through useHabitEdit.
 */
import { memo, useRef } from 'react'
import { LayoutAnimation } from 'react-native'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { formatTime } from '@/core/dates/time'
import { navigationService } from '@/core/navigation/navigation-service'
import type { NameTranslate, RouteParams } from '@/core/navigation/route-params'
import { ROUTES } from '@/core/navigation/routes'
import { t } from '@/core/texts'
import type { ActionSheetHandle } from '@/ui/dialogs/ActionSheet'
import { useHabitEdit } from '../../../components/use-habit-edit'
import { countTimes, EMPTY_TIME } from '../../../state/time-slots'
import { ActionSheetSettings } from '../ActionSheetSettings'
import { Button, SHRINK } from '../Button'
import { Section } from '../Section'

type Props = { nameTranslate: NameTranslate; params: RouteParams['HABIT_EDIT'] }

const EVENTS = AE.HABIT_SETTINGS.time

/** The setting for the habit's times of day with their reminders. */
export const HabitTimes = memo(function HabitTimes({ nameTranslate, params }: Props) {
  const { orderTimes, updateTime } = useHabitEdit()
  const sheet = useRef<ActionSheetHandle>(null)
  // Index of the row pressed last. It is only read inside the sheet's handlers, so a ref is enough
  // and setting it causes no render.
  const pressed = useRef(0)
  const texts = `HABIT_EDIT.SECTIONS.${nameTranslate}.HABIT_TIME`
  // Slots still without a time. With three slots and one filled this is 2, and the add row shows
  // "2/3"; at 0 the add row disappears.
  const missing = orderTimes.length - countTimes(orderTimes)

  // Called without arguments to add: the time screen then gets EMPTY_TIME and no timeIndex.
  // Editing passes both the slot's time and its index.
  const open = (time = EMPTY_TIME, timeIndex?: number) => {
    const { currentUserHabitId, source } = params
    navigationService.navigate(ROUTES.SETTINGS_HABIT_TIME, {
      currentUserHabitId,
      source,
      time,
      timeIndex,
      nameTranslate,
    })
  }
  const edit = () => {
    trackEvent(AC.HABIT_SETTINGS, EVENTS.edit)
    open(orderTimes[pressed.current], pressed.current)
  }
  const remove = () => {
    trackEvent(AC.HABIT_SETTINGS, EVENTS.delete)
    // Has to come before the update, because configureNext applies only to the next layout change.
    LayoutAnimation.configureNext(SHRINK)
    updateTime(EMPTY_TIME, pressed.current)
  }

  return (
    <Section title={t(`${texts}.TITLE`)}>
      {orderTimes.map(({ id, time, reminder }, index) =>
        time ? (
          <Button
            key={id ?? `new-${index}`}
            title={formatTime(time)}
            reminder={reminder ? formatTime(reminder) : t(`${texts}.ADD_REMINDER`)}
            onPress={() => {
              trackEvent(AC.HABIT_SETTINGS, EVENTS.open)
              // This is the position in orderTimes with the empty slots counted, not the visible
              // row number: if slot 0 is empty, the first row shown has index 1. Set it before
              // showing the sheet.
              pressed.current = index
              sheet.current?.show()
            }}
          />
        ) : null,
      )}
      {missing > 0 && (
        <Button
          type="add"
          title={t(`${texts}.BUTTON_TITLE`)}
          info={`${missing}/${orderTimes.length}`}
          onPress={() => {
            trackEvent(AC.HABIT_SETTINGS, EVENTS.add)
            open()
          }}
        />
      )}
      <ActionSheetSettings ref={sheet} onEdit={edit} onDelete={remove} />
    </Section>
  )
})
