import { memo, useEffect, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { useTodayIsOpen } from '@/features/coach/state/today-phase'
import { getIdHabitForChoice } from '@/features/habits/state/getters'
import { setIdHabitForChoice } from '@/features/habits/state/slice'
import { selectUserHabitsToday, type TodayItem } from '@/features/habits/state/today-selectors'
import { SnapList } from '@/ui/lists/SnapList'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { dw, WINDOW } from '@/ui/theme/dimensions'
import { SMALL_HABIT_MARGIN_ITEM, SMALL_HABIT_SIZE_ITEM } from '../card-sizes'
import { MultilineHabitComponent } from './MultilineHabitComponent'
import type { RefNode } from './use-transition'

type Props = {
  currentUserHabitId: TodayItem['id']
  onChangeCurrentHabit: (id: TodayItem['id']) => void
  refNode: RefNode
  scrollEnabled?: boolean
}

type Pair = [TodayItem, TodayItem?]

const COLUMN = SMALL_HABIT_SIZE_ITEM + 2 * SMALL_HABIT_MARGIN_ITEM
/** This many columns fit on the screen. */
const VISIBLE_COLUMNS = 2

/** All habits of the day in a horizontally scrolling grid of two rows. */
export const ManyHabitsComponent = memo(function ManyHabitsComponent({
  currentUserHabitId,
  onChangeCurrentHabit,
  refNode,
  scrollEnabled = true,
}: Props) {
  const items = useAppSelector(selectUserHabitsToday)
  const pairs = useMemo(() => toPairs(items), [items])
  const last = Math.max(0, pairs.length - VISIBLE_COLUMNS)
  const [startIndex] = useState(() => {
    const current = pairs.findIndex(pair => pair.some(item => item?.id === currentUserHabitId))
    return Math.min(last, Math.max(0, current))
  })
  useClearedChoice()

  /** The first visible card becomes the current one when the layout changes. */
  const rest = useLatestCallback((index: number, isByHand: boolean) => {
    const first = pairs[Math.min(index, last)]?.[0]
    if (isByHand && first && first.id !== currentUserHabitId) onChangeCurrentHabit(first.id)
  })

  const renderPair = ([upper, lower]: Pair) => (
    <>
      <MultilineHabitComponent item={upper} refNode={refNode} />
      {lower ? <MultilineHabitComponent item={lower} refNode={refNode} isSecondRow /> : null}
    </>
  )

  // Two habits side by side and the card that adds one below.
  if (items.length === 3)
    return (
      <View style={styles.block}>
        {pairs.map(pair => (
          <View key={pair[0].id} style={styles.row}>
            {renderPair(pair)}
          </View>
        ))}
      </View>
    )
  if (pairs.length < VISIBLE_COLUMNS) return <View style={[styles.block, styles.column]}>{renderPair(pairs[0])}</View>
  return (
    <SnapList
      items={pairs}
      keyOf={keyOf}
      renderItem={renderPair}
      size={COLUMN}
      pad={WINDOW.width / 2 - COLUMN}
      startIndex={startIndex}
      scrollEnabled={scrollEnabled}
      initialNumToRender={3}
      windowSize={11}
      maxToRenderPerBatch={1}
      onRest={rest}
      style={styles.list}
    />
  )
})

const toPairs = (items: TodayItem[]) =>
  Array.from({ length: Math.ceil(items.length / 2) }, (_, i) => items.slice(2 * i, 2 * i + 2) as Pair)

const keyOf = ([first]: Pair) => String(first.id)

/** The grid shows all habits, so a habit that another screen has chosen needs no scrolling. */
function useClearedChoice() {
  const dispatch = useAppDispatch()
  const isChosen = useAppSelector(getIdHabitForChoice) !== null
  const isOpen = useTodayIsOpen(isChosen)
  useEffect(() => {
    if (isOpen) dispatch(setIdHabitForChoice(null))
  }, [dispatch, isOpen])
}

/** Begins a little higher than a big card, so that a screen of the smallest size needs no scrolling. */
const RISE = dw(4)
/** Lists clip their content; this padding leaves room for shadows. */
const PADDING = dw(10)

const styles = StyleSheet.create({
  block: { marginTop: -RISE },
  row: { flexDirection: 'row', justifyContent: 'center' },
  column: { alignSelf: 'center' },
  list: { marginTop: -RISE - PADDING, paddingTop: PADDING },
})
