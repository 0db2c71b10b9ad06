import { getCalendars } from 'expo-localization'

const readZone = () => getCalendars()[0].timeZone
let zoneAtStart: string | null | undefined

/**
 * True after a flight, for example. Call it once at the start too. The JavaScript engine of phones keeps the zone with
 * which it has started, so all dates are wrong until the app's JavaScript is reloaded.
 */
export function hasTimeZoneChanged(): boolean {
  const zone = readZone()
  return zone !== (zoneAtStart ??= zone)
}
