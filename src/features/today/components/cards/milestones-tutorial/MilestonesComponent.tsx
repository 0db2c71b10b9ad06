import { memo } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/core/store/hooks'
import { MilestoneCardComponent } from '@/features/statistics/components/milestones/MilestoneCardComponent'
import { getMilestonesDays } from '@/features/statistics/state/selectors'
import { dw } from '@/ui/theme/dimensions'
import { BigRopeComponent, SmallRopeComponent } from './Ropes'

type Props = {
  /** Position of the cards: 0 above the screen, 1 in place, 2 above the screen again. */
  animValue?: Animated.Value
  /** Animates the first card from inactive to active. */
  animValueMilestone?: Animated.Value
  /** The last card that is shown as reached, or -1. */
  currMilestoneIndex: number
}

const IN_PLACE = new Animated.Value(1)
const TOP = dw(70)
/** The y offset at which the cards end. */
export const CARDS_END = TOP + dw(125 + 15 + 125 + 10)

const FIRST_ROW = 3
const CARDS = 5

/** The first five milestones as cards that hang on ropes from the top of the screen, in rows of three and two. */
export const MilestonesComponent = memo(function MilestonesComponent(props: Props) {
  const { animValue = IN_PLACE, animValueMilestone, currMilestoneIndex } = props
  const cards = useAppSelector(getMilestonesDays)
    .slice(0, CARDS)
    .map((value, index) => (
      <View key={value}>
        {index < FIRST_ROW ? (
          <BigRopeComponent style={styles.bigRope} />
        ) : (
          <SmallRopeComponent style={styles.smallRope} />
        )}
        <MilestoneCardComponent
          value={value}
          index={index}
          isActive={index <= currMilestoneIndex}
          animValue={index === 0 ? animValueMilestone : undefined}
        />
      </View>
    ))
  const interpolate = (inputRange: number[], outputRange: number[]) =>
    animValue.interpolate({ inputRange, outputRange, extrapolate: 'clamp' })
  const firstRow = { transform: [{ translateY: interpolate([0, 0.6, 1, 2], [dw(-200), 0, 0, dw(-200)]) }] }
  const secondRow = {
    opacity: interpolate([0.4, 1, 2], [0, 1, 0]),
    transform: [{ translateY: interpolate([0.4, 1, 2], [dw(-100), 0, dw(-200)]) }],
  }
  return (
    <View style={styles.cards}>
      <Animated.View style={[styles.firstRow, firstRow]}>{cards.slice(0, FIRST_ROW)}</Animated.View>
      <Animated.View style={[styles.secondRow, secondRow]}>{cards.slice(FIRST_ROW)}</Animated.View>
    </View>
  )
})

const styles = StyleSheet.create({
  cards: { position: 'absolute', top: TOP, left: 0, right: 0, pointerEvents: 'none' },
  firstRow: {
    zIndex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: dw(15),
    marginBottom: dw(15),
  },
  secondRow: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: dw(73) },
  bigRope: { position: 'absolute', top: dw(-70), alignSelf: 'center' },
  smallRope: { position: 'absolute', top: dw(-35), alignSelf: 'center', height: dw(35) },
})
