import { useCallback, useMemo, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'

type Options = {
  /** Ignore changes of one unit or less, so that rounding causes no further render. */
  aroundChanges?: boolean
  initHeight?: number | null
  initWidth?: number | null
}

/** The size of the view with `onLayout={handleLayout}`; null until it is laid out. */
export function useGettingSize({ aroundChanges = false, initHeight = null, initWidth = null }: Options = {}) {
  const [size, setSize] = useState({ height: initHeight, width: initWidth })

  const handleLayout = useCallback(
    ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      // A browser reports this when another screen covers the view. It must not grow anew when it is shown again.
      if (layout.height === 0 && layout.width === 0) return
      const isNew = (stored: number | null, measured: number) =>
        stored === null || Math.abs(measured - stored) > (aroundChanges ? 1 : 0)
      setSize(stored =>
        isNew(stored.height, layout.height) || isNew(stored.width, layout.width)
          ? { height: layout.height, width: layout.width }
          : stored,
      )
    },
    [aroundChanges],
  )
  return useMemo(() => ({ handleLayout, ...size }), [handleLayout, size])
}
