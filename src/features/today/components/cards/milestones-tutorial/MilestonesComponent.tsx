import { memo } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/core/store/hooks'
import { MilestoneCardComponent } from '@/features/statistics/components/milestones/MilestoneCardComponent'
import { getMilestonesDays } from '@/features/statistics/state/selectors'
import { dw } from '@/ui/theme/dimensions'
import { BigRopeComponent, SmallRopeComponent } from './Ropes'

type Props = {
  /** The rows of cards: 0 above the screen, 1 in place, 2 gone again. */
  animValue?: Animated.Value
  /** The lighting up of the first card. */
  animValueMilestone: Animated.Value
  /** The last card that is reached, or -1. */
  currMilestoneIndex: number
}

const IN_PLACE = new Animated.Value(1)
const TOP = dw(70)
/** From here on down the screen is free. */
export const CARDS_END = TOP + dw(125 + 15 + 125 + 10)

const FIRST_ROW = 3
const CARDS = 5

/** The first five milestones as cards that hang from the upper edge, three above two. */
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
  const along = (inputRange: number[], outputRange: number[]) =>
    animValue.interpolate({ inputRange, outputRange, extrapolate: 'clamp' })
  const firstRow = { transform: [{ translateY: along([0, 0.6, 1, 2], [dw(-200), 0, 0, dw(-200)]) }] }
  const secondRow = {
    opacity: along([0.4, 1, 2], [0, 1, 0]),
    transform: [{ translateY: along([0.4, 1, 2], [dw(-100), 0, dw(-200)]) }],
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
