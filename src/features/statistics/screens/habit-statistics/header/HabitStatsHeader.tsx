/*
 * Stacks the habit's progress row on the button to its course map and passes the handlers on to
 * them. It keeps no state: what is shown follows from the props alone.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { createShadow } from '@/ui/theme/shadow'
import { HabitBlock } from './HabitBlock'
import { JourneyButtonComponent } from './JourneyButtonComponent'

type Props = {
  /**
   * Null leaves the row without a name, and the map button then gets -1 as the id.
   */
  userHabit: UserHabitMerged | null
  progress?: number
  /** The transition has ended, so the coach's tip may be shown. */
  isReady?: boolean
  /**
   * The tip needs this and `isReady` together.
   */
  showVoyageCoach?: boolean
  onCloseCoach: () => void
  onOpenJourney: () => void
  onEditPress?: () => void
  onSharePress?: () => unknown
}

/** The habit's progress and a button to its course. */
export const HabitStatsHeader = memo(function HabitStatsHeader(props: Props) {
  // `isReady` defaults to true, so a parent that doesn't track the transition needn't pass it; the
  // tip stays hidden unless it is asked for.
  const { userHabit, progress, isReady = true, showVoyageCoach = false } = props
  return (
    <View style={styles.strip}>
      <HabitBlock
        userHabit={userHabit}
        progress={progress}
        onEditPress={props.onEditPress}
        onSharePress={props.onSharePress}
      />
      <JourneyButtonComponent
        userHabitId={userHabit?.id ?? -1}
        isReady={isReady}
        showCoach={showVoyageCoach}
        onCloseCoach={props.onCloseCoach}
        onPress={props.onOpenJourney}
      />
    </View>
  )
})

/**
 * The `zIndex` keeps the strip's shadow above siblings that are drawn later.
 */
const styles = StyleSheet.create({
  strip: {
    zIndex: 1,
    paddingBottom: dw(10),
    backgroundColor: COLORS.VERY_LIGHT_PINK_FOUR,
    ...createShadow({ color: COLORS.COCOA, opacity: 0.12, radius: 5, offset: 2 }),
  },
})
