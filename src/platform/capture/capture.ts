import type { RefObject } from 'react'
import type { View } from 'react-native'
import { captureRef } from 'react-native-view-shot'

/**
 * Resolves to a JPEG of the view: the path of a file, in browsers a "data:" URL. The view may be outside the window or
 * in a parent with `opacity: 0`. It needs `collapsable={false}` and must not be transparent itself.
 */
export async function captureView(view: RefObject<View | null>): Promise<string> {
  const location = await captureRef(view, { format: 'jpg', quality: 1, result: 'tmpfile' })
  return location.startsWith('/') ? `file://${location}` : location // iOS gives a path without scheme.
}
