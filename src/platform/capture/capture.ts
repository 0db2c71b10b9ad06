import type { RefObject } from 'react'
import { Platform, type View } from 'react-native'

/**
 * A JPEG of the view: the location of a file, in a browser a "data:" address. The view may stand beside the window, in
 * a box with `opacity: 0`; the view itself needs `collapsable={false}` and must not be see-through.
 */
export async function captureView(view: RefObject<View | null>): Promise<string> {
  // Loaded when first needed: in a browser it draws the page anew by itself, which takes a lot of code.
  const { captureRef } = await import('react-native-view-shot')
  const result = Platform.OS === 'web' ? 'data-uri' : 'tmpfile'
  const location = await captureRef(view, { format: 'jpg', quality: 1, result })
  return location.startsWith('/') ? `file://${location}` : location // iOS tells a bare path.
}
