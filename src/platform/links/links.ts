import { composeAsync, isAvailableAsync } from 'expo-mail-composer'
import { openBrowserAsync } from 'expo-web-browser'
import { Linking } from 'react-native'
import { isSafeLink, isWebLink } from './safe-link'
import type { Mail } from './types'
import { toMailLink } from './mail-link'

/** Opens a link outside the app: in the browser, the mail program or the phone. False when nothing was opened. */
export async function openLink(link: string): Promise<boolean> {
  if (!isSafeLink(link)) return false
  return Linking.openURL(link).then(
    () => true,
    () => false,
  )
}

/** Opens a page in a browser window over the app. Resolves when it is closed. */
export async function openInApp(link: string): Promise<boolean> {
  if (!isWebLink(link)) return false
  return openBrowserAsync(link).then(
    () => true,
    () => openLink(link),
  )
}

/** Opens a new message for the person to send. */
export async function writeMail(mail: Mail): Promise<boolean> {
  if (!(await isAvailableAsync())) return openLink(toMailLink(mail))
  await composeAsync({ recipients: [mail.to], subject: mail.subject, body: mail.body })
  return true
}

/** The app's own page in the system's settings, where permissions are granted. */
export async function openSettings(): Promise<boolean> {
  return Linking.openSettings().then(
    () => true,
    () => false,
  )
}

/** The link that started the app. */
export const getLaunchLink = (): Promise<string | null> => Linking.getInitialURL()

/** Links that arrive while the app runs. */
export function watchLinks(tell: (link: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => tell(url))
  return () => subscription.remove()
}

/** Of use in a browser only, where a used-up parameter would be there again after a reload. */
export function forgetLinkParameter(_name: string): void {}
