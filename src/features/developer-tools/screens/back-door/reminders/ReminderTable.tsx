/*
 * Lays out reminders as nested lines: a type holds dates, a date holds parameters, a parameter
 * holds its value. Each line puts a label beside its children, so the label cell stretches over
 * everything it covers. The heading uses the same nesting and shares as the rows, which keeps the
 * columns aligned.
 */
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
  /**
   * Shown as the row's label but not used for sorting, so it may differ from the time or be empty.
   */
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
    <Line label="Type" share={4} isHead>
      <Line label="Date" share={5} isHead>
        <Line label="Param" share={3} isHead>
          <Cell isHead>Value</Cell>
        </Line>
      </Line>
    </Line>
    {kinds.map(([kind, reminders]) => (
      <Line key={kind} label={kind.replace('_', ' ')} share={4}>
        {reminders.length ? byTime(reminders).map(row => <Reminder key={row.id} {...row} />) : <Cell>Empty</Cell>}
      </Line>
    ))}
  </View>
)

/**
 * Sorts a copy, because sort works in place and the list may belong to the store. An empty time
 * against a filled one gives 1 - 0 = 1 and goes last. Other times are compared as text, which is
 * right only for formats with the largest unit first, such as '2024-03-05 10:00'.
 */
const byTime = (reminders: ReminderRow[]) =>
  [...reminders].sort((a, b) => Number(!a.time) - Number(!b.time) || (a.time < b.time ? -1 : Number(a.time > b.time)))

function Reminder({ id, date, title, message, habits = [] }: ReminderRow) {
  const known = useAppSelector(selectAllUserHabitsWithDataHabitsById)
  // A habit missing from the store is still listed by its id: '• Walk (9)' shrinks to '• (9)', as
  // filter drops the absent name.
  const nameHabit = (habitId: number) => ['•', known[habitId]?.name, `(${habitId})`].filter(Boolean).join(' ')
  // The keys become the labels, in this order. Without habits, false is spread, which adds no
  // line.
  const parameters = {
    ID: id,
    title,
    msg: message,
    ...(habits.length > 0 && { habits: habits.map(nameHabit).join('\n') }),
  }
  // Breaks the date at dashes and spaces to fit its narrow column, so '2024-03-05 10:00' takes
  // four lines.
  return (
    <Line label={date.replace(/[- ]/g, '\n')} share={5}>
      {Object.entries(parameters).map(([name, value]) => (
        <Line key={name} label={name} share={3}>
          <Cell>{value}</Cell>
        </Line>
      ))}
    </Line>
  )
}

type LineProps = {
  label: string
  /** The width of the content, as a multiple of the label's. */
  share: number
  isHead?: boolean
  children: ReactNode
}

/**
 * The later flex wins over the label's 1, so a share of 4 leaves the label one fifth of the width
 * and the content four fifths.
 */
const Line = ({ label, share, isHead, children }: LineProps) => (
  <View style={styles.line}>
    <View style={styles.label}>
      <Cell isHead={isHead}>{label}</Cell>
    </View>
    <View style={[styles.label, { flex: share }]}>{children}</View>
  </View>
)

const Cell = ({ isHead = false, children }: { isHead?: boolean; children: string }) => (
  <TextComponent selectable={!isHead} style={[styles.cell, isHead && styles.head]}>
    {children}
  </TextComponent>
)

/**
 * The table draws the top and left edges and each cell its right and bottom ones, so that
 * neighbours don't double a border.
 */
const styles = StyleSheet.create({
  table: { borderTopWidth: 1, borderLeftWidth: 1, borderColor: COLORS.PALE_SALMON, backgroundColor: COLORS.WHITE },
  line: { flexDirection: 'row' },
  label: { flex: 1, minWidth: 0 },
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
