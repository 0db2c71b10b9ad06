import type { Bridge } from './bridge.ts'
import type { System } from './expo-packages.ts'
import { SAFE_AREA, WINDOW } from './views.ts'

type Module = Record<string, unknown>

/** Modules that the app's build does not contain: services without a key, and modules of development builds. */
const NOT_LINKED =
  /^(NativeRNFB|RNFB|FB|RNGoogleSignin|Adjust|Amplitude|RNC?_?Async|AsyncLocalStorage|PlatformLocalStorage|NativeUnimoduleProxy|Exp|EXDev)/
const ONLY_ON = {
  android: /^(ToastAndroid|DialogManagerAndroid|IntentAndroid|PermissionsAndroid|AccessibilityInfo)$/,
  ios: /^(ActionSheetManager|AlertManager|AccessibilityManager|KeyboardObserver|LinkingManager|SettingsManager|PushNotificationManager)$/,
}

interface Options {
  bridge: Bridge
  system: System
  animations: Record<string, Module>
  reportError: (error: unknown) => void
}

/** The native modules of React Native and of other packages. Functions that are not implemented here do nothing. */
export function createNativeModules({ bridge, system, animations, reportError }: Options) {
  const other = system === 'android' ? 'ios' : 'android'
  const modules: Record<string, Module | null> = {
    ...animations,
    NativeMicrotasksCxx: { queueMicrotask },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (work: (deadline: object) => void) =>
        Number(setTimeout(() => work({ didTimeout: false, timeRemaining: () => 50 }), 5)),
      cancelIdleCallback: clearTimeout,
    },
    PlatformConstants: constants(system === 'android' ? ANDROID : IOS),
    DeviceInfo: constants({ Dimensions: system === 'android' ? ANDROID_WINDOWS : IOS_WINDOWS, isEdgeToEdge: true }),
    SourceCode: constants({ scriptURL: 'file:///bundle.js' }),
    StatusBarManager: constants({ HEIGHT: 24, DEFAULT_BACKGROUND_COLOR: 0 }),
    I18nManager: constants({ isRTL: false, doLeftAndRightSwapInRTL: true }),
    BlobModule: constants({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'app' }),
    SettingsManager: constants({ settings: {} }),
    // Without a window the system can't tell it yet. iPhones may start the scripts that early.
    RNCSafeAreaContext: constants({ initialWindowMetrics: system === 'android' ? SAFE_AREA : null }),
    AppState: {
      ...constants({ initialAppState: 'active' }),
      getCurrentAppState: (tell: (state: object) => void) => tell({ app_state: 'active' }),
    },
    Appearance: { getColorScheme: () => 'light' },
    ImageLoader: { getSize: async () => [100, 100], prefetchImage: async () => true, queryCache: async () => ({}) },
    VolumeManager: { getVolume: async () => ({ volume: 0.5 }) },
    IntentAndroid: LINKS,
    LinkingManager: LINKS,
    AccessibilityInfo: createAccessibility(),
    AccessibilityManager: createAccessibility(),
    ExceptionsManager: {
      reportException: ({ message, stack }: { message: string; stack?: { methodName: string }[] }) =>
        reportError(
          new Error([message, ...(stack ?? []).slice(0, 8).map(({ methodName }) => methodName)].join('\n  ')),
        ),
    },
    NativeDOMCxx: {
      measure: (_view: unknown, tell: (...values: number[]) => void) => setTimeout(tell, 0, 0, 0, 390, 100, 0, 100),
      measureInWindow: (_view: unknown, tell: (...values: number[]) => void) => setTimeout(tell, 0, 0, 100, 390, 100),
      getBoundingClientRect: () => [0, 100, 390, 100],
      getParentNode: () => null,
      getChildNodes: () => [],
    },
    NativePerformanceCxx: null,
    NativePerformanceObserverCxx: null,
    NativeIntersectionObserverCxx: null,
    NativeMutationObserverCxx: null,
  }
  const made = new Map<string, Module | null>()

  function make(name: string): Module | null {
    if (NOT_LINKED.test(name) || ONLY_ON[other].test(name) || modules[name] === null) return null
    const own = bridge.toApp(modules[name] ?? {}) as Module
    return new Proxy(own, {
      has: () => true,
      get: (_, method) =>
        own[method as string] ??
        (typeof method === 'string' && !IS_NO_METHOD.test(method) ? ignore(method) : undefined),
    })
  }
  /** Functions that sound like a query return a promise. */
  const ignore = (method: string) =>
    method === 'getConstants'
      ? () => bridge.toApp({})
      : () =>
          /^(get|request|is|open|capture|check|can)/.test(method) ? bridge.toApp(Promise.resolve(null)) : undefined

  return (name: string) => {
    if (!made.has(name)) made.set(name, make(name))
    return made.get(name)
  }
}

const IS_NO_METHOD = /^(then|toJSON|\$\$typeof|queueAndExecuteBatchedOperations)$/
const constants = (values: object) => ({ getConstants: () => values })

const LINKS = { getInitialURL: async () => null, canOpenURL: async () => true, openURL: async () => true }

/** Screen reader, reduced motion and all other accessibility settings are off. */
const createAccessibility = () => {
  const no = (tell: (answer: boolean) => void) => tell(false)
  return {
    getRecommendedTimeoutMillis: (time: number, tell: (time: number) => void) => tell(time),
    isReduceMotionEnabled: no,
    isTouchExplorationEnabled: no,
    isInvertColorsEnabled: no,
    isGrayscaleEnabled: no,
    isHighTextContrastEnabled: no,
    isAccessibilityServiceEnabled: no,
    getCurrentReduceMotionState: no,
    getCurrentVoiceOverState: no,
    getCurrentBoldTextState: no,
    getCurrentGrayscaleState: no,
    getCurrentInvertColorsState: no,
    getCurrentReduceTransparencyState: no,
    getCurrentDarkerSystemColorsState: no,
    getCurrentPrefersCrossFadeTransitionsState: no,
  }
}

const VERSION = { isTesting: false, reactNativeVersion: { major: 0, minor: 86, patch: 3 } }
const ANDROID = { ...VERSION, Version: 36, Release: '16', Model: 'Pixel 9', Brand: 'google', uiMode: 'normal' }
const IOS = { ...VERSION, osVersion: '26.0', systemName: 'iOS', interfaceIdiom: 'phone' }
const SCALE = { scale: 3, fontScale: 1 }
const IOS_WINDOWS = { window: { ...WINDOW, ...SCALE }, screen: { ...WINDOW, ...SCALE } }
const PIXELS = { width: WINDOW.width * 3, height: WINDOW.height * 3, densityDpi: 480, ...SCALE }
const ANDROID_WINDOWS = { windowPhysicalPixels: PIXELS, screenPhysicalPixels: PIXELS }
