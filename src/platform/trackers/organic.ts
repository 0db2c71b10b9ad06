import type { AttributionSettings, RawAttribution } from './types'

/** The attribution where no attribution service runs. */
export const ORGANIC: RawAttribution = {
  trackerName: 'Organic',
  network: 'Organic',
  campaign: '',
  creative: '',
  adid: '',
}

/** The start of the app waits for both callbacks, so they are called even without an attribution service. */
export function answerAtOnce({ onAttribution, onLateLink }: AttributionSettings, link: string): void {
  queueMicrotask(() => {
    onAttribution(ORGANIC)
    onLateLink(link)
  })
}
