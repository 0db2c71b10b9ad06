import { memo } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { SHIMMER_THEMES, ShimmerComponent } from '@/ui/animations/ShimmerComponent'
import { dh, dw } from '@/ui/theme/dimensions'

/** Creates the placeholders that are shown while the feed loads. */
const createShimmers = (name: string, count: number, row: ViewStyle, item: ViewStyle) => {
  const Shimmers = memo(() => (
    <View style={row}>
      {Array.from({ length: count }, (_, index) => (
        <ShimmerComponent key={index} shimmerColors={SHIMMER_THEMES.BROWN} shimmerStyle={item} />
      ))}
    </View>
  ))
  Shimmers.displayName = name
  return Shimmers
}

const { rowOfStories, story, rowOfTiles, tile, column, card } = StyleSheet.create({
  rowOfStories: { flexDirection: 'row', gap: dw(12), paddingLeft: dw(15) },
  story: { width: dw(90), height: dw(90), borderRadius: dw(45) },
  rowOfTiles: { flexDirection: 'row', gap: dw(10), paddingLeft: dw(15) },
  tile: { width: dw(125), height: dw(95), borderRadius: dw(15) },
  column: { gap: dh(20), paddingHorizontal: dw(15) },
  card: { width: '100%', height: dw(320) },
})

export const ShimmerStoriesComponent = createShimmers('ShimmerStoriesComponent', 4, rowOfStories, story)
export const ShimmerSuperStoriesComponent = createShimmers('ShimmerSuperStoriesComponent', 4, rowOfTiles, tile)
export const ShimmerListComponent = createShimmers('ShimmerListComponent', 3, column, card)
