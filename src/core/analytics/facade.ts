import { tellTrackers } from './hub'
import { sessionInfo } from './session-info'

/** Trackers get an empty text when nobody is signed in. */
export const setUserId = (id?: string | number | null) => tellTrackers('setUserId', id ? String(id) : '')

export const setUserProperty = (name: string, value: unknown = '') => tellTrackers('setUserProperty', name, value)

export function bulkSetUserProperties(properties: Record<string, unknown>) {
  for (const [name, value] of Object.entries(properties)) setUserProperty(name, value)
}

export const trackScreenView = (screenName: string) => tellTrackers('trackScreenView', screenName)

/** Earlier sessions on this device: 0 in the first. Null when they could not be read. */
export const getSessionNumber = () => sessionInfo.number
