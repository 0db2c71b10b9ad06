import { getCalendars } from 'expo-localization'

let isTwentyFourHours: boolean | undefined

/** Read once, when a time is first shown, because reading it is slow. */
export const uses24HourClock = () => (isTwentyFourHours ??= readPreference())

function readPreference(): boolean {
  const chosen = getCalendars()[0].uses24hourClock
  // Where the preference is missing, the format of an hour in the person's language tells it.
  return chosen ?? !new Intl.DateTimeFormat(undefined, { hour: 'numeric' }).resolvedOptions().hour12
}
