/*
 * Renders the day's items as a snapping row of large cards. The current id arrives as a prop and
 * becomes an index, which decides which card is active and which ones take part in the fade-in.
 * One scroll value goes to both the list and the card wrappers, which derive scale and shift from
 * it. The list reports drags and rests to the row hook, and both kinds of card receive the
 * callback that changes the current id.
 */
import { memo, useMemo, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/core/store/hooks'
import { isTodayHabit, selectUserHabitsToday, type TodayItem } from '@/features/habits/state/today-selectors'
import type { AnimatedNodeInput } from '@/ui/animations/animated-node-input'
import { between } from '@/ui/animations/between'
import { SnapList } from '@/ui/lists/SnapList'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { createShadow } from '@/ui/theme/shadow'
import { BIG_HABIT_MARGIN_ITEM, BIG_HABIT_SIZE_ITEM } from '../card-sizes'
import type { RefNode } from '../grid/use-transition'
import { BigHabitComponent } from './BigHabitComponent'
import { BigHabitWrapperComponent } from './BigHabitWrapperComponent'
import { HabitAdd } from './HabitAdd'
import type { HabitsCardProps } from './HabitsCard'
import { useCardRow } from './use-card-row'

export type BigHabitsProps = Omit<HabitsCardProps, 'modeMany' | 'setDisabledChangeMode'> & { refNode: RefNode }

/** A carousel of big cards with the neighbours partly visible. The last card adds a habit. */
export const BigHabitsComponent = memo(function BigHabitsComponent(props: BigHabitsProps) {
  const { currentUserHabitId, isVisibleLargeMessage, scrollEnabled, refNode } = props
  const { animValueFadeInHabit, onChangeCurrentHabit } = props
  const items = useAppSelector(selectUserHabitsToday)
  // Is -1 when the current id is not among the items. Then no card is active, and the uses that
  // need a real index fall back to 0.
  const currentIndex = items.findIndex(({ id }) => id === currentUserHabitId)
  // Kept from the first render on purpose of state without a setter: later changes of the current
  // card leave the list's starting point alone.
  const [startIndex] = useState(Math.max(0, currentIndex))
  // Begins at the offset of the starting card, so that card is drawn at full size before any
  // scrolling. A start index of 2 gives two card widths, where card 2 has scale 1 and no shift.
  const [scrollValue] = useState(() => new Animated.Value(startIndex * BIG_HABIT_SIZE_ITEM))
  const row = useCardRow(items, currentIndex, props)
  const fade = useMemo(() => createFade(animValueFadeInHabit), [animValueFadeInHabit])

  // The fade is looked up by distance from the current card. With index 3 current, cards 2, 3 and
  // 4 get the entries -1, 0 and 1, while card 5 finds none and appears without a fade.
  const renderCard = (item: TodayItem, index: number) => {
    const active = index === currentIndex
    return (
      <BigHabitWrapperComponent
        index={index}
        width={BIG_HABIT_SIZE_ITEM}
        scrollValue={scrollValue}
        isCurrent={active}
        animValueFadeIn={fade.ofCard[index - Math.max(0, currentIndex)]}
        style={styles.slot}
      >
        {({ styleRing }) => (
          <View ref={view => refNode(item.id, view, false)} collapsable={false} style={styles.card}>
            {isTodayHabit(item) ? (
              <BigHabitComponent
                item={item}
                active={active}
                styleRing={styleRing}
                isVisibleLargeMessage={isVisibleLargeMessage}
                animValueFadeIn={fade.ofContent}
                snapToItem={onChangeCurrentHabit}
              />
            ) : (
              <HabitAdd active={active} snapToItem={onChangeCurrentHabit} />
            )}
          </View>
        )}
      </BigHabitWrapperComponent>
    )
  }

  // The placeholder comes before the list so that the cards are painted over it.
  return (
    <>
      {/* A placeholder where the new card will fade in. */}
      {!scrollEnabled && <View style={styles.placeholder} />}
      <SnapList
        ref={row.list}
        items={items}
        keyOf={({ id }) => String(id)}
        renderItem={renderCard}
        size={BIG_HABIT_SIZE_ITEM}
        pad={BIG_HABIT_MARGIN_ITEM}
        oneByOne
        startIndex={startIndex}
        scrollValue={scrollValue}
        scrollEnabled={scrollEnabled}
        // Renders enough cards for five quick swipes each way, one per idle batch.
        initialNumToRender={1}
        maxToRenderPerBatch={1}
        windowSize={11}
        onDragStarted={row.startDrag}
        onRest={row.rest}
        style={styles.list}
      />
    </>
  )
})

/** Opacities while a new card appears: first the card and its neighbours, then its content. */
function createFade(value: Animated.Value) {
  // The sign tells the wrapper which side a neighbour comes from: -1 starts it transparent and
  // shifted left, 1 shifted right, and both reach their place at 0.
  const ofCard: Record<number, AnimatedNodeInput> = {
    [-1]: between(value, 0, 0.55, -1, 0),
    0: between(value, 0, 0.55),
    1: between(value, 0, 0.55, 1, 0),
  }
  // The content starts at 0.45, before the card finishes at 0.55, so the two fades overlap.
  return { ofCard, ofContent: between(value, 0.45, 1) }
}

/** Lists clip their content; this padding leaves room for shadows and the hand of the long-press tip. */
const PADDING = dw(30)
/** Keeps the placeholder smaller than the new card, which covers it from the start. */
const PLACEHOLDER_INSET = BIG_HABIT_SIZE_ITEM * 0.08

/**
 * The list's negative margin cancels the slot's vertical padding in the layout, so both must use
 * the same value.
 */
const styles = StyleSheet.create({
  list: { marginVertical: -PADDING },
  slot: { width: BIG_HABIT_SIZE_ITEM, paddingVertical: PADDING, alignItems: 'center', justifyContent: 'center' },
  card: { width: BIG_HABIT_SIZE_ITEM, height: BIG_HABIT_SIZE_ITEM },
  placeholder: {
    position: 'absolute',
    top: PLACEHOLDER_INSET,
    left: BIG_HABIT_MARGIN_ITEM + PLACEHOLDER_INSET,
    width: BIG_HABIT_SIZE_ITEM - 2 * PLACEHOLDER_INSET,
    aspectRatio: 1,
    borderRadius: 9999,
    backgroundColor: COLORS.VERY_LIGHT_PINK_FOUR,
    ...createShadow({ color: COLORS.GRAY, opacity: 0.25, radius: 3.84, offset: 2 }),
  },
})
