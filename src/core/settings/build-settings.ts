import { OS_NAME } from '@/platform/device/os'

/**
 * Settings that are fixed when the app is built. The start command sets the local values; the repository holds no key.
 * Each variable is written out, because the bundler replaces only the full expression `process.env.EXPO_PUBLIC_…`.
 */
export const BUILD_SETTINGS = {
  /** Addresses of the three back ends: scheme, host and port. Empty: the page's own origin in a browser. */
  apiUrls: {
    DEV: process.env.EXPO_PUBLIC_API_URL_DEV ?? '',
    STAGE: process.env.EXPO_PUBLIC_API_URL_STAGE ?? '',
    PROD: process.env.EXPO_PUBLIC_API_URL ?? '',
  },
  /** Mixed into the signature with which a device introduces itself. */
  authSecret: process.env.EXPO_PUBLIC_AUTH_SECRET ?? '',
  authSecretStage: process.env.EXPO_PUBLIC_AUTH_SECRET_STAGE ?? '',
  /** The app's identifier, also its project name at the event collector. */
  bundleId: process.env.EXPO_PUBLIC_BUNDLE_ID ?? '',
  /** Token for the event collector and the experiments service. Without it both are silent. iOS may have its own. */
  eventsToken:
    (OS_NAME === 'ios' && process.env.EXPO_PUBLIC_EVENTS_TOKEN_IOS) || (process.env.EXPO_PUBLIC_EVENTS_TOKEN ?? ''),
  /** Address of the event collector. Empty: through our back end in a browser. */
  collectorUrl: process.env.EXPO_PUBLIC_COLLECTOR_URL ?? '',
  /** Address of the experiments service. Empty: through our back end in a browser. */
  experimentsUrl: process.env.EXPO_PUBLIC_EXPERIMENTS_URL ?? '',
  /** Which web application asks for sign-ins with Google. */
  googleClientId: process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID ?? '',
  /** Identifies the iOS app at Google. Reversed, it is the `iosUrlScheme` of the package's plugin in `app.json`. */
  googleIosClientId: process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID ?? '',
  amplitudeKey: process.env.EXPO_PUBLIC_AMPLITUDE_KEY ?? '',
  adjustKey: process.env.EXPO_PUBLIC_ADJUST_KEY ?? '',
  /** JSON text: a record from event name to the attribution service's event token. */
  adjustEvents: process.env.EXPO_PUBLIC_ADJUST_EVENTS ?? '',
  termsUrl: process.env.EXPO_PUBLIC_TERMS_URL ?? '',
  privacyUrl: process.env.EXPO_PUBLIC_PRIVACY_URL ?? '',
  /** Where an invitation to the app leads. Empty: a page of the own back end in a browser, no link on phones. */
  inviteUrl: process.env.EXPO_PUBLIC_INVITE_URL ?? '',
  /** Where the people who use the app meet. Empty: as above. */
  communityUrl: process.env.EXPO_PUBLIC_COMMUNITY_URL ?? '',
  facebookUrl: process.env.EXPO_PUBLIC_FACEBOOK_URL ?? '',
  instagramUrl: process.env.EXPO_PUBLIC_INSTAGRAM_URL ?? '',
  /** After so many taps on the empty corner of the settings the next one opens the developer screen. */
  hiddenTapCount: Number(process.env.EXPO_PUBLIC_HIDDEN_COUNT || 10),
  supportEmail: process.env.EXPO_PUBLIC_SUPPORT_EMAIL ?? '',
  /** Address of the support desk. Empty: the page's own origin in a browser. */
  supportUrl: process.env.EXPO_PUBLIC_SUPPORT_URL ?? '',
  /** Token of the support desk. */
  supportToken: process.env.EXPO_PUBLIC_SUPPORT_TOKEN ?? '',
}
