import { OWN_ORIGIN } from '@/platform/network/origin'
import { forgetLinkParameter, getLaunchLink, watchLinks } from '@/platform/links/links'
import { createDeferred } from './deferred'
import { Adjust } from './trackers/adjust'

/** Somebody who began on our web page and installed the app from there. */
type WebUserData = { uuid: string | null; userId: null }

const webUser = createDeferred<WebUserData>()
let isForgotten = false

/** Resolves once a link has named the person's web account, or once no such link can be expected any more. */
export const getUUID = async (): Promise<WebUserData> => {
  const { uuid } = await webUser.promise
  return { uuid: isForgotten ? null : uuid, userId: null }
}

/** The link has served, or it leads nowhere. Until then it can be tried again, such as after a lost connection. */
export function forgetWebUser() {
  isForgotten = true
  forgetLinkParameter('uuid')
}

/**
 * The account that a link names, or null. Such a link signs the person in, so it must have the app's own scheme or
 * origin: otherwise any page could sign people in to an account of its choice.
 */
export function getUUIDFromAdjustDeepLink(link: string): string | null {
  const isOwn = link.startsWith('tarvo://') || (OWN_ORIGIN !== '' && link.startsWith(`${OWN_ORIGIN}/`))
  const uuid = /[?&]uuid=([^&#]*)/.exec(link)?.[1] ?? ''
  return isOwn && /^[\w-]+$/.test(uuid) ? uuid : null
}

/** Later links are handled by `ReloginerComponent`. */
export function awaitWebUser(timeout: number) {
  const settle = (uuid: string | null) => {
    clearTimeout(timer)
    stopWatching()
    webUser.resolve({ uuid, userId: null })
  }
  const readLink = (link: string | null) => {
    const uuid = link && getUUIDFromAdjustDeepLink(link)
    if (uuid) settle(uuid)
  }

  const timer = setTimeout(settle, timeout, null)
  const launchLink = getLaunchLink().then(readLink, () => undefined)
  const stopWatching = watchLinks(readLink)
  Adjust.init({
    // The link that led to the app store is the last one that can name an account. The launch link has priority.
    onLateLink: link => void launchLink.then(() => settle(getUUIDFromAdjustDeepLink(link))),
  })
}
