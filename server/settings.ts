export interface Settings {
  port: number
  /** The network address to listen on. Without it the server can be reached only from this computer. */
  address?: string | undefined
  dataFolder: string
  /** Folder of the built web app, served at "/". */
  appFolder?: string | undefined
  /** Prefix for the paths of media and pages. By default the address to which the request was sent. */
  publicUrl?: string | undefined
  authSecret: string
  eventsToken: string
  supportToken: string
  /** Without it there are no demo accounts. */
  demoPassword?: string | undefined
  acceptsProviderStubs?: boolean | undefined
  hasDevPages?: boolean | undefined
  country?: string | undefined
}

type Environment = Record<string, string | undefined>

function required(environment: Environment, name: string) {
  const value = environment[name]
  if (!value) throw new Error(`The setting ${name} is missing. Set it in the environment and start again.`)
  return value
}

function isOn(value: string | undefined) {
  return ['on', 'true', '1'].includes(value ?? '')
}

export function readSettings(environment: Environment): Settings {
  const port = Number(environment.PORT || 8787)
  if (!Number.isInteger(port) || port < 0 || port > 65535) {
    throw new Error('The setting PORT must be a number from 0 to 65535.')
  }
  const publicUrl = environment.PUBLIC_URL?.replace(/\/+$/, '')
  if (publicUrl && !/^https?:\/\/[^/]+/.test(publicUrl)) {
    throw new Error('The setting PUBLIC_URL must be an address like "http://localhost:8787", or empty.')
  }
  return {
    port,
    address: environment.ADDRESS,
    dataFolder: required(environment, 'DATA_DIR'),
    appFolder: environment.APP_DIR,
    publicUrl,
    authSecret: required(environment, 'AUTH_SECRET'),
    eventsToken: required(environment, 'EVENTS_TOKEN'),
    supportToken: required(environment, 'SUPPORT_TOKEN'),
    demoPassword: environment.DEMO_PASSWORD,
    acceptsProviderStubs: isOn(environment.PROVIDER_STUB),
    hasDevPages: isOn(environment.DEV_PAGES),
    country: environment.COUNTRY || 'US',
  }
}
