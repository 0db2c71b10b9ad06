/*
 * Lays out one row of a vertical timeline: a column with the line, the dot and an optional date on
 * the left, and the children on the right. The line is drawn in two pieces per row, above and
 * below the centre of the dot, so that the pieces of neighbouring rows join into one. The caller
 * decides with the flags where the line starts and ends.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { formatDate } from '@/core/dates/date'
import { MOOD_COLORS } from '@/features/journal/components/moods/mood-colors'
import type { Mood } from '@/features/journal/state/moods'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { PAPER_SHADOW } from '@/ui/theme/shadow'

type Props = {
  /** Only set for the first entry of a day. */
  date?: Date | null
  /**
   * Without a mood the dot is white, with a border of its own colour that keeps it visible.
   */
  mood?: Mood | null
  /**
   * The first row has no line above its dot and the last has none below, so a single entry, which
   * is both, shows the dot alone.
   */
  isFirst: boolean
  isLast: boolean
  children: ReactNode
}

/** An entry on the timeline. Its dot has the colour of the mood, which shows at a glance how the weeks felt. */
export function LineComponent({ date, mood, isFirst, isLast, children }: Props) {
  // The dot comes after both pieces of the line so that it is painted over the place where they
  // meet.
  return (
    <View style={styles.row}>
      <View style={styles.days}>
        {!isFirst && <View style={[styles.line, styles.lineAbove]} />}
        {!isLast && <View style={[styles.line, styles.lineBelow]} />}
        <View style={[styles.point, mood ? { backgroundColor: MOOD_COLORS[mood.id] } : styles.plainPoint]} />
        {date ? (
          <View style={styles.bubble}>
            <TextComponent style={styles.day}>{formatDate(date, 'DD')}</TextComponent>
            <TextComponent style={styles.month}>{formatDate(date, 'MMM')}</TextComponent>
          </View>
        ) : null}
      </View>
      <View style={styles.card}>{children}</View>
    </View>
  )
}

const POINT = dw(14)
/** Aligned with the first line of the card. */
const POINT_TOP = dw(17)
/**
 * The middle of the line, measured from the left of the row. The line is 2 wide and starts at LINE
 * - 1. The dot starts at LINE - POINT / 2, so before scaling it spans 66 to 80 around 73.
 */
const LINE = dw(73)

/**
 * lineAbove ends where lineBelow starts: 17 + 14 / 2 = 24 before scaling, the centre of the dot.
 * The gap between two cards is padding inside the row, because a margin between the rows would
 * leave a hole in the line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', width: dw(375) },
  days: { width: dw(90) },
  line: { position: 'absolute', left: LINE - 1, width: 2, backgroundColor: COLORS.PALE_SALMON },
  lineAbove: { top: 0, height: POINT_TOP + POINT / 2 },
  lineBelow: { top: POINT_TOP + POINT / 2, bottom: 0 },
  point: {
    position: 'absolute',
    top: POINT_TOP,
    left: LINE - POINT / 2,
    width: POINT,
    height: POINT,
    borderWidth: dw(2),
    borderRadius: POINT / 2,
    borderColor: COLORS.WHITE,
    ...PAPER_SHADOW,
  },
  plainPoint: { borderColor: COLORS.PINKISH_GREY_2, backgroundColor: COLORS.WHITE },
  bubble: {
    alignItems: 'center',
    justifyContent: 'center',
    width: dw(46),
    height: dw(46),
    marginTop: dw(1),
    marginLeft: dw(10),
    borderRadius: dw(23),
    backgroundColor: COLORS.WHITE,
    ...PAPER_SHADOW,
  },
  day: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(18), lineHeight: dw(20), letterSpacing: dw(-0.46) },
  month: { color: COLORS.COCOA, fontSize: dw(11), lineHeight: dw(14), letterSpacing: dw(-0.28) },
  card: { width: dw(270), paddingBottom: dw(12) },
})
