import type { RefObject } from 'react'
import type { View } from 'react-native'
import { captureRef } from 'react-native-view-shot'

/**
 * A JPEG of the view: the location of a file, in a browser a "data:" address. The view may stand beside the window, in
 * a box with `opacity: 0`; the view itself needs `collapsable={false}` and must not be see-through.
 */
export async function captureView(view: RefObject<View | null>): Promise<string> {
  const location = await captureRef(view, { format: 'jpg', quality: 1, result: 'tmpfile' })
  return location.startsWith('/') ? `file://${location}` : location // iOS tells a bare path.
}
