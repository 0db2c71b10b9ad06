import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/core/store/hooks'
import { selectAllUserHabitsWithDataHabitsById } from '@/features/habits/state/selectors'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

export type ReminderRow = {
  id: string
  /** Rows are sorted by time; those without one come last. */
  time: string
  date: string
  title: string
  message: string
  /** Ids of user habits. */
  habits?: number[]
}

type Props = { kinds: [kind: string, reminders: ReminderRow[]][] }

/** Reminders by type, the next one first. */
export const ReminderTable = ({ kinds }: Props) => (
  <View style={styles.table}>
    <Line first={<Cell isHead>Type</Cell>}>
      <Entry date={<Cell isHead>Date</Cell>}>
        <Parameter name={<Cell isHead>Param</Cell>} value={<Cell isHead>Value</Cell>} />
      </Entry>
    </Line>
    {kinds.map(([kind, reminders]) => (
      <Line key={kind} first={<Cell>{kind.replace('_', ' ')}</Cell>}>
        {reminders.length ? byTime(reminders).map(row => <Reminder key={row.id} {...row} />) : <Cell>Empty</Cell>}
      </Line>
    ))}
  </View>
)

const byTime = (reminders: ReminderRow[]) =>
  [...reminders].sort((a, b) => Number(!a.time) - Number(!b.time) || (a.time < b.time ? -1 : Number(a.time > b.time)))

function Reminder({ id, date, title, message, habits }: ReminderRow) {
  const known = useAppSelector(selectAllUserHabitsWithDataHabitsById)
  const nameHabit = (habitId: number) => ['•', known[habitId]?.name, `(${habitId})`].filter(Boolean).join(' ')
  return (
    <Entry date={<Cell>{date.replace(/[- ]/g, '\n')}</Cell>}>
      <Parameter name={<Cell>ID</Cell>} value={<Cell>{id}</Cell>} />
      <Parameter name={<Cell>title</Cell>} value={<Cell>{title}</Cell>} />
      <Parameter name={<Cell>msg</Cell>} value={<Cell>{message}</Cell>} />
      {habits?.length ? (
        <Parameter name={<Cell>habits</Cell>} value={<Cell>{habits.map(nameHabit).join('\n')}</Cell>} />
      ) : null}
    </Entry>
  )
}

const Line = ({ first, children }: { first: ReactNode; children: ReactNode }) => (
  <View style={styles.row}>
    <View style={styles.share1}>{first}</View>
    <View style={styles.share4}>{children}</View>
  </View>
)

const Entry = ({ date, children }: { date: ReactNode; children: ReactNode }) => (
  <View style={styles.row}>
    <View style={styles.share1}>{date}</View>
    <View style={styles.share5}>{children}</View>
  </View>
)

const Parameter = ({ name, value }: { name: ReactNode; value: ReactNode }) => (
  <View style={styles.row}>
    <View style={styles.share1}>{name}</View>
    <View style={styles.share3}>{value}</View>
  </View>
)

const Cell = ({ isHead = false, children }: { isHead?: boolean; children: string }) => (
  <TextComponent selectable={!isHead} style={[styles.cell, isHead && styles.head]}>
    {children}
  </TextComponent>
)

const styles = StyleSheet.create({
  table: { borderTopWidth: 1, borderLeftWidth: 1, borderColor: COLORS.PALE_SALMON, backgroundColor: COLORS.WHITE },
  row: { flexDirection: 'row' },
  share1: { flex: 1, minWidth: 0 },
  share3: { flex: 3, minWidth: 0 },
  share4: { flex: 4, minWidth: 0 },
  share5: { flex: 5, minWidth: 0 },
  cell: {
    flexGrow: 1,
    padding: dw(3),
    borderRightWidth: 1,
    borderBottomWidth: 1,
    borderColor: COLORS.PALE_SALMON,
    fontSize: dw(10),
    lineHeight: dw(14),
  },
  head: FONT_STYLE.BOLD,
})
