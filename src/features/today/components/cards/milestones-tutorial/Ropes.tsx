import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'

type Props = { style?: StyleProp<ViewStyle> }

/** The thick rope above a card of the first row. */
export const BigRopeComponent = ({ style }: Props) => (
  <View style={[styles.big, style]}>
    <Rope knot={dw(15)} />
  </View>
)

/** Two thin ropes, between a card of the first row and one of the second. */
export const SmallRopeComponent = ({ style }: Props) => (
  <View style={[styles.pair, style]}>
    <Rope knot={dw(7)} />
    <Rope knot={dw(7)} />
  </View>
)

const Rope = ({ knot }: { knot: number }) => (
  <View style={[styles.rope, { width: knot }]}>
    <View style={styles.line} />
    <View style={[styles.knot, { width: knot, height: knot, borderRadius: knot / 2, bottom: -knot / 2 }]} />
  </View>
)

const styles = StyleSheet.create({
  big: { width: dw(15), height: dw(70) },
  pair: { width: dw(50), flexDirection: 'row', justifyContent: 'space-between' },
  rope: { height: '100%', alignItems: 'center' },
  line: { width: 1, height: '100%', backgroundColor: COLORS.WHITE },
  knot: { position: 'absolute', backgroundColor: COLORS.WHITE },
})
