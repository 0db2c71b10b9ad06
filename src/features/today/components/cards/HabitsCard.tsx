import { memo } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import type { TodayItem } from '@/features/habits/state/today-selectors'
import { between } from '@/ui/animations/between'
import { ManyHabitsComponent } from '../grid/ManyHabitsComponent'
import { TransitionComponent } from '../grid/TransitionComponent'
import { useHeight } from '../grid/use-height'
import { useTransition } from '../grid/use-transition'
import { BigHabitsComponent } from './BigHabitsComponent'

export type HabitsCardProps = {
  currentUserHabitId: TodayItem['id']
  /** Shows all habits at once. */
  modeMany: boolean
  /** The coach's large message covers the current card. */
  isVisibleLargeMessage: boolean
  scrollEnabled: boolean
  /** Runs from 0 to 1 while a new habit's card appears. */
  animValueFadeInHabit: Animated.Value
  onChangeCurrentHabit: (id: TodayItem['id']) => void
  onChangeStatusDrag: (isDragging: boolean) => void
  /** Starts `animValueFadeInHabit`. */
  onStartFadeInHabit: () => void
  /** Disables the layout switch while a transition runs. */
  setDisabledChangeMode: (isDisabled: boolean) => void
}

/** The habits of the day: one big card at a time, or all of them in a grid. */
export const HabitsCard = memo(function HabitsCard({ modeMany, setDisabledChangeMode, ...props }: HabitsCardProps) {
  const { currentUserHabitId, scrollEnabled, onChangeCurrentHabit } = props
  const transition = useTransition(modeMany, setDisabledChangeMode)
  const { isMany, isTransition, animValuePosition, handleRefNode } = transition
  const { animValueHeight, heightIsReady, handleLayout } = useHeight()

  // The layouts never overlap: between fading out and in, only the moving cards are visible.
  const fade = (isWanted: boolean) =>
    isWanted ? between(animValuePosition, 0.75, 0.95) : between(animValuePosition, 0.1, 0.35, 1, 0)
  const styleOf = (isWanted: boolean) => [
    heightIsReady ? styles.layer : styles.first,
    isTransition && { opacity: fade(isWanted) },
  ]
  return (
    <Animated.View style={[styles.card, heightIsReady && { height: animValueHeight }]}>
      <View ref={transition.layer} collapsable={false} style={styles.frame} />
      {!isMany || isTransition ? (
        <Animated.View style={styleOf(!isMany)} onLayout={isMany ? undefined : handleLayout}>
          <BigHabitsComponent {...props} refNode={handleRefNode} />
        </Animated.View>
      ) : null}
      {isMany || isTransition ? (
        <Animated.View style={styleOf(isMany)} onLayout={isMany ? handleLayout : undefined}>
          <ManyHabitsComponent
            currentUserHabitId={currentUserHabitId}
            scrollEnabled={scrollEnabled}
            onChangeCurrentHabit={onChangeCurrentHabit}
            refNode={handleRefNode}
          />
        </Animated.View>
      ) : null}
      {transition.flights.length ? (
        <TransitionComponent flights={transition.flights} animValuePosition={animValuePosition} isMany={isMany} />
      ) : null}
    </Animated.View>
  )
})

const styles = StyleSheet.create({
  card: { width: '100%' },
  frame: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  first: { width: '100%' },
  layer: { position: 'absolute', top: 0, left: 0, right: 0 },
})
