import { storage } from '@/platform/storage/storage'
import { askForTracking } from '@/platform/trackers/tracking-consent'
import { AC, AE } from './names'
import { tellTrackers } from './hub'
import { trackEvent } from './track-event'

const KEY = '@PRNA/KEY_ATT_STATUS'

/**
 * Resolves to whether the person allows tracking, or to null where the system does not ask. Reports a new answer after
 * `started`.
 */
export async function requestTracking(started: Promise<void>): Promise<boolean | null> {
  try {
    const isGranted = await askForTracking()
    if (isGranted === null) return null
    const status = isGranted ? 'granted' : 'denied'
    if ((await storage.getItem(KEY)) === status) return isGranted
    await storage.setItem(KEY, status)
    void started.then(() => {
      trackEvent(AC.APP, AE.APP.tracking_transparency, { status })
      tellTrackers('setATTStatus', isGranted)
    })
    return isGranted
  } catch {
    return null
  }
}
