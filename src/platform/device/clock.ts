import { getCalendars } from 'expo-localization'

function usesTwentyFourHours(): boolean {
  const chosen = getCalendars()[0].uses24hourClock
  // Some browsers know no such preference; the way they write an hour tells it too.
  return chosen ?? !new Intl.DateTimeFormat(undefined, { hour: 'numeric' }).resolvedOptions().hour12
}

export const USE_24_HOUR_CLOCK = usesTwentyFourHours()
