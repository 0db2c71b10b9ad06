import type { ReactNode } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { dw } from '@/ui/theme/dimensions'
import { IconCoach } from '../IconCoach'
import { SlidingRoom } from './SlidingRoom'
import type { useVisibility } from './use-visibility'

type Props = {
  visibility: ReturnType<typeof useVisibility>
  canPress: boolean
  /** There is a small bubble. */
  hasBubble: boolean
  /** She has something to tell and waits to be asked. */
  isWaiting: boolean
  onPressCoach?: () => void
  /** The small bubble. */
  children: ReactNode
}

/** The coach's face below the habits, and beside it what she says. */
export function CoachRow({ visibility, canPress, hasBubble, isWaiting, onPressCoach, children }: Props) {
  const { room, row } = visibility
  const upTo = (length: number) => room.interpolate({ inputRange: [0, 1], outputRange: [0, length] })
  return (
    // Phones change opacity by themselves and heights by script, and refuse both on one view.
    <Animated.View style={{ paddingTop: upTo(dw(15)), paddingBottom: upTo(dw(10)) }}>
      <Animated.View style={[styles.row, { opacity: row }, !canPress && styles.untouchable]}>
        <SlidingRoom isOpen={hasBubble} edge="bottom" style={styles.bubble}>
          {children}
        </SlidingRoom>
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
