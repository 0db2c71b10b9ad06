import { useSyncExternalStore } from 'react'
import { Animated, Easing } from 'react-native'
import { timing } from '@/ui/animations/combinators'

export type Banner = {
  /** Bold first line. */
  title?: string
  text?: string
  /** False: it stays until `hideLastingNotification`. */
  isUseAutoHide?: boolean
  /** Nothing is wrong: green, with a tick. */
  isGoodNews?: boolean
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
export function showNotificationError({ title = '', text = '', isUseAutoHide = true, isGoodNews }: Banner = {}) {
  if (hosts.length === 0) return
  // Several requests that fail together say the same thing once; a later one keeps the banner longer.
  if (wanted && wanted.title === title && wanted.text === text && wanted.isUseAutoHide === isUseAutoHide) {
    if (!isMoving) countDown()
    return
  }
  wanted = { title, text, isUseAutoHide, isGoodNews }
  if (!isUseAutoHide) lasting = wanted
  void settle()
}

/** Shows the same banner in green. */
export const showNotification = (text: string) => showNotificationError({ text, isGoodNews: true })

/** For a new try: what went wrong before is no longer news. A lasting banner stays. */
export function hideNotificationError() {
  if (wanted) retire(wanted)
}

/** The person has read what is shown. A lasting banner comes back only with the next `showNotificationError`. */
export function dismissNotification() {
  if (!shown) return
  if (lasting === shown) lasting = null
  retire(shown)
}

/** Takes away what was shown with `isUseAutoHide` false, and nothing else. */
export function hideLastingNotification() {
  if (wanted === lasting) wanted = null
  lasting = null
  void settle()
}

/** Moves one banner out and the next one in, until the wanted one is there. */
async function settle() {
  if (isMoving) return
  isMoving = true
  while (shown !== wanted) {
    clearTimeout(timer)
    if (shown) {
      await move(0, OUT_MS, Easing.in(Easing.quad))
      shown = null
      notify()
      continue
    }
    shown = wanted
    notify()
    await move(1, IN_MS, Easing.out(Easing.exp))
    countDown()
  }
  isMoving = false
}

function countDown() {
  clearTimeout(timer)
  if (shown?.isUseAutoHide) timer = setTimeout(retire, STAY_MS, shown)
}

async function move(toValue: number, duration: number, easing: (value: number) => number) {
  const run = () =>
    new Promise<boolean>(resolve =>
      timing(bannerPlace, { toValue, duration, easing }).start(({ finished }) => resolve(finished)),
    )
  // A dialog that closes takes its picture of the banner with it, which stops the movement halfway.
  while (!(await run()));
}

function retire(banner: Banner) {
  if (wanted === banner) wanted = lasting
  void settle()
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
