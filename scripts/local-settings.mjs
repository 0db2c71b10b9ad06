/**
 * Placeholder keys for builds that run only on this computer. Release builds get the real ones from the environment.
 */
const AUTH_SECRET = 'localdevkey0001'
const EVENTS_TOKEN = 'local-events'
const SUPPORT_TOKEN = 'local-support'

export const serverSettings = {
  PORT: '8787',
  AUTH_SECRET,
  EVENTS_TOKEN,
  SUPPORT_TOKEN,
  DEMO_PASSWORD: 'demo-password',
  PROVIDER_STUB: 'on',
  DEV_PAGES: 'on',
  COUNTRY: 'US',
}

/**
 * Settings of the local web build. It needs no addresses or service keys: the page only calls the server it came from.
 */
export const appSettings = {
  // A `.env` is for releases. Its addresses and keys would lead the local app to the real services.
  EXPO_NO_DOTENV: '1',
  EXPO_PUBLIC_BUNDLE_ID: 'app.tarvo',
  EXPO_PUBLIC_AUTH_SECRET: AUTH_SECRET,
  EXPO_PUBLIC_TERMS_URL: '/pages/terms',
  EXPO_PUBLIC_PRIVACY_URL: '/pages/privacy',
  EXPO_PUBLIC_SUPPORT_EMAIL: 'support@example.com',
  EXPO_PUBLIC_LOCAL_SIGN_IN: 'on',
  EXPO_PUBLIC_HIDDEN_COUNT: '5',
}

const ADDRESSES = ['API_URL', 'API_URL_DEV', 'API_URL_STAGE', 'COLLECTOR_URL', 'EXPERIMENTS_URL', 'SUPPORT_URL']

/** For phones and pages of the development server. They do not come from the back end, so they need its address. */
export const phoneSettings = server => ({
  ...appSettings,
  ...Object.fromEntries(ADDRESSES.map(name => [`EXPO_PUBLIC_${name}`, server])),
  EXPO_PUBLIC_TERMS_URL: `${server}/pages/terms`,
  EXPO_PUBLIC_PRIVACY_URL: `${server}/pages/privacy`,
  EXPO_PUBLIC_INVITE_URL: `${server}/pages/invite`,
  EXPO_PUBLIC_EVENTS_TOKEN: EVENTS_TOKEN,
  EXPO_PUBLIC_SUPPORT_TOKEN: SUPPORT_TOKEN,
})
