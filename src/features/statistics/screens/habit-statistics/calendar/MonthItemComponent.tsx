/*
 * Draws one month name and derives its size, shift and colour from the shared position. The name
 * is rendered twice, in the selected and in the neighbour's colour, and the two fade into each
 * other as position passes the month's index. The names therefore move in step with the days and
 * need no render for each frame. It also defines the item width by which MonthsComponent shifts
 * its row.
 */
import { memo, useMemo } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { parseDate } from '@/core/dates/date'
import { t } from '@/core/texts'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw, WINDOW } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HIT_SLOP_10 } from '@/ui/theme/hit-slops'

export const PADDING_HORIZONTAL = dw(10)
/** Three names fill the width. */
export const WIDTH_ITEM = (WINDOW.width - 2 * PADDING_HORIZONTAL) / 3

type Props = {
  month: string
  /** The month relative to the current one. */
  index: number
  position: Animated.Value
  /**
   * True for the direct neighbours of the settled month while no switch is running, so a tap moves
   * by one month.
   */
  isTappable: boolean
  onPress: (index: number) => void
}

/** The name of a month, larger if it is selected. */
export const MonthItemComponent = memo(function MonthItemComponent(props: Props) {
  const { month, index, position, isTappable, onPress } = props
  // Rebuilt just when position or index changes; other renders reuse the same interpolations.
  const motion = useMemo(() => createMotion(position, index), [position, index])
  // getMonth counts from 0, so it fits the list of names directly.
  const name = t<string[]>('DATE_FMT.MONTHS')[parseDate(month).getMonth()]
  // The second text is hidden from screen readers, otherwise the name would be there twice.
  return (
    <TouchableComponent
      accessibilityLabel={name}
      disabled={!isTappable}
      hasOpacity={false}
      hitSlop={HIT_SLOP_10}
      style={[styles.item, { left: index * WIDTH_ITEM }]}
      onPress={() => onPress(index)}
    >
      <Animated.View style={{ transform: motion.transform }}>
        <TextComponent isAnimated style={[styles.name, { opacity: motion.chosen }]}>
          {name}
        </TextComponent>
        <TextComponent isAnimated aria-hidden style={[styles.name, styles.neighbour, { opacity: motion.neighbour }]}>
          {name}
        </TextComponent>
      </Animated.View>
    </TouchableComponent>
  )
})

/** Neighbouring months are smaller and shifted outwards. */
function createMotion(position: Animated.Value, index: number) {
  // The outputs are in reverse order because a position below index means the month is still to
  // the right of the selected one. For index 1 at position 0 the name is shifted right by dw(10),
  // scaled to 0.7 and in the neighbour's colour; at position 1 it is centred and full size.
  // Clamping keeps months further away at the neighbour's look.
  const follow = (asLeft: number, asChosen: number, asRight: number) =>
    position.interpolate({
      inputRange: [index - 1, index, index + 1],
      outputRange: [asRight, asChosen, asLeft],
      extrapolate: 'clamp',
    })
  // Makes the 20-unit font look like 14. Scaling avoids animating the font size, which would lay
  // out the text again.
  const small = 14 / 20
  return {
    transform: [{ translateX: follow(-dw(10), 0, dw(10)) }, { scale: follow(small, 1, small) }],
    chosen: follow(0, 1, 0),
    neighbour: follow(1, 0, 1),
  }
}

/**
 * The absolute place comes from index alone, so an item never moves within the row; the row moves
 * instead.
 */
const styles = StyleSheet.create({
  item: {
    position: 'absolute',
    width: WIDTH_ITEM,
    height: dw(27),
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  name: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(20), lineHeight: dw(27), letterSpacing: dw(-0.1) },
  neighbour: { ...StyleSheet.absoluteFill, color: COLORS.GREYISH_TEAL },
})
