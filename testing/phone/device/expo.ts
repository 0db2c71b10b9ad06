import { hash } from 'node:crypto'
import fs from 'node:fs'
import path from 'node:path'
import type { Bridge } from './bridge.ts'
import { NativeDatabase, NativeStatement } from './database.ts'
import { readExpoModules, type ExpoModule, type System } from './expo-packages.ts'
import { createFiles } from './files.ts'
import { createFetch, type Network } from './network.ts'
import { createScheduler, type Notification } from './notifications.ts'

interface Options {
  bridge: Bridge
  system: System
  network: Network
  /** The folder for the app's files. */
  folder: string
  id: string
  /** The notifications that the app has scheduled, by id. */
  notifications: Map<string, Notification>
  /** The global classes that Expo's native code defines before the app starts. */
  base: { NativeModule: new () => any; SharedObject: new () => any }
}

/** The file with what the app keeps in the system's protected storage. */
export const SECRETS = 'secrets.json'

/** Expo's native modules. All functions that the packages declare do nothing, except those that the app needs. */
export function createExpoModules({ bridge, system, network, folder, id, base, notifications }: Options) {
  const declared = readExpoModules(system)
  const answers: Record<string, Record<string, unknown>> = {
    FileSystem: createFiles(folder, network),
    ExpoFetchModule: createFetch(network),
    ExpoSQLite: { defaultDatabaseDirectory: folder, NativeDatabase, NativeStatement },
    ExpoSecureStore: createSecrets(path.join(folder, SECRETS)),
    ExpoApplication: {
      applicationName: 'Tarvo',
      applicationId: 'app.tarvo',
      nativeApplicationVersion: '1.0.0',
      nativeBuildVersion: '1',
      ...(system === 'android' ? { androidId: id } : { getIosIdForVendorAsync: async () => id }),
    },
    ExpoDevice: {
      isDevice: true,
      deviceType: 1,
      brand: 'google',
      manufacturer: 'Google',
      modelName: 'Pixel 9',
      osName: system === 'ios' ? 'iOS' : 'Android',
      osVersion: '16',
    },
    ExpoLocalization: {
      getLocales: () => [{ languageTag: 'en-US', languageCode: 'en', regionCode: 'US', textDirection: 'ltr' }],
      getCalendars: () => [{ calendar: 'gregory', timeZone: 'Europe/Berlin', uses24hourClock: true, firstWeekday: 2 }],
    },
    ExpoCrypto: {
      getRandomValues: (bytes: Uint8Array<ArrayBuffer>) => crypto.getRandomValues(bytes),
      digestStringAsync: async (_algorithm: 'SHA-256', text: string) => hash('sha256', text),
    },
    ExpoNetwork: { getNetworkStateAsync: async () => ({ type: 'WIFI', isConnected: true, isInternetReachable: true }) },
    ExpoNotificationScheduler: createScheduler(notifications),
    ExpoAsset: { downloadAsync: async (url: string) => url },
    ExpoFontLoader: { getLoadedFonts: () => [] },
  }
  const made = new Map<string, object>()

  function make(name: string): object | undefined {
    const parts = declared.get(name)
    if (!parts) return undefined
    const { functions, asyncFunctions, properties, classes } = parts
    const all = (names: string[], value: unknown) => Object.fromEntries(names.map(key => [key, value]))
    const silent = {
      ...all(properties, null),
      ...all(functions, () => undefined),
      ...all(asyncFunctions, async () => null),
      ...all(
        asyncFunctions.filter(key => key.endsWith('PermissionsAsync')),
        async () => GRANTED,
      ),
    }
    const module = Object.assign(new base.NativeModule(), bridge.toApp(silent))
    for (const [key, value] of Object.entries({ ...all(classes, createSilentClass(parts)), ...answers[name] })) {
      if (!(key in silent) && !classes.includes(key)) throw new Error(`No phone has ${name}.${key}`)
      module[key] = isClass(value) ? bridge.toAppClass(value, base.SharedObject) : bridge.toApp(value)
    }
    return module
  }

  return (name: string) => {
    if (!made.has(name)) {
      const module = make(name)
      if (module) made.set(name, module)
    }
    return made.get(name)
  }
}

const GRANTED = { granted: true, status: 'granted', canAskAgain: true, expires: 'never' }

function createSecrets(file: string) {
  const read = () => (fs.existsSync(file) ? JSON.parse(fs.readFileSync(file, 'utf8')) : {})
  const change = (changes: object) => fs.writeFileSync(file, JSON.stringify({ ...read(), ...changes }))
  return {
    getValueWithKeyAsync: async (key: string) => read()[key] ?? null,
    setValueWithKeyAsync: async (value: string, key: string) => change({ [key]: value }),
    deleteValueWithKeyAsync: async (key: string) => change({ [key]: undefined }),
  }
}

const isClass = (value: unknown): value is new () => object =>
  typeof value === 'function' && /^class\b/.test(Function.prototype.toString.call(value))

/** A class, such as a player, whose functions do nothing and whose properties are 0. */
function createSilentClass({ functions, asyncFunctions, properties }: ExpoModule) {
  const Silent = class {}
  for (const name of [...functions, ...asyncFunctions])
    Object.defineProperty(Silent.prototype, name, { value: () => undefined, configurable: true })
  for (const name of properties) Object.defineProperty(Silent.prototype, name, { get: () => 0, configurable: true })
  return Silent
}
