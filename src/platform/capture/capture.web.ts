import type { RefObject } from 'react'
import type { View } from 'react-native'

/** See `capture.ts`. */
export async function captureView({ current }: RefObject<View | null>): Promise<string> {
  // Loaded when first needed, because the package is large.
  const { default: draw } = await import('html2canvas')
  const canvas = await draw(current as unknown as HTMLElement, {
    useCORS: true,
    // With one pixel for a point, as on many computers, the picture is blurred and its tiles get dark boxes.
    scale: Math.max(2, devicePixelRatio),
    onclone: async (page, copy) => {
      await bringFonts(page)
      await Promise.all(Array.from(copy.querySelectorAll('img'), drawSharply))
    },
  })
  return canvas.toDataURL('image/jpeg', 1)
}

/**
 * React Native Web shows a picture as a background, with an invisible `img` over it. The package draws backgrounds
 * blurred and repeats their edges, so in the copy the two change places.
 */
async function drawSharply(image: HTMLImageElement) {
  const background = image.previousElementSibling as HTMLElement | null
  const isLoaded = await image.decode().then(
    () => true,
    () => false,
  )
  if (!background || !isLoaded) return
  const { clientWidth, clientHeight } = background
  const { backgroundSize } = getComputedStyle(background)
  const ratios = [clientWidth / image.naturalWidth, clientHeight / image.naturalHeight]
  const scale = { cover: Math.max(...ratios), contain: Math.min(...ratios) }[backgroundSize]
  const width = scale ? image.naturalWidth * scale : clientWidth
  const height = scale ? image.naturalHeight * scale : clientHeight
  const place = { left: `${(clientWidth - width) / 2}px`, top: `${(clientHeight - height) / 2}px` }
  Object.assign(image.style, { ...place, width: `${width}px`, height: `${height}px`, opacity: '1', zIndex: 'auto' })
  background.style.backgroundImage = 'none'
}

/** The package renders a copy of the page, which has only the fonts of style sheets. This adds those of `loadFonts`. */
async function bringFonts(copy: Document) {
  document.fonts.forEach(face => copy.fonts.add(face))
  copy.body.getBoundingClientRect() // Forces a layout, which starts loading the fonts in use.
  await copy.fonts.ready
}
