/*
 * Draws placeholders in three shapes: round stories, small tiles and full-width cards. One
 * component repeats a shimmer, and the exports differ only in count and styles.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { SHIMMER_THEMES, ShimmerComponent } from '@/ui/animations/ShimmerComponent'
import { dh, dw } from '@/ui/theme/dimensions'

/**
 * The items are identical and their count is fixed for each export, so the index is enough as a
 * key.
 */
type Props = { count: number; style: ViewStyle; itemStyle: ViewStyle }

/** The placeholders that are shown while the feed loads. */
const Shimmers = ({ count, style, itemStyle }: Props) => (
  <View style={style}>
    {Array.from({ length: count }, (_, index) => (
      <ShimmerComponent key={index} shimmerColors={SHIMMER_THEMES.BROWN} shimmerStyle={itemStyle} />
    ))}
  </View>
)

export const ShimmerStoriesComponent = () => <Shimmers count={4} style={styles.stories} itemStyle={styles.story} />
export const ShimmerSuperStoriesComponent = () => <Shimmers count={4} style={styles.tiles} itemStyle={styles.tile} />
export const ShimmerListComponent = () => <Shimmers count={3} style={styles.cards} itemStyle={styles.card} />

/**
 * A story is a circle because its radius of dw(45) is half its side of dw(90), so change them
 * together.
 */
const styles = StyleSheet.create({
  stories: { flexDirection: 'row', gap: dw(12), paddingLeft: dw(15) },
  story: { width: dw(90), height: dw(90), borderRadius: dw(45) },
  tiles: { flexDirection: 'row', gap: dw(10), paddingLeft: dw(15) },
  tile: { width: dw(125), height: dw(95), borderRadius: dw(15) },
  cards: { gap: dh(20), paddingHorizontal: dw(15) },
  card: { width: '100%', height: dw(320) },
})
