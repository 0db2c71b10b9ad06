import { toMailLink } from './mail-link'
import { isSafeLink, isWebLink } from './safe-link'
import type { Mail } from './types'

/** Opens a link beside the app: a page in a new tab, mail and phone numbers in their programs. */
export async function openLink(link: string): Promise<boolean> {
  if (!isSafeLink(link)) return false
  // The new page must not be able to lead this one elsewhere.
  if (isWebLink(link)) window.open(link, '_blank', 'noopener,noreferrer')
  else location.assign(link)
  return true
}

export async function openInApp(link: string): Promise<boolean> {
  return isWebLink(link) && openLink(link)
}

/** Always false: no page learns whether there is a mail program that has taken the message. */
export async function writeMail(mail: Mail): Promise<boolean> {
  await openLink(toMailLink(mail))
  return false
}

/** No page can open the browser's settings. */
export async function openSettings(): Promise<boolean> {
  return false
}

/** The page's address. A wide window shows the app in a frame, which is given the same one. */
export async function getLaunchLink(): Promise<string | null> {
  return location.href
}

/** A new address is a new start of the page. */
export function watchLinks(_tell: (link: string) => void): () => void {
  return () => undefined
}

/** Takes a used-up parameter out of the address, or it would be there again after a reload. */
export function forgetLinkParameter(name: string): void {
  for (const page of new Set([window, window.top ?? window])) {
    try {
      const address = new URL(page.location.href)
      address.searchParams.delete(name)
      page.history.replaceState(page.history.state, '', address.href)
    } catch {
      // The frame around the app belongs to another site.
    }
  }
}
