/*
 * Wraps the list in a view that watches touches bubbling up from it. `begin` notes where a touch
 * starts if the list is at its top, and `end` measures the distance and reloads. A loader lies
 * over the list until the promise settles.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View, type GestureResponderEvent } from 'react-native'
import { DoubleBounceLoader } from '@/ui/animations/DoubleBounceLoader'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import type { PullToRefreshProps } from './pull-to-refresh-props'

/**
 * The finger must move further than this: from 100 to 180 is not enough, to 181 is.
 */
const MIN_DISTANCE = 80

/** React Native Web sets `pageY` only in `changedTouches`. */
const yOf = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.changedTouches[0].pageY

/** React Native Web has no `RefreshControl`, so this recognizes the gesture itself. */
export function PullToRefresh({ onRefresh, top, children }: PullToRefreshProps) {
  const area = useRef<View>(null)
  const start = useRef<number | null>(null)
  const [isRefreshing, setIsRefreshing] = useState(false)

  const begin = (event: GestureResponderEvent) => {
    // The list has to stay the first child, since its scroll offset decides whether a pull may
    // start.
    const list = (area.current as unknown as HTMLElement).firstElementChild
    // Null marks a touch that began further down the list, so `end` ignores it however far it
    // moves.
    start.current = list && list.scrollTop <= 0 ? yOf(event) : null
  }
  const end = async (event: GestureResponderEvent) => {
    const isPulled = start.current !== null && yOf(event) - start.current > MIN_DISTANCE
    start.current = null
    // A pull during a reload does not start a second one.
    if (!isPulled || isRefreshing) return
    setIsRefreshing(true)
    // A failure is swallowed here, so the loader disappears in either case.
    await onRefresh().catch(() => undefined)
    setIsRefreshing(false)
  }
  return (
    <View ref={area} onTouchStart={begin} onTouchEnd={end} style={styles.area}>
      {children}
      {isRefreshing && (
        <View style={[styles.loader, { top }]}>
          <DoubleBounceLoader size={dw(30)} color={COLORS.DULL_TEAL} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  loader: { position: 'absolute', alignSelf: 'center', pointerEvents: 'none' },
})
