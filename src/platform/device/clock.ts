import { getCalendars } from 'expo-localization'

let isTwentyFourHours: boolean | undefined

/** Read once, when a time is first shown: a browser needs a moment to find out. */
export const uses24HourClock = () => (isTwentyFourHours ??= readPreference())

function readPreference(): boolean {
  const chosen = getCalendars()[0].uses24hourClock
  // Some browsers know no such preference; the way they write an hour tells it too.
  return chosen ?? !new Intl.DateTimeFormat(undefined, { hour: 'numeric' }).resolvedOptions().hour12
}
