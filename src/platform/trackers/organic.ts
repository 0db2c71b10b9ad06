import type { AttributionSettings, RawAttribution } from './types'

/** What is told of an installation where no attribution service runs: nobody sent it. */
export const ORGANIC: RawAttribution = {
  trackerName: 'Organic',
  network: 'Organic',
  campaign: '',
  creative: '',
  adid: '',
}

/** The start of the app waits for both answers, so they must come even if there is nobody to ask. */
export function answerAtOnce({ onAttribution, onLateLink }: AttributionSettings, link: string): void {
  queueMicrotask(() => {
    onAttribution(ORGANIC)
    onLateLink(link)
  })
}
