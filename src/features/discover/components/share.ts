import { downloadAndCacheUrl } from '@/core/files/cache-manager'
import { APP_INVITE_LINK } from '@/core/settings/invite-links'
import { t } from '@/core/texts'
import { share as shareOnDevice } from '@/platform/sharing/share'

// PROVISIONAL: only what a routine needs; the other kinds come with the cards that share them.
export const SHARE_TYPES = { ROUTINE: 'ROUTINE' } as const

type Options = { /** Address of a picture. */ url?: string; appLink?: string }

/** Lets the person send a picture with a few words and an invitation. */
export async function share(kind: keyof typeof SHARE_TYPES, { url, appLink = APP_INVITE_LINK }: Options) {
  const words = t<string[]>(`SHARE.${kind}`)
  const text = [words[Math.floor(Math.random() * words.length)], appLink].filter(Boolean).join('\n')
  const image = url && (await downloadAndCacheUrl(url, { inBg: false }))
  await shareOnDevice({ text, image }).catch(() => undefined)
}
