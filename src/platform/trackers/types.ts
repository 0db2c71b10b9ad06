/** Where an installation came from, as reported by the attribution service. */
export type RawAttribution = {
  trackerName: string
  network: string
  campaign: string
  creative: string
  /** The service's id of this device. */
  adid: string
  /** JSON text, on Android after a Facebook advertisement. */
  fbInstallReferrer?: string
}

export type AttributionSettings = {
  key: string
  onAttribution: (attribution: RawAttribution) => void
  /** Called with the link that led to the app store, or with an empty text if there is none. */
  onLateLink: (link: string) => void
  onConversionValue: (value: number) => void
}

/** Shown to developers. */
export type AttributionFacts = Record<'adid' | 'googleId' | 'amazonId' | 'sdkVersion', string | null>

export type TrackerParams = Record<string, unknown>

/** An outside service that records events. Without its key it does nothing. */
export type Tracker = {
  start(key: string): void
  setUserId(id: string): void
  setUserProperty(name: string, value: unknown): void
  trackScreen(name: string): void
  trackEvent(name: string, params?: TrackerParams): void
}
