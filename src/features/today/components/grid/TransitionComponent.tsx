import { memo } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/core/store/hooks'
import { userHabitIsRoutine } from '@/features/habits/state/predicates'
import { isTodayHabit, selectUserHabitsToday, type TodayHabit } from '@/features/habits/state/today-selectors'
import { between } from '@/ui/animations/between'
import { COLORS } from '@/ui/theme/colors'
import { RoutineImageComponent } from '../cards/RoutineImageComponent'
import { HabitImgComponent } from '../HabitImgComponent'
import type { Flight } from './use-transition'

type Props = {
  flights: Flight[]
  /** From 0, the old layout, to 1, the new one. */
  animValuePosition: Animated.Value
  /** The new layout is the grid. */
  isMany: boolean
}

/** Moves the cards from their old to their new position while the layout changes. */
export const TransitionComponent = memo(function TransitionComponent({ flights, animValuePosition, isMany }: Props) {
  const items = useAppSelector(selectUserHabitsToday)
  return (
    <View style={styles.layer}>
      {flights.map(flight => {
        const item = items.find(({ id }) => id === flight.id)
        // The habit is null for the card that adds one, and also if the id is no longer in the
        // list. Such a card flies as a plain disc without a picture.
        const habit = item && isTodayHabit(item) ? item : null
        return <FlyingCard key={flight.id} {...flight} habit={habit} position={animValuePosition} isMany={isMany} />
      })}
    </View>
  )
})

type CardProps = Omit<Flight, 'id'> & { habit: TodayHabit | null; position: Animated.Value; isMany: boolean }

function FlyingCard({ from, to, habit, position, isMany }: CardProps) {
  // The card fades in before it moves and fades out after it has arrived.
  const move = (start: number, end: number) => between(position, 0.1, 0.8, start, end)
  // The offsets join the centres, not the corners, because scaling keeps the centre in place. From
  // x 0 and width 100 to x 200 and width 50, the shift is 200 + 25 - 0 - 50 = 175, and the disc's
  // scale ends at 0.5.
  const transform = [
    { translateX: move(0, to.x + to.width / 2 - from.x - from.width / 2) },
    { translateY: move(0, to.y + to.height / 2 - from.y - from.height / 2) },
  ]
  // The card is fully visible from 0.1 to 0.9, so it is opaque before the movement starts at 0.1
  // and still is when that ends at 0.8.
  const opacity = position.interpolate({ inputRange: [0, 0.1, 0.9, 1], outputRange: [0, 1, 1, 0] })
  const isPlanned = habit?.isActiveDay
  // The frame stays at the old place throughout. Only transform and opacity change, so no frame of
  // the animation needs a new layout.
  const place = { left: from.x, top: from.y, width: from.width, height: from.height }
  // The scale belongs to the disc and not to the whole card, because an ordinary habit's picture
  // must keep its size. A routine's picture lies inside the disc, scales with it and is clipped by
  // it; it fades in on the way to the grid and out on the way back.
  return (
    <Animated.View style={[styles.card, place, { opacity, transform }]}>
      <Animated.View
        style={[styles.disc, isPlanned && styles.planned, { transform: [{ scale: move(1, to.width / from.width) }] }]}
      >
        {habit && userHabitIsRoutine(habit) ? (
          <Animated.View style={[styles.picture, { opacity: isMany ? move(0, 1) : move(1, 0) }]}>
            <RoutineImageComponent
              hideGradient
              iconActive={habit.icon_active}
              iconInactive={habit.icon_inactive}
              isActive={isPlanned}
              style={styles.picture}
            />
          </Animated.View>
        ) : null}
      </Animated.View>
      {habit && !userHabitIsRoutine(habit) ? (
        // Has the same size in both layouts.
        <HabitImgComponent iconActive={habit.icon_active} iconInactive={habit.icon_inactive} isActive={isPlanned} />
      ) : null}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  card: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  disc: {
    position: 'absolute',
    inset: '6%',
    borderRadius: 9999,
    overflow: 'hidden',
    backgroundColor: COLORS.VERY_LIGHT_PINK_FOUR,
  },
  planned: { backgroundColor: COLORS.WHITE },
  picture: { flex: 1 },
})
