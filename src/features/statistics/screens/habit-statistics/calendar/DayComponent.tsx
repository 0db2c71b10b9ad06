/*
 * Draws one day of the calendar, with a look that depends on value. Null gives a faded number, 0
 * an empty ring, a fraction a partly filled ring and exactly 1 a filled disc. It also sets the row
 * height that the grid uses to compute its own height.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { CircularProgress } from '@/ui/pictures/CircularProgress'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

type Props = {
  /** Day of the month. */
  number: number
  /** From 0 to 1; null if the habit isn't planned on this day. */
  value: number | null
  isToday: boolean
  /** For screen readers. */
  label: string
  /** Connects this day to an adjacent full day. */
  isLinked: boolean
}

/** A day with a progress ring, or a filled circle if everything was done. */
export const DayComponent = memo(function DayComponent({ number, value, isToday, label, isLinked }: Props) {
  // For example, 3 of 3 gives 1 and a disc, while 1 of 3 gives about 0.33 and a ring filled to 33
  // percent.
  const isDone = value === 1
  const isPart = value !== null && value > 0 && !isDone
  // The link comes before the day so that it lies beneath the disc. It reaches dw(6) past the cell
  // on both sides, so the links of two neighbouring full days overlap and form one band.
  return (
    <View accessible role="img" aria-label={label} style={styles.cell}>
      {isDone && isLinked ? <View style={styles.link} /> : null}
      <View style={[styles.day, value === 0 && styles.ring, isDone && styles.disc]}>
        {isPart ? (
          <View style={styles.part}>
            <CircularProgress
              size={SIZE}
              width={STROKE}
              fill={value * 100}
              duration={0}
              tintColor={COLORS.DULL_TEAL}
              backgroundColor={COLORS.DUCK_EGG_BLUE}
            />
          </View>
        ) : null}
        <TextComponent
          style={[styles.number, value === null && styles.off, isToday && styles.today, isDone && styles.done]}
        >
          {number}
        </TextComponent>
      </View>
    </View>
  )
})

/**
 * These constants stand below the component but are read when it renders, after the module has
 * been evaluated. The row is the circle plus dw(7) above and below; DaysComponent multiplies it by
 * the number of weeks, so cells must keep exactly this height.
 */
const SIZE = dw(30, true)
const STROKE = dw(2, true)
export const ROW_HEIGHT = SIZE + 2 * dw(7)

/**
 * Later entries win in the number's style list. Today keeps its colour even when it isn't planned,
 * and a finished today turns white on the disc but stays bold.
 */
const styles = StyleSheet.create({
  cell: { flex: 1, height: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  link: {
    position: 'absolute',
    left: dw(-6),
    right: dw(-6),
    height: dw(20),
    borderRadius: dw(10),
    backgroundColor: COLORS.ICE,
  },
  day: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center', borderRadius: SIZE / 2 },
  ring: { borderWidth: STROKE, borderColor: COLORS.DUCK_EGG_BLUE },
  disc: { backgroundColor: COLORS.DULL_TEAL },
  part: StyleSheet.absoluteFill,
  number: { fontSize: dw(12) },
  off: { color: getColorAlpha(COLORS.BLACK, 0.35) },
  today: { ...FONT_STYLE.BOLD, color: COLORS.SPRUCE },
  done: { color: COLORS.WHITE },
})
