/*
 * Lays out the milestones of one habit as a grid of cards. The list of days and the index of the
 * last reached milestone come from the store; the list is cut into rows, and each card gets its
 * position in the whole list, which decides both its look and whether it is reached.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { TextComponent } from '@/ui/text/TextComponent'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { selectUserHabitMilestonesData } from '../../state/milestones-data'
import { MilestoneCardComponent } from './MilestoneCardComponent'

const IN_A_ROW = 3

/** All milestones of a habit, reached or not. */
export const MilestonesComponent = memo(function MilestonesComponent({ userHabitId }: { userHabitId: number }) {
  const { milestonesDays, indexMilestone } = useAppSelector(state =>
    selectUserHabitMilestonesData(state, { userHabitId }),
  )
  // Seven milestones give ceil(7 / 3) = 3 rows. The last slice asks for items 6 to 9 and simply
  // gets the one that exists; an empty list gives no rows.
  const rows = Array.from({ length: Math.ceil(milestonesDays.length / IN_A_ROW) }, (_, row) =>
    milestonesDays.slice(row * IN_A_ROW, (row + 1) * IN_A_ROW),
  )
  return (
    <View style={styles.block}>
      <TextComponent role="heading" aria-level={2} style={styles.title}>
        {t('STATISTICS.MILESTONES_TITLE')}
      </TextComponent>
      {rows.map((days, row) => (
        <View key={row} style={[styles.row, days.length < IN_A_ROW && styles.shortRow]}>
          {days.map((value, column) => {
            // Counts across rows: row 1, column 2 is index 5. With indexMilestone 5 that card is
            // still active and index 6 is not.
            const index = row * IN_A_ROW + column
            return <MilestoneCardComponent key={index} index={index} value={value} isActive={index <= indexMilestone} />
          })}
        </View>
      ))}
    </View>
  )
})

/**
 * Only the last row can be short, hence no margin below it. Its wider padding draws two cards
 * together, which space-between would otherwise push to the edges.
 */
const styles = StyleSheet.create({
  block: { marginTop: dw(20) },
  title: {
    ...FONT_STYLE.SEMI_BOLD,
    marginBottom: dw(20),
    paddingHorizontal: dw(15),
    fontSize: dw(18),
    lineHeight: dw(25),
    textAlign: 'center',
  },
  row: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: dw(10), paddingHorizontal: dw(15) },
  shortRow: { marginBottom: 0, paddingHorizontal: dw(71) },
})
