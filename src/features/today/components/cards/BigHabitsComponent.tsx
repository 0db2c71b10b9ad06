import { memo, startTransition, useDeferredValue, useEffect, useMemo, useRef, useState, type ReactNode } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/core/store/hooks'
import { isTodayHabit, selectUserHabitsToday, type TodayItem } from '@/features/habits/state/today-selectors'
import { useIsAfterFirstPicture } from '@/platform/app-life/first-picture'
import { IS_ANDROID } from '@/platform/device/os'
import type { SnapListHandle } from '@/ui/lists/snap-list-types'
import { SnapList } from '@/ui/lists/SnapList'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { createShadow } from '@/ui/theme/shadow'
import { BIG_HABIT_MARGIN_ITEM, BIG_HABIT_SIZE_ITEM } from '../card-sizes'
import type { RefNode } from '../grid/use-transition'
import { BigHabitComponent } from './BigHabitComponent'
import { BigHabitWrapperComponent } from './BigHabitWrapperComponent'
import { HabitAdd } from './HabitAdd'
import type { HabitsCardProps } from './HabitsCard'
import { isScripted } from './slot-motion'
import { useChosenHabit } from './use-chosen-habit'

type Props = Required<Omit<HabitsCardProps, 'modeMany' | 'setDisabledChangeMode'>> & { refNode: RefNode }

/** One big card at a time, its neighbours looking in from both sides, and a last one that adds a habit. */
export const BigHabitsComponent = memo(function BigHabitsComponent(props: Props) {
  const { currentUserHabitId, inCoachTutorial, isVisibleLargeMessage, refNode } = props
  const { onChangeCurrentHabit, onChangeStatusDrag, onStartFadeInHabit, animValueFadeInHabit } = props
  const all = useAppSelector(selectUserHabitsToday)
  const items = useMemo(() => (inCoachTutorial ? all.slice(0, 1) : all), [all, inCoachTutorial])
  const currentIndex = items.findIndex(({ id }) => id === currentUserHabitId)
  const centre = Math.max(0, currentIndex)
  const [startIndex] = useState(centre)

  const list = useRef<SnapListHandle>(null)
  const [scrollValue] = useState(() => new Animated.Value(startIndex * BIG_HABIT_SIZE_ITEM))
  const isDragging = useRef(false)
  const mustJump = useRef(false)

  const lookAgain = useChosenHabit({
    ...{ items, currentId: currentUserHabitId, onFadeIn: onStartFadeInHabit },
    canTakeOver: () => !inCoachTutorial && !isDragging.current,
    onChosen: id => {
      mustJump.current = true
      onChangeCurrentHabit(id)
    },
  })

  useEffect(() => {
    if (currentIndex < 0 || isDragging.current) return
    const go = () => {
      list.current?.scrollTo(currentIndex, !mustJump.current)
      mustJump.current = false
    }
    if (!IS_ANDROID) return go()
    // Android scrolls no further than it has laid out.
    const timer = setTimeout(go)
    return () => clearTimeout(timer)
  }, [currentIndex, items])

  // Much of the screen follows the current habit. It may take its time, so that the next swipe is as smooth.
  const startDrag = useLatestCallback(() => {
    isDragging.current = true
    startTransition(() => onChangeStatusDrag(true))
  })
  const rest = useLatestCallback((index: number, isByHand: boolean) => {
    const wasDragging = isDragging.current
    isDragging.current = false
    startTransition(() => {
      if (isByHand && index in items) onChangeCurrentHabit(items[index].id)
      if (wasDragging) onChangeStatusDrag(false)
    })
    if (wasDragging) lookAgain()
  })

  const fade = useMemo(() => createFade(animValueFadeInHabit), [animValueFadeInHabit])
  const renderSlot = (item: TodayItem, index: number) => (
    <BigHabitWrapperComponent
      index={index}
      width={BIG_HABIT_SIZE_ITEM}
      scrollValue={scrollValue}
      isCurrent={index === currentIndex}
      animValueFadeIn={fade.ofSlot[index - centre]}
      style={styles.slot}
    >
      {({ styleRing }) => (
        <View ref={view => refNode(item.id, view, false)} collapsable={false} style={styles.card}>
          {isTodayHabit(item) ? (
            <InTime distance={Math.abs(index - centre)}>
              <BigHabitComponent
                item={item}
                active={index === currentIndex}
                styleRing={styleRing}
                animValueFadeIn={fade.ofContent}
                isVisibleLargeMessage={isVisibleLargeMessage}
                snapToItem={onChangeCurrentHabit}
              />
            </InTime>
          ) : (
            <HabitAdd active={index === currentIndex} snapToItem={onChangeCurrentHabit} />
          )}
        </View>
      )}
    </BigHabitWrapperComponent>
  )

  return (
    <>
      {/* Nothing scrolls while a new card appears; until it does, this keeps its place from looking forgotten. */}
      {!props.scrollEnabled && <View style={styles.seat} />}
      <SnapList
        ref={list}
        items={items}
        keyOf={keyOf}
        renderItem={renderSlot}
        size={BIG_HABIT_SIZE_ITEM}
        pad={BIG_HABIT_MARGIN_ITEM}
        oneByOne
        startIndex={startIndex}
        scrollValue={isScripted() ? scrollValue : undefined}
        scrollEnabled={props.scrollEnabled}
        {...FEW_AT_ONCE}
        onDragStarted={startDrag}
        onRest={rest}
        style={styles.list}
      />
    </>
  )
})

/** Cards that come into being beside the screen are drawn between the frames of a swipe, not instead of them. */
function InTime({ distance, children }: { distance: number; children: ReactNode }) {
  const isNext = useIsAfterFirstPicture() || distance === 0
  const isDue = useDeferredValue(true, distance <= 1)
  return isNext && isDue ? children : <View style={styles.blank} />
}

/** Cards for five quick swipes each way, drawn one by one while nothing else happens. */
const FEW_AT_ONCE = { initialNumToRender: 2, maxToRenderPerBatch: 1, windowSize: 11 }

const keyOf = ({ id }: TodayItem) => String(id)

/** A new card and its neighbours come first, what stands on the cards follows. */
function createFade(value: Animated.Value) {
  const fade = (inputRange: number[], outputRange: number[]) =>
    value.interpolate({ inputRange, outputRange, extrapolate: 'clamp' })
  const ofSlot: Record<number, Animated.AnimatedInterpolation<number>> = {
    [-1]: fade([0, 0.55], [-1, 0]),
    0: fade([0, 0.55], [0, 1]),
    1: fade([0, 0.55], [1, 0]),
  }
  return { ofSlot, ofContent: fade([0.45, 1], [0, 1]) }
}

/** Shadows and the hand of the tip about long presses reach beyond the cards, and a list cuts off what does. */
const ROOM = dw(30)
/** So that the new card covers it from the beginning. */
const SEAT_INSET = BIG_HABIT_SIZE_ITEM * 0.08

const styles = StyleSheet.create({
  list: { marginVertical: -ROOM },
  slot: { width: BIG_HABIT_SIZE_ITEM, paddingVertical: ROOM, alignItems: 'center', justifyContent: 'center' },
  card: { width: BIG_HABIT_SIZE_ITEM, height: BIG_HABIT_SIZE_ITEM },
  seat: {
    position: 'absolute',
    top: SEAT_INSET,
    left: BIG_HABIT_MARGIN_ITEM + SEAT_INSET,
    width: BIG_HABIT_SIZE_ITEM - 2 * SEAT_INSET,
    aspectRatio: 1,
    borderRadius: 9999,
    backgroundColor: COLORS.VERY_LIGHT_PINK_FOUR,
    ...createShadow({ color: COLORS.GRAY, opacity: 0.25, radius: 3.84, offset: 2 }),
  },
  blank: { position: 'absolute', inset: '6%', borderRadius: 9999, backgroundColor: COLORS.WHITE },
})
