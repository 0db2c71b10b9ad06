/** Where an installation came from, as the attribution service tells it. */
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
  isSandbox: boolean
  onAttribution: (attribution: RawAttribution) => void
  /** The link that led to the shop where the app was installed. Empty where none will come, so that nobody waits. */
  onLateLink: (link: string) => void
  onConversionValue: (value: number) => void
}

/** What a developer wants to know of the attribution service. */
export type AttributionFacts = Record<'adid' | 'googleId' | 'amazonId' | 'sdkVersion', string | null>

export type TrackerParams = Record<string, unknown>

/** A service that counts what happens. Without its key it does nothing. */
export type Tracker = {
  start(key: string): void
  setUserId(id: string): void
  setUserProperty(name: string, value: unknown): void
  trackScreen(name: string): void
  trackEvent(name: string, params?: TrackerParams): void
}
