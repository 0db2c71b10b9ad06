/*
 * Shows how many times a day the habit is done and leads through changing it. The button opens the
 * picker, and its number goes to changeFrequency. If that returns new times they are passed on
 * directly; otherwise a second dialog asks which times to keep, and its answer is passed on
 * instead.
 */
import { memo, useState } from 'react'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import type { NameTranslate } from '@/core/navigation/route-params'
import { t } from '@/core/texts'
import type { UserHabitTimeDraft } from '../../../state/records'
import { changeFrequency } from '../../../state/time-slots'
import { Button } from '../Button'
import { Section } from '../Section'
import { DeleteHabitTimesComponent } from './DeleteHabitTimesComponent'
import { FrequencyTimesPicker } from './FrequencyTimesPicker'

type Props = {
  nameTranslate: NameTranslate
  times: UserHabitTimeDraft[]
  setNewHabitTimes: (times: UserHabitTimeDraft[]) => void
}

const EVENTS = AE.HABIT_SETTINGS.frequency

/** The setting for how often a day the habit is done. */
export const Frequency = memo(function Frequency({ nameTranslate, times, setNewHabitTimes }: Props) {
  const [isPicking, setIsPicking] = useState(false)
  /** The new frequency, while the person is asked which times to keep. */
  const [wanted, setWanted] = useState(0)
  const [isDeleting, setIsDeleting] = useState(false)
  const texts = `HABIT_EDIT.SECTIONS.${nameTranslate}.FREQUENCY`

  // A falsy result from changeFrequency means the times could not be adapted without asking. They
  // stay as they are until the second dialog saves, and closing that dialog leaves them unchanged.
  const save = (frequency: number) => {
    const changed = changeFrequency(times, frequency)
    if (changed) setNewHabitTimes(changed)
    else {
      setWanted(frequency)
      setIsDeleting(true)
    }
    // The picker closes in both cases. The event carries the chosen number, which at this point
    // may still wait for the second dialog.
    setIsPicking(false)
    trackEvent(AC.HABIT_SETTINGS, EVENTS.save, { times: frequency })
  }
  // The number shown is the count of times. With none, the button uses the first text with 0,
  // while the picker starts at 1.
  return (
    <Section title={t(`${texts}.TITLE`)}>
      <Button
        title={t(`${texts}.BUTTON_TITLE_${times.length > 1 ? 2 : 1}`, { frequency: times.length })}
        onPress={() => {
          trackEvent(AC.HABIT_SETTINGS, EVENTS.open)
          setIsPicking(true)
        }}
      />
      <FrequencyTimesPicker
        visible={isPicking}
        frequencyValue={times.length || 1}
        setFrequencyValue={save}
        onClose={() => {
          trackEvent(AC.HABIT_SETTINGS, EVENTS.cancel)
          setIsPicking(false)
        }}
      />
      <DeleteHabitTimesComponent
        visible={isDeleting}
        frequency={wanted}
        times={times}
        onClose={() => setIsDeleting(false)}
        onSave={kept => {
          setNewHabitTimes(kept)
          setIsDeleting(false)
        }}
      />
    </Section>
  )
})
