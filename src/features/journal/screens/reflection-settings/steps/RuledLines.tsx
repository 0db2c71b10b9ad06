import { Animated, StyleSheet, View } from 'react-native'
import { COLORS } from '@/ui/theme/colors'

type Props = {
  /** Number of visible lines. */
  count: number
  lineHeight: number
  /** The scroll offset of the text. */
  scrolled: Animated.Value
}

/** The ruled lines behind the text. They scroll with it. */
export const RuledLines = ({ count, lineHeight, scrolled }: Props) => (
  <View style={styles.window}>
    <Animated.View
      style={{ transform: [{ translateY: Animated.multiply(Animated.modulo(scrolled, lineHeight), -1) }] }}
    >
      {Array.from({ length: count + 1 }, (_, index) => (
        <View key={index} style={[styles.line, { height: lineHeight }]} />
      ))}
    </Animated.View>
  </View>
)

const styles = StyleSheet.create({
  // Extended at the bottom, so that the last line isn't clipped.
  window: { ...StyleSheet.absoluteFill, bottom: -3, overflow: 'hidden', pointerEvents: 'none' },
  line: { borderBottomWidth: 1, borderBottomColor: COLORS.PINKISH_GREY_3 },
})
