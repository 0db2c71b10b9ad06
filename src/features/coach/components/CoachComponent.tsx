import { memo, type ReactNode } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import type { SuperStoryItem } from '@/features/discover/state/records'
import { ADD_HABIT_ID } from '@/features/habits/state/habit-constants'
import { dw } from '@/ui/theme/dimensions'
import { IconCoach } from './IconCoach'
import { useRunTiming } from './use-run-timing'

type Covered = { visibleLargeMessage: boolean; inTutorial: boolean }

type Props = {
  userHabitId: number | string
  /** The habits card, over which the coach's large bubble lies. */
  children: (covered: Covered) => ReactNode
  show: boolean
  showLargeMessage?: boolean
  showSmallMessage?: boolean
  scrollTo: (place: { x?: number; y?: number; animated?: boolean }) => void
  toSuperstory: (story: SuperStoryItem, disableShared?: boolean) => void
}

// PROVISIONAL: the coach has its place on Today, but says nothing yet.
export const CoachComponent = memo(function CoachComponent({ children, show, userHabitId }: Props) {
  const shown = useRunTiming(show ? 1 : 0, FADE)
  // All habits side by side need its room; beside the card that adds one it stays, or the cards would jump.
  const isAway = !show && userHabitId !== ADD_HABIT_ID
  const room = useRunTiming(isAway ? 0 : 1, ROOM)
  const height = room.interpolate({ inputRange: [0, 1], outputRange: [0, ROW_HEIGHT] })
  return (
    <>
      <View style={styles.place}>{children(SILENT)}</View>
      {/* Phones change opacity by themselves and heights by script, and refuse both on one view. */}
      <Animated.View style={{ height }}>
        <Animated.View style={[styles.row, { opacity: shown }]}>
          <IconCoach style={styles.icon} />
        </Animated.View>
      </Animated.View>
    </>
  )
})

const SILENT: Covered = { visibleLargeMessage: false, inTutorial: false }
const FADE = { duration: 250, easing: Easing.ease }
/** As the habits change their height, so that one makes up for the other. */
const ROOM = { duration: 150, easing: Easing.ease, useNativeDriver: false }
const ROW_HEIGHT = dw(70)

const styles = StyleSheet.create({
  place: { flexGrow: 1, width: '100%', justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'flex-start', paddingRight: dw(10) },
  icon: { marginTop: dw(15) },
})
