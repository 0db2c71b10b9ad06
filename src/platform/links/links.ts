import { composeAsync, isAvailableAsync, MailComposerStatus } from 'expo-mail-composer'
import { openBrowserAsync } from 'expo-web-browser'
import { Linking } from 'react-native'
import { storage } from '../storage/storage'
import { toMailLink, type Mail } from './mail-link'
import { isSafeLink, isWebLink } from './safe-link'

/**
 * Opens a link outside the app: in the browser, the mail app or the phone app. Resolves to false if nothing was opened.
 */
export async function openLink(link: string): Promise<boolean> {
  if (!isSafeLink(link)) return false
  return Linking.openURL(link).then(
    () => true,
    () => false,
  )
}

/** Opens a page in a browser window above the app. On Android it resolves before that is closed. */
export async function openInApp(link: string): Promise<boolean> {
  if (!isWebLink(link)) return false
  return openBrowserAsync(link).then(
    () => true,
    () => openLink(link),
  )
}

/**
 * Opens a new mail for the person to send. Resolves to false if no mail app has opened it, or if the person has
 * cancelled it, which only iOS reports. It resolves when the mail is closed, because until then the app can show no
 * dialog.
 */
export async function writeMail(mail: Mail): Promise<boolean> {
  const canCompose = await isAvailableAsync().catch(() => false)
  if (!canCompose) return openLink(toMailLink(mail))
  const message = { recipients: [mail.to], subject: mail.subject, body: mail.body }
  return composeAsync(message).then(
    ({ status }) => status !== MailComposerStatus.CANCELLED,
    () => openLink(toMailLink(mail)),
  )
}

/** The app's own page in the system's settings, where permissions are granted. */
export async function openSettings(): Promise<boolean> {
  return Linking.openSettings().then(
    () => true,
    () => false,
  )
}

const USED_LINK = '@links/used'

/**
 * The link that opened the app. The system reports it again after a reload of the JavaScript, and Android also when the
 * app is opened from the list of recent apps. So a used link is ignored until the app has started without a link.
 */
export async function getLaunchLink(): Promise<string | null> {
  const [link, used] = await Promise.all([Linking.getInitialURL(), storage.getItem(USED_LINK).catch(() => null)])
  if (used !== null && !link) await storage.removeItem(USED_LINK).catch(() => undefined)
  return link === used ? null : link
}

/** Links that arrive while the app runs. */
export function watchLinks(tell: (link: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => tell(url))
  return () => subscription.remove()
}

/** Marks the link that opened the app as used. In browsers removes only this parameter from the address. */
export function forgetLinkParameter(_name: string): void {
  void keepUsedLink().catch(() => undefined)
}

async function keepUsedLink(): Promise<void> {
  const link = await Linking.getInitialURL()
  if (link) await storage.setItem(USED_LINK, link)
}
