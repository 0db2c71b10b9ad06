import { Platform } from 'react-native'
import { isLinked, ignoreErrors } from './linked'
import { answerAtOnce, ORGANIC } from './organic'
import type { AttributionFacts, AttributionSettings, RawAttribution, TrackerParams } from './types'

type Service = typeof import('react-native-adjust')
type Answer<Value> = (tell: (value: Value) => void) => void

let service: Service | null = null

export function startAttribution(settings: AttributionSettings): void {
  if (!settings.key || !isLinked('Adjust')) return answerAtOnce(settings, '')
  service = require('react-native-adjust') as Service
  const { Adjust, AdjustConfig } = service
  const config = new AdjustConfig(settings.key, AdjustConfig.EnvironmentProduction)
  config.setAttributionCallback(async attribution => settings.onAttribution(await addId(attribution)))
  config.setDeferredDeeplinkCallback(({ deeplink }) => settings.onLateLink(deeplink))
  config.setSkanUpdatedCallback(({ conversionValue }) => settings.onConversionValue(conversionValue))
  Adjust.initSdk(config)
}

/** Resolves to null if the service has no result within `limit` milliseconds. */
export async function getRawAttribution(limit: number): Promise<RawAttribution | null> {
  if (!service) return ORGANIC
  const { Adjust } = service
  const attribution = await ask<RawAttribution | null>(tell => Adjust.getAttributionWithTimeout(limit, tell as never))
  return attribution && addId(attribution)
}

/** Resolves to the service's id of this device, or to an empty text if there is none within `limit` milliseconds. */
export async function getAttributionId(limit: number): Promise<string> {
  const Adjust = service?.Adjust
  return (Adjust && (await ask<string | null>(tell => Adjust.getAdidWithTimeout(limit, tell)))) ?? ''
}

export function trackAttributionEvent(eventToken: string, params: TrackerParams = {}): void {
  if (!service) return
  const { Adjust, AdjustEvent } = service
  ignoreErrors(() => {
    const event = new AdjustEvent(eventToken)
    Object.entries(params).forEach(([name, value]) => event.addCallbackParameter(name, String(value)))
    Adjust.trackEvent(event)
  })
}

/** Calls `tell` with each fact as soon as the service knows it. Some are never reported. */
export function askAttributionFacts(tell: (fact: Partial<AttributionFacts>) => void): void {
  const Adjust = service?.Adjust
  if (!Adjust) return
  Adjust.getAdid(adid => tell({ adid }))
  Adjust.getSdkVersion(sdkVersion => tell({ sdkVersion }))
  // On iOS these two never call back.
  if (Platform.OS !== 'android') return
  Adjust.getGoogleAdId(googleId => tell({ googleId }))
  Adjust.getAmazonAdId(amazonId => tell({ amazonId }))
}

const ask = <Value>(question: Answer<Value>) => new Promise<Value>(resolve => question(resolve))

/** The service reports the id separately from the attribution. */
async function addId(attribution: Omit<RawAttribution, 'adid'>): Promise<RawAttribution> {
  return { ...attribution, adid: await getAttributionId(1000) }
}
