import { Animated, StyleSheet, View } from 'react-native'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'

/** Whole, because Safari rounds the height of lines in text fields: they would drift away from the ruled ones. */
export const LINE_HEIGHT = dw(33.5, true)

type Props = {
  /** Number of visible lines. */
  count: number
  /** The scroll offset of the text. */
  scrolled: Animated.Value
}

/** The ruled lines behind the text. They scroll with it. */
export const RuledLines = ({ count, scrolled }: Props) => (
  <View style={styles.window}>
    <Animated.View
      style={{ transform: [{ translateY: Animated.multiply(Animated.modulo(scrolled, LINE_HEIGHT), -1) }] }}
    >
      {Array.from({ length: count + 1 }, (_, index) => (
        <View key={index} style={styles.line} />
      ))}
    </Animated.View>
  </View>
)

const styles = StyleSheet.create({
  // Extended at the bottom, so that the last line isn't clipped.
  window: { ...StyleSheet.absoluteFill, bottom: -3, overflow: 'hidden', pointerEvents: 'none' },
  line: { height: LINE_HEIGHT, borderBottomWidth: 1, borderBottomColor: COLORS.PINKISH_GREY_3 },
})
