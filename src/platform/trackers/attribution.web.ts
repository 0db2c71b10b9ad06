import { answerAtOnce, ORGANIC } from './organic'
import type { AttributionFacts, AttributionSettings, RawAttribution, TrackerParams } from './types'

/** The page's address takes the place of the link that led to an app store. */
export function startAttribution(settings: AttributionSettings): void {
  answerAtOnce(settings, location.href)
}

export async function getRawAttribution(_limit: number): Promise<RawAttribution | null> {
  return ORGANIC
}

export async function getAttributionId(_limit: number): Promise<string> {
  return ''
}

export function trackAttributionEvent(_eventToken: string, _params?: TrackerParams): void {}

export function askAttributionFacts(_tell: (fact: Partial<AttributionFacts>) => void): void {}
