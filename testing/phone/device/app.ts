import fs from 'node:fs'
import vm from 'node:vm'
import { createAnimations } from './animations.ts'
import { createBridge } from './bridge.ts'
import { createEngine } from './engine.ts'
import { createExpoModules } from './expo.ts'
import type { System } from './expo-packages.ts'
import type { Network } from './network.ts'
import type { Notification } from './notifications.ts'
import { createNativeModules } from './react-native.ts'
import { createViews, prune, type View } from './views.ts'

interface Options {
  system: System
  /** The file with the app's JavaScript bundle. */
  bundle: string
  /** The folder for the app's files. They remain when the app is closed. */
  folder: string
  id: string
  network: Network
  /** How many milliseconds the phone's clock is ahead. */
  clockAhead?: number
  onError: (error: unknown) => void
  /** Called each time React has committed a new tree of views. */
  onDraw?: (screen: View[]) => void
  log?: (level: number, text: string) => void
}

/** Runs the app's bundle on a simulated phone, which implements the native modules. Nothing is drawn. */
export function installApp({
  system,
  bundle,
  folder,
  id,
  network,
  clockAhead = 0,
  onError,
  onDraw,
  log = () => {},
}: Options) {
  const { context, app, expoBase } = createEngine(clockAhead)
  const bridge = createBridge(context, onError)
  const emit = (event: string, ...values: unknown[]) =>
    entries.RCTDeviceEventEmitter!().emit(event, ...values.map(bridge.toApp))
  const views = createViews(bridge, {
    onDraw,
    onKeyboard: isOpen => emit(isOpen ? 'keyboardDidShow' : 'keyboardDidHide', { endCoordinates: KEYBOARD }),
  })
  const notifications = new Map<string, Notification>()
  const animations = createAnimations(onError)
  const getModule = createNativeModules({ bridge, system, animations: animations.modules, reportError: onError })
  const getExpoModule = createExpoModules({ bridge, system, network, folder, id, notifications, base: expoBase })
  const entries: Record<string, () => any> = {}

  Object.assign(app, createTimers(bridge.guard), {
    TextEncoder,
    atob,
    btoa,
    nativePerformanceNow: () => performance.now(),
    nativeLoggingHook: (text: string, level: number) => log(level, text),
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, entry: () => object) => (entries[name] = entry),
    RN$handleException: (error: unknown) => (onError(error), true),
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => [],
    __nativeComponentRegistry__hasComponent: (name: string) => name !== 'DebuggingOverlay',
    // Worklets run on a separate thread, which is not simulated.
    __workletsModuleProxy: createAnything(),
    __reanimatedModuleProxy: createAnything(),
    __turboModuleProxy: getModule,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => getModule(String(name)) }),
    nativeFabricUIManager: views.manager,
    expo: {
      ...expoBase,
      modules: new Proxy({}, { get: (_, name) => getExpoModule(String(name)) }),
      uuidv4: () => crypto.randomUUID(),
      getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    },
  })
  const scripts = new vm.Script(fs.readFileSync(bundle, 'utf8'), { filename: bundle })

  return {
    start() {
      scripts.runInContext(context)
      entries.AppRegistry!().runApplication('main', { rootTag: 11, initialProps: {}, fabric: true })
    },
    stop: bridge.close,
    notifications,
    /** All views but those that are fully transparent. */
    getScreen: () => prune(views.getScreen(), ({ tag, props }) => (animations.opacityOf(tag) ?? props.opacity) !== 0),
    dispatchTo: views.dispatchTo,
    /** Sends the app an event of the device, such as "hardwareBackPress". */
    emit,
    /** Opens the keyboard for a field. It stays open until the app closes it. */
    focus: views.focus,
  }
}

const KEYBOARD = { screenX: 0, screenY: 544, width: 390, height: 300 }

function createTimers(guard: (work: any) => any) {
  const start =
    (set: (work: () => void, time?: number) => NodeJS.Timeout) =>
    (work: () => void, time?: number, ...values: unknown[]) =>
      Number(set(() => guard(work)(...values), time).unref())
  return {
    setTimeout: start(setTimeout),
    setInterval: start(setInterval),
    clearTimeout,
    clearInterval,
    requestAnimationFrame: (work: (time: number) => void) =>
      Number(setTimeout(() => guard(work)(performance.now()), 16)),
    cancelAnimationFrame: clearTimeout,
  }
}

/** An object that accepts every call and has every property. */
function createAnything(): any {
  return new Proxy(function () {}, {
    get: (_, name) => (name === Symbol.toPrimitive ? () => '' : name === 'then' ? undefined : createAnything()),
    apply: createAnything,
    has: () => true,
  })
}
