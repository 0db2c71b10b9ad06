/** Made-up keys for the program that runs on this computer alone. Real ones come from the environment of a build. */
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

/** Built into the app. Addresses and the keys of services are left out: the page goes through its own back end. */
export const appSettings = {
  EXPO_PUBLIC_BUNDLE_ID: 'app.tarvo',
  EXPO_PUBLIC_AUTH_SECRET: AUTH_SECRET,
  EXPO_PUBLIC_TERMS_URL: '/pages/terms',
  EXPO_PUBLIC_PRIVACY_URL: '/pages/privacy',
  EXPO_PUBLIC_SUPPORT_EMAIL: 'support@example.com',
  EXPO_PUBLIC_LOCAL_SIGN_IN: 'on',
  EXPO_PUBLIC_HIDDEN_COUNT: '5',
}

const ADDRESSES = ['API_URL', 'API_URL_DEV', 'API_URL_STAGE', 'COLLECTOR_URL', 'EXPERIMENTS_URL', 'SUPPORT_URL']

/** For phones and the development server's pages, which come from no back end: they call it and the services by address. */
export const phoneSettings = server => ({
  ...appSettings,
  ...Object.fromEntries(ADDRESSES.map(name => [`EXPO_PUBLIC_${name}`, server])),
  EXPO_PUBLIC_TERMS_URL: `${server}/pages/terms`,
  EXPO_PUBLIC_PRIVACY_URL: `${server}/pages/privacy`,
  EXPO_PUBLIC_INVITE_URL: `${server}/pages/invite`,
  EXPO_PUBLIC_EVENTS_TOKEN: EVENTS_TOKEN,
  EXPO_PUBLIC_SUPPORT_TOKEN: SUPPORT_TOKEN,
})
