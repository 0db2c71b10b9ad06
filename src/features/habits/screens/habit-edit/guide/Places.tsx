/*
 * Lists the habit's places as rows, followed by an add row that is there even when places is null
 * or empty. Both kinds of row open the same location selector and differ only in the event they
 * log.
 */
import { memo } from 'react'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { navigationService } from '@/core/navigation/navigation-service'
import type { NameTranslate } from '@/core/navigation/route-params'
import { ROUTES } from '@/core/navigation/routes'
import { t } from '@/core/texts'
import { Button } from '../Button'
import { Section } from '../Section'

/**
 * The place strings also serve as React keys, so they need to be unique within the list.
 */
type Props = { nameTranslate: NameTranslate; places?: readonly string[] | null }

const EVENTS = AE.HABIT_SETTINGS.place

/** The setting for the places of the habit. */
export const Places = memo(function Places({ nameTranslate, places }: Props) {
  const texts = `HABIT_EDIT.SECTIONS.${nameTranslate}.PLACES`
  // Returns the press handler instead of running it, so it can be called during render with the
  // event to log.
  const open = (event: string) => () => {
    trackEvent(AC.HABIT_SETTINGS, event)
    navigationService.navigate(ROUTES.LOCATION_SELECTOR)
  }
  return (
    <Section title={t(`${texts}.TITLE`)}>
      {places?.map(place => (
        <Button key={place} title={place} onPress={open(EVENTS.edit)} />
      ))}
      <Button type="add" title={t(`${texts}.BUTTON_TITLE`)} onPress={open(EVENTS.add)} />
    </Section>
  )
})
