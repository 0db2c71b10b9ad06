import { OWN_ORIGIN } from '@/platform/network/origin'
import { getLaunchLink, watchLinks } from '@/platform/links/links'
import { createDeferred } from './deferred'
import { Adjust } from './trackers/adjust'

/** Somebody who began on our web page and installed the app from there. */
export type WebUserData = { uuid: string | null; userId: null }

const webUser = createDeferred<WebUserData>()

/** Waits until a link has named the person's web account, or until no such link can be expected any more. */
export const getUUID = () => webUser.promise

/**
 * The account that a link names, or null. Such a link signs the person in, so it counts only with the app's own scheme
 * or origin: no foreign page may lead somebody into a foreign account.
 */
export function getUUIDFromAdjustDeepLink(link: string): string | null {
  const isOwn = link.startsWith('tarvo://') || (OWN_ORIGIN !== '' && link.startsWith(`${OWN_ORIGIN}/`))
  const uuid = /[?&]uuid=([^&#]*)/.exec(link)?.[1] ?? ''
  return isOwn && /^[\w-]+$/.test(uuid) ? uuid : null
}

/** Links that come later are the business of whoever signs people in again. */
export function awaitWebUser(timeout: number) {
  const settle = (uuid: string | null) => {
    clearTimeout(timer)
    stopWatching()
    webUser.resolve({ uuid, userId: null })
  }
  const hear = (link: string | null) => {
    const uuid = link && getUUIDFromAdjustDeepLink(link)
    if (uuid) settle(uuid)
  }

  const timer = setTimeout(settle, timeout, null)
  const launchLink = getLaunchLink().then(hear, () => undefined)
  const stopWatching = watchLinks(hear)
  Adjust.init({
    // The link that led to the shop is the last one that can name an account, but it must not outrun the first.
    onLateLink: link => void launchLink.then(() => settle(getUUIDFromAdjustDeepLink(link))),
  })
}
