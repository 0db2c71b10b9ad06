import { useLayoutEffect, useRef, type ReactNode } from 'react'
import { Animated, StyleSheet, type View } from 'react-native'
import { between } from '@/ui/animations/between'
import { setInert } from '@/ui/lists/set-inert'
import { dw } from '@/ui/theme/dimensions'
import { IconCoach } from '../IconCoach'
import { Collapsible } from './Collapsible'
import type { useVisibility } from './use-visibility'

type Props = {
  visibility: ReturnType<typeof useVisibility>
  canPress: boolean
  /** A small message is shown. */
  hasBubble: boolean
  /** There is a message that is only shown when the coach is pressed. */
  isWaiting: boolean
  onPressCoach?: () => void
  /** The small message. */
  children: ReactNode
}

/** The row below the habits: the coach's avatar and her small message. */
export function CoachRow({ visibility, canPress, hasBubble, isWaiting, onPressCoach, children }: Props) {
  const { room, row } = visibility
  const view = useRef<View>(null)
  // In browsers the buttons inside would still take the presses meant for the habits of the grid.
  useLayoutEffect(() => setInert(view.current, !canPress), [canPress])
  const scaleLength = (length: number) => between(room, 0, 1, 0, length)
  return (
    // Opacity uses the native driver and heights can't, and one view must not have both.
    <Animated.View style={{ paddingTop: scaleLength(dw(15)), paddingBottom: scaleLength(dw(10)) }}>
      <Animated.View
        ref={view}
        aria-live="polite"
        style={[styles.row, { opacity: row }, !canPress && styles.untouchable]}
      >
        <Collapsible isOpen={hasBubble} edge="bottom" style={styles.bubble}>
          {children}
        </Collapsible>
        <IconCoach animValue={room} visibleBadge={isWaiting} onPress={onPressCoach} />
      </Animated.View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingLeft: dw(15),
    paddingRight: dw(10),
    pointerEvents: 'box-none',
  },
  untouchable: { pointerEvents: 'none' },
  bubble: { flex: 1 },
})
