import { getCalendars } from 'expo-localization'

const readZone = () => getCalendars()[0].timeZone
let zoneAtStart: string | null | undefined

/**
 * True after a flight, say; call it once at the start, too. The phones' script engine keeps the zone it has started
 * with, so every date stays wrong until the scripts start anew.
 */
export function hasTimeZoneChanged(): boolean {
  const zone = readZone()
  return zone !== (zoneAtStart ??= zone)
}
