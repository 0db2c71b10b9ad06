/*
 * Maps the milestone days from the store to a row of stars and lights those up to `current`,
 * inside a tutorial wrapper that learns through `hasStar` whether there is a reached one.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/core/store/hooks'
import { getMilestonesDays } from '@/features/statistics/state/selectors'
import { dw } from '@/ui/theme/dimensions'
import { MilestoneComponent, type MilestoneSize } from '../MilestoneComponent'
import { StarsTutorialComponent } from './milestones-tutorial/StarsTutorialComponent'

type Props = {
  /** Days of the last milestone reached. */
  current?: number | null
  /** The coach may explain the stars on this card. */
  canExplain?: boolean
  milestoneSize?: MilestoneSize
  /**
   * Called with null too: the ref callback in the list is new on every render, so React detaches
   * and attaches it again each time.
   */
  onNodeMilestone?: (star: View | null, index: number) => void
}

/** One star per milestone, active if the habit has reached it. */
export const StarsComponent = memo(function StarsComponent({
  current = null,
  canExplain = true,
  milestoneSize,
  onNodeMilestone,
}: Props) {
  // With days [1, 3, 7] and `current` 3, the first two stars are active. The days also serve as
  // keys, so they must be unique.
  const milestonesDays = useAppSelector(getMilestonesDays)
  return (
    <StarsTutorialComponent canExplain={canExplain} hasStar={current !== null}>
      <View style={styles.row}>
        {milestonesDays.map((days, index) => (
          <MilestoneComponent
            key={days}
            ref={star => onNodeMilestone?.(star, index)}
            count={days}
            isActive={current !== null && days <= current}
            size={milestoneSize}
            style={styles.star}
          />
        ))}
      </View>
    </StarsTutorialComponent>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', top: dw(-1) },
  star: { marginHorizontal: dw(2) },
})
