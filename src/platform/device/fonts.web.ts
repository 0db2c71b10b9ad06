import { whenStarted } from '../app-life/started'
import type { FontFile } from './types'

const OTHER_LETTERS = 'U+100-10FFFF'

/**
 * Makes font files known under the names that styles call them by, and waits for those of the first screens. The browser
 * fetches the others when a text needs them, or earlier when it has nothing else to do.
 */
export async function loadFonts(files: Record<string, FontFile>): Promise<boolean> {
  const wanted: FontFace[] = []
  const later: FontFace[] = []
  for (const [family, { western, whole, isFirst }] of Object.entries(files)) {
    // Of two faces that know a letter the one added last writes it.
    document.fonts.add(new FontFace(family, `url(${whole})`, { unicodeRange: OTHER_LETTERS }))
    const face = new FontFace(family, `url(${western})`)
    document.fonts.add(face)
    ;(isFirst ? wanted : later).push(face)
  }
  const outcomes = await Promise.allSettled(wanted.map(face => face.load()))
  void whenStarted().then(() => later.forEach(face => face.load().catch(() => undefined)))
  return outcomes.every(({ status }) => status === 'fulfilled')
}
