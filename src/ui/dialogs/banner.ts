import { useSyncExternalStore } from 'react'
import { Animated, Easing } from 'react-native'
import { NATIVE_DRIVER } from '@/platform/device/os'

export type Banner = {
  /** Bold first line. */
  title?: string
  text?: string
  /** False: it stays until `hideLastingNotification`. */
  isUseAutoHide?: boolean
}

const STAY_MS = 5000
const IN_MS = 800
const OUT_MS = 300

/** From 0, above the upper edge, to 1. Shared, because a banner moves on when a dialog opens below it. */
export const bannerPlace = new Animated.Value(0)

let wanted: Banner | null = null
let lasting: Banner | null = null
let shown: Banner | null = null
let isMoving = false
let timer: ReturnType<typeof setTimeout> | undefined

let hosts: object[] = []
const listeners = new Set<() => void>()
const subscribe = (listener: () => void) => {
  listeners.add(listener)
  return () => listeners.delete(listener)
}
const notify = () => listeners.forEach(listener => listener())

/** Shows the orange banner. It replaces the one that is there; a lasting one comes back afterwards. */
export function showNotificationError({ title = '', text = '', isUseAutoHide = true }: Banner = {}) {
  if (hosts.length === 0) return
  // Several requests that fail together say the same thing once.
  if (wanted && wanted.title === title && wanted.text === text && wanted.isUseAutoHide === isUseAutoHide) return
  wanted = { title, text, isUseAutoHide }
  if (!isUseAutoHide) lasting = wanted
  settle()
}

/** Takes away what was shown with `isUseAutoHide` false, and nothing else. */
export function hideLastingNotification() {
  if (wanted === lasting) wanted = null
  lasting = null
  settle()
}

/** Moves one banner out or in, until the wanted one is there. */
function settle() {
  if (isMoving || shown === wanted) return
  const isLeaving = shown !== null
  if (!isLeaving) {
    shown = wanted
    notify()
  }
  isMoving = true
  clearTimeout(timer)
  Animated.timing(bannerPlace, {
    toValue: isLeaving ? 0 : 1,
    duration: isLeaving ? OUT_MS : IN_MS,
    easing: isLeaving ? Easing.in(Easing.quad) : Easing.out(Easing.exp),
    useNativeDriver: NATIVE_DRIVER,
  }).start(() => {
    isMoving = false
    if (isLeaving) {
      shown = null
      notify()
    } else if (shown?.isUseAutoHide) timer = setTimeout(retire, STAY_MS, shown)
    settle()
  })
}

function retire(banner: Banner) {
  if (wanted === banner) wanted = lasting
  settle()
}

/** Each window that may lie on top has a host; only the topmost draws the banner. */
export function registerBannerHost(host: object) {
  hosts.push(host)
  notify()
  return () => {
    hosts = hosts.filter(other => other !== host)
    notify()
  }
}

export const useBanner = (host: object) =>
  useSyncExternalStore(
    subscribe,
    () => (hosts.at(-1) === host ? shown : null),
    () => null,
  )
