import { tellTrackers, type EventOptions, type EventParams } from './hub'
import { sessionInfo } from './session-info'

/** Records what a person did. Category, event and fixed values come from `AC`, `AE` and `AP` of `./names`. */
export function trackEvent(category: string, event: string, params: EventParams | null = null, options?: EventOptions) {
  const session = { session_number: String(sessionInfo.number), retention_day: String(sessionInfo.retentionDay) }
  tellTrackers('trackEvent', category, event, { ...params, ...session }, options)
}
