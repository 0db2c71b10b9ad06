import { whenStarted } from '../app-life/started'
import type { FontFile } from './types'

const OTHER_LETTERS = 'U+100-10FFFF'

/**
 * Registers font files under their `fontFamily`, and waits for those of the first screens. The others are loaded when a
 * text needs them or after the start.
 */
export async function loadFonts(files: Record<string, FontFile>): Promise<boolean> {
  const wanted: FontFace[] = []
  const later: FontFace[] = []
  for (const [family, { western, whole, isFirst }] of Object.entries(files)) {
    // If two faces contain a character, the one added last is used.
    document.fonts.add(new FontFace(family, `url(${whole})`, { unicodeRange: OTHER_LETTERS }))
    const face = new FontFace(family, `url(${western})`)
    document.fonts.add(face)
    ;(isFirst ? wanted : later).push(face)
  }
  const outcomes = await Promise.allSettled(wanted.map(face => face.load()))
  void whenStarted().then(() => later.forEach(face => face.load().catch(() => undefined)))
  return outcomes.every(({ status }) => status === 'fulfilled')
}
