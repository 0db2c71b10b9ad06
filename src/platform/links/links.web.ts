import { toMailLink, type Mail } from './mail-link'
import { isSafeLink, isWebLink } from './safe-link'

/** Opens a link outside the app: a page in a new tab, mail addresses and phone numbers in their apps. */
export async function openLink(link: string): Promise<boolean> {
  if (!isSafeLink(link)) return false
  try {
    // Without "noopener" the new page could navigate this one.
    if (isWebLink(link)) window.open(link, '_blank', 'noopener,noreferrer')
    else location.assign(link)
    return true
  } catch {
    // Browsers throw if the address is invalid.
    return false
  }
}

export async function openInApp(link: string): Promise<boolean> {
  return isWebLink(link) && openLink(link)
}

/** Always false, because a page cannot find out whether a mail app has opened. */
export async function writeMail(mail: Mail): Promise<boolean> {
  await openLink(toMailLink(mail))
  return false
}

/** No page can open the browser's settings. */
export async function openSettings(): Promise<boolean> {
  return false
}

/** The page's address. In a wide window the app runs in a frame with the same address. */
export async function getLaunchLink(): Promise<string | null> {
  return location.href
}

/** A new address reloads the page, so links never arrive while the app runs. */
export function watchLinks(_tell: (link: string) => void): () => void {
  return () => undefined
}

/** Removes a used parameter from the address, so that it is not used again after a reload. */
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
