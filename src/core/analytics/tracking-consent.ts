import { storage } from '@/platform/storage/storage'
import { askForTracking } from '@/platform/trackers/tracking-consent'
import { AC, AE } from './names'
import { tellTrackers } from './hub'
import { trackEvent } from './track-event'

const KEY = '@PRNA/KEY_ATT_STATUS'

/** Whether the person allows tracking; null where the system does not ask. A new answer is reported once `started` has settled. */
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
