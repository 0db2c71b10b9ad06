import type { RefObject } from 'react'
import type { View } from 'react-native'

/** See `capture.ts`. */
export async function captureView({ current }: RefObject<View | null>): Promise<string> {
  // Loaded when first needed, because the package is large.
  const { default: draw } = await import('html2canvas')
  const canvas = await draw(current as unknown as HTMLElement, { useCORS: true, onclone: bringFonts })
  return canvas.toDataURL('image/jpeg', 1)
}

/** The package renders a copy of the page, which has only the fonts of style sheets. This adds those of `loadFonts`. */
async function bringFonts(copy: Document) {
  document.fonts.forEach(face => copy.fonts.add(face))
  copy.body.getBoundingClientRect() // Forces a layout, which starts loading the fonts in use.
  await copy.fonts.ready
}
