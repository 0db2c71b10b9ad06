import { useSyncExternalStore } from 'react'
import { Animated, Easing } from 'react-native'
import { createSharedValue } from '@/core/store/shared-value'
import { timing } from '@/ui/animations/combinators'

type Banner = {
  /** Bold first line. */
  title?: string
  text?: string
  /** If false, it becomes slim after a while and stays until `hideLastingNotification`. */
  isUseAutoHide?: boolean
  /** Not an error: green, with a check mark. */
  isGoodNews?: boolean
  /** Only its title, between the buttons of the header. */
  isSlim?: boolean
}

const STAY_MS = 5000
const IN_MS = 800
const OUT_MS = 300

/**
 * From 0, above the upper edge of the screen, to 1. Shared by all hosts, because a banner moves from one to another
 * when a dialog opens.
 */
export const bannerPlace = new Animated.Value(0)

let wanted: Banner | null = null
let lasting: Banner | null = null
const shown = createSharedValue<Banner | null>(null)
let isMoving = false
let timer: ReturnType<typeof setTimeout> | undefined

/** Each window has a host. Only the topmost one renders the banner. */
const hosts = createSharedValue<object[]>([])

/** Shows the orange banner. It replaces a visible one. One without automatic hiding returns afterwards, but slim. */
export function showNotificationError({ title = '', text = '', isUseAutoHide = true, isGoodNews }: Banner = {}) {
  if (hosts.get().length === 0) return
  // If several requests fail together, their message is shown once; each call restarts the time to hide it.
  if (wanted && wanted.title === title && wanted.text === text && wanted.isUseAutoHide === isUseAutoHide) {
    if (!isMoving) countDown()
    return
  }
  wanted = { title, text, isUseAutoHide, isGoodNews }
  if (!isUseAutoHide) lasting = { title, isUseAutoHide, isSlim: true }
  void settle()
}

/** Shows the same banner in green. */
export const showNotification = (text: string) => showNotificationError({ text, isGoodNews: true })

/** Hides the message of an earlier failure when somebody tries again. A banner without automatic hiding stays, slim. */
export function hideNotificationError() {
  if (wanted) retire(wanted)
}

/** Hides the message about a page that has been left. One that is only coming in is meant for the next page. */
export function leaveNotificationBehind() {
  if (!isMoving) hideNotificationError()
}

/** The person has dismissed the banner. It is not shown again, even if it was to stay. */
export function dismissNotification() {
  const banner = shown.get()
  if (!banner) return
  if (!banner.isUseAutoHide) lasting = null
  retire(banner)
}

/** Hides only a banner that was shown with `isUseAutoHide: false`. */
export function hideLastingNotification() {
  if (!wanted?.isUseAutoHide) wanted = null
  lasting = null
  void settle()
}

/** Hides the visible banner and shows the next one, until the wanted one is visible. */
async function settle() {
  if (isMoving) return
  isMoving = true
  while (shown.get() !== wanted) {
    clearTimeout(timer)
    if (shown.get()) {
      await move(0, OUT_MS, Easing.in(Easing.quad))
      shown.set(null)
      continue
    }
    shown.set(wanted)
    await move(1, IN_MS, Easing.out(Easing.exp))
    countDown()
  }
  isMoving = false
}

function countDown() {
  clearTimeout(timer)
  const banner = shown.get()
  if (banner && !banner.isSlim) timer = setTimeout(retire, STAY_MS, banner)
}

async function move(toValue: number, duration: number, easing: (value: number) => number) {
  const run = () =>
    new Promise<boolean>(resolve =>
      timing(bannerPlace, { toValue, duration, easing }).start(({ finished }) => resolve(finished)),
    )
  // If a dialog closes, its host unmounts, which stops the animation. The next host continues it.
  while (!(await run()));
}

function retire(banner: Banner) {
  if (wanted === banner) wanted = lasting
  void settle()
}

export function registerBannerHost(host: object) {
  hosts.set([...hosts.get(), host])
  return () => hosts.set(hosts.get().filter(other => other !== host))
}

export function useBanner(host: object) {
  const isTopmost = useSyncExternalStore(hosts.subscribe, () => hosts.get().at(-1) === host)
  return useSyncExternalStore(shown.subscribe, () => (isTopmost ? shown.get() : null))
}
