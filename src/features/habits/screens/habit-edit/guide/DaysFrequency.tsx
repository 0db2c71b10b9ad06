/*
 * Lets a person choose the weekdays of the habit and describes the choice beside the title. The
 * selection lives with the parent: the picker reports new days, they are put in week order and
 * handed to onSelectDays.
 */
import { memo } from 'react'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import type { Weekday } from '@/core/dates/constants'
import type { NameTranslate } from '@/core/navigation/route-params'
import { t } from '@/core/texts'
import { getDaysWeek } from '@/ui/pickers/days-week'
import { DaysWeekPicker } from '@/ui/pickers/DaysWeekPicker'
import { dw } from '@/ui/theme/dimensions'
import { Section } from '../Section'

type Props = { nameTranslate: NameTranslate; repeatDays: readonly Weekday[]; onSelectDays: (days: Weekday[]) => void }

const { day_of_week, everyday } = AE.HABIT_SETTINGS

/** The setting for the days of the habit. */
export const DaysFrequency = memo(function DaysFrequency({ nameTranslate, repeatDays, onSelectDays }: Props) {
  const week = getDaysWeek()
  // Filtering the week instead of the selection gives week order whatever the order of tapping.
  // With a week that starts on Monday, Friday then Monday becomes Monday, Friday.
  const inOrder = (days: readonly Weekday[]) => week.filter(day => days.includes(day))

  return (
    <Section
      title={t(`HABIT_EDIT.SECTIONS.${nameTranslate}.DAYS_FREQUENCY.TITLE`)}
      value={describe(week, repeatDays)}
      style={STYLE}
    >
      <DaysWeekPicker
        theme={DaysWeekPicker.THEMES.GREEN}
        select={repeatDays}
        onSelect={days => onSelectDays(inOrder(days))}
        onPressDay={day => {
          // repeatDays still holds the selection before the press, so the event is sent when a day
          // is added and not when it is removed.
          if (!repeatDays.includes(day)) trackEvent(AC.HABIT_SETTINGS, day_of_week.click, { day })
        }}
        onPressAllDays={() => trackEvent(AC.HABIT_SETTINGS, everyday.click)}
      />
    </Section>
  )
})

const nameOf = (day: Weekday) => t(`DATE_FMT.DAYS_SHORT_3.${day}`)

/** Returns "Mon, Wed, Fri". The chip for the whole week has its own text. */
function describe(week: Weekday[], days: readonly Weekday[]) {
  // Two missing days of seven give a list of five names. With no day selected the list is an empty
  // string, which the section does not show.
  const missing = week.filter(day => !days.includes(day))
  if (missing.length === 0) return null
  if (missing.length === 1) return t('HABIT_EDIT.ALL_DAYS_BUT', { day: nameOf(missing[0]) })
  return week
    .filter(day => days.includes(day))
    .map(nameOf)
    .join(', ')
}

/**
 * Cancels the top margin that the section sets by default.
 */
const STYLE = { marginTop: 0, marginBottom: dw(10) }
