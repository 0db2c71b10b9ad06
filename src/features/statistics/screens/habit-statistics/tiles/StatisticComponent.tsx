/*
 * Reads a habit's statistics from the store and spreads them over one large and four small tiles.
 * The large tile is rendered at once and the small ones a moment later, except in the shared
 * picture, which needs them all in its first render. Each tile counts up by itself, so numbers
 * that arrive late start counting when they arrive. The wording of two titles depends on whether
 * the habit is a routine.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { userHabitIsHabit } from '@/features/habits/state/predicates'
import { selectUserHabitEvenDeleted } from '@/features/habits/state/selectors'
import { dw } from '@/ui/theme/dimensions'
import { getStatsForHabit } from '../../../state/selectors'
import { useGradualRendering } from '../use-gradual-rendering'
import { BigBtnComponent } from './BigBtnComponent'
import { SmallBtnComponent } from './SmallBtnComponent'

type Props = {
  userHabitId: number | null
  /** For the shared picture: the numbers aren't animated. */
  isDummy?: boolean
  /** Tiles without a handler can't be pressed. */
  onPressBestStreak?: () => void
  /**
   * The handlers are passed straight to the tiles, which are disabled without one.
   */
  onPressStreak?: () => void
  onPressChecks?: () => void
  onPressJournals?: () => void
  onPressChapters?: () => void
}

/** Five tiles with the habit's numbers. */
export const StatisticComponent = memo(function StatisticComponent(props: Props) {
  const { isDummy = false } = props
  // Stands for no habit, since the selectors below need a number.
  const userHabitId = props.userHabitId ?? -1
  // While there are no statistics, the values below are undefined: the tiles show dashes, and the
  // chapters tile leaves out its total.
  const stats = useAppSelector(state => getStatsForHabit(state, { userHabitId }))
  // Reduced to a boolean, so other changes to the habit don't cause a render. A habit that isn't
  // found gives false and gets the routine's titles.
  const isHabit = useAppSelector(state => {
    const habit = selectUserHabitEvenDeleted(state, { userHabitId })
    return habit !== null && userHabitIsHabit(habit)
  })
  // Prefix of the text keys that differ by kind, for example
  // "HABIT_STATS.STATISTIC.HABIT.JOURNALS".
  const ofKind = `HABIT_STATS.STATISTIC.${isHabit ? 'HABIT' : 'ROUTINE'}`
  // A shared picture could otherwise be taken in the middle of the count.
  const isCounting = !isDummy
  // The transition begins sooner if its first frame has no small tiles.
  const hasSmallTiles = useGradualRendering(1) > 0 || isDummy
  return (
    <View style={styles.column}>
      <BigBtnComponent value={stats?.max_days_streak} isCounting={isCounting} onPress={props.onPressBestStreak} />
      {hasSmallTiles ? (
        <View style={styles.tiles}>
          <SmallBtnComponent
            icon={require('../streak.webp')}
            title={t('HABIT_STATS.STATISTIC.CURR_STREAK')}
            value={stats?.days_streak}
            isCounting={isCounting}
            onPress={props.onPressStreak}
          />
          <SmallBtnComponent
            icon={require('../habit.webp')}
            title={t(`${ofKind}.TOTAL_CHECK`)}
            value={stats?.completions}
            isCounting={isCounting}
            onPress={props.onPressChecks}
          />
          <SmallBtnComponent
            icon={require('../journal.webp')}
            title={t(`${ofKind}.JOURNALS`)}
            value={stats?.journals}
            isCounting={isCounting}
            onPress={props.onPressJournals}
          />
          <SmallBtnComponent
            icon={require('../chapters.webp')}
            title={t('HABIT_STATS.STATISTIC.CHAPTERS')}
            value={stats?.chapters_completions}
            subValue={stats?.chapters_count}
            isCounting={isCounting}
            onPress={props.onPressChapters}
          />
        </View>
      ) : null}
    </View>
  )
})

/**
 * Two tiles of 165 fit in a row, and `space-between` puts the remaining width between them.
 */
const styles = StyleSheet.create({
  column: { paddingHorizontal: dw(15), paddingBottom: dw(20) },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
})
