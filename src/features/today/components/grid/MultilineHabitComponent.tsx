/*
 * Draws one cell of the grid: a round card and a label of up to two lines. The cell hands the view
 * of its round part to refNode, so that the change of layout can measure where the card is. Inside
 * the circle is either the card that adds a habit or the habit itself, whose face a large coach
 * message can take over.
 */
import { memo } from 'react'
import { PixelRatio, StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { useGetCoachMessage } from '@/features/coach/components/use-get-coach-message'
import { isTodayHabit, type TodayHabit, type TodayItem } from '@/features/habits/state/today-selectors'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE, LARGEST_ZOOM } from '@/ui/theme/fonts'
import { SMALL_HABIT_MARGIN_ITEM, SMALL_HABIT_SIZE_ITEM } from '../card-sizes'
import { HabitAdd } from '../cards/HabitAdd'
import { WrapperHabitComponent } from '../cards/WrapperHabitComponent'
import { MainHabitComponent } from './MainHabitComponent'
import { MsgHabitComponent } from './MsgHabitComponent'
import type { RefNode } from './use-transition'

type Props = {
  item: TodayItem
  refNode: RefNode
  /** The card is in the second row, which needs no space below. */
  isSecondRow?: boolean
}

/** A small round card with its name below. */
export const MultilineHabitComponent = memo(function MultilineHabitComponent(props: Props) {
  const { item, refNode, isSecondRow = false } = props
  // The list mixes habits with the card that adds one. This check also narrows the type, so name
  // and isActiveDay are read only from a habit.
  const isHabit = isTodayHabit(item)
  // The ref function is new on each render, so React calls the old one with null and then the new
  // one with the view. refNode must therefore cope with repeated removal and registration. Without
  // collapsable={false}, Android could drop the native view, and there would be nothing to
  // measure.
  return (
    <View>
      <View ref={view => refNode(item.id, view, true)} collapsable={false} style={styles.round}>
        {isHabit ? <SmallHabit userHabit={item} /> : <HabitAdd isMultiline />}
      </View>
      <TextComponent
        numberOfLines={2}
        style={[styles.label, !isSecondRow && styles.upperLabel, isHabit && !item.isActiveDay && styles.resting]}
      >
        {isHabit ? item.name : t('TODAY.ADD')}
      </TextComponent>
    </View>
  )
})

function SmallHabit({ userHabit }: { userHabit: TodayHabit }) {
  const message = useGetCoachMessage(userHabit.id)
  // A message that is large but on request leaves the habit's normal face in place, as does a
  // small one. Only a large message that comes unasked replaces it, and it also switches off the
  // long tap below.
  const largeMessage = message?.isLarge && !message.isOnRequest ? message : null
  return (
    <WrapperHabitComponent
      isModeMany
      userHabit={userHabit}
      isCovered={Boolean(largeMessage?.canSkip)}
      isActiveLongTap={!largeMessage}
    >
      {largeMessage ? <MsgHabitComponent messageData={largeMessage} /> : <MainHabitComponent userHabit={userHabit} />}
    </WrapperHabitComponent>
  )
}

/**
 * The label is as wide as the card with both margins, which is the column width the grid scrolls
 * by, so the two must change together. Its minimum height is two lines of 18.9, and it grows with
 * the system's font scale up to LARGEST_ZOOM.
 */
const styles = StyleSheet.create({
  round: {
    width: SMALL_HABIT_SIZE_ITEM,
    height: SMALL_HABIT_SIZE_ITEM,
    marginHorizontal: SMALL_HABIT_MARGIN_ITEM,
  },
  label: {
    ...FONT_STYLE.SEMI_BOLD,
    width: SMALL_HABIT_SIZE_ITEM + 2 * SMALL_HABIT_MARGIN_ITEM,
    // Two lines, so that the second row is straight.
    minHeight: dw(37.8) * Math.min(PixelRatio.getFontScale(), LARGEST_ZOOM),
    marginTop: dw(8),
    lineHeight: dw(18.9),
    letterSpacing: dw(-0.36),
    textAlign: 'center',
  },
  upperLabel: { marginBottom: dw(20) },
  resting: { color: COLORS.COCOA },
})
