import type { RefObject } from 'react'
import type { View } from 'react-native'

/** See `capture.ts`. */
export async function captureView({ current }: RefObject<View | null>): Promise<string> {
  // Loaded when first needed: it draws the page anew by itself, which takes a lot of code.
  const { default: draw } = await import('html2canvas')
  const canvas = await draw(current as unknown as HTMLElement, { useCORS: true, onclone: bringFonts })
  return canvas.toDataURL('image/jpeg', 1)
}

/** The copy of the page that is drawn knows only fonts of style sheets, and would place the words by another font. */
async function bringFonts(copy: Document) {
  document.fonts.forEach(face => copy.fonts.add(face))
  copy.body.getBoundingClientRect() // Finds out which fonts the texts need.
  await copy.fonts.ready
}
