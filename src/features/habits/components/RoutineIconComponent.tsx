/*
 * Lays out the first jobs as circles, and the count of the others as the last one. A single job
 * gets a larger circle, two stand in a row with a slight overlap, and three or more form a pile of
 * fixed width. The sizes and offsets of the circles are multiples of `itemSize`, so they scale
 * together.
 */
import { memo, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import type { RoutineJob } from '../state/records'
import { useGetMaxItems } from './use-get-max-items'
import { useSortedJobs } from './use-sorted-jobs'

type Props = {
  jobs: readonly RoutineJob[]
  itemSize?: number
  borderColor?: string
  backgroundColor?: string
  style?: StyleProp<ViewStyle>
}

/**
 * Tied to the three places in `getPlaceInPile`; a fourth circle would get no offsets there.
 */
const MAX_COUNT = 3

/** The icon of a routine: the overlapping pictures of its first jobs. */
export const RoutineIconComponent = memo(function RoutineIconComponent(props: Props) {
  const { jobs, itemSize = dw(30), borderColor = COLORS.LIGHT_PEACH, backgroundColor = COLORS.WHITE, style } = props
  const { items, plus } = useGetMaxItems({ items: useSortedJobs(jobs), maxCount: MAX_COUNT })
  const isAlone = jobs.length === 1
  const isPile = jobs.length >= MAX_COUNT

  // An earlier circle covers the next one, because the z-indexes fall from 3 to 2 and 1.
  const renderCircle = (key: string | number, index: number, content: ReactNode) => {
    const size = isAlone ? 1.35 * itemSize : itemSize
    const circle = { width: size, height: size, borderRadius: size / 2, borderColor, backgroundColor }
    // `index &&` leaves the first circle without a margin. With an `itemSize` of 30, the second
    // moves 6 to the left, under the first.
    const place = isPile ? getPlaceInPile(index, itemSize) : { marginLeft: index && -0.2 * itemSize }
    return (
      <View key={key} style={[styles.circle, circle, place, { zIndex: MAX_COUNT - index }]}>
        {content}
      </View>
    )
  }
  const iconSize = (isAlone ? 0.8 : 0.6) * itemSize
  return (
    <View style={[styles.box, { height: 1.6 * itemSize }, isPile && { width: 1.8 * itemSize }, style]}>
      {items.map(({ id, icon_active }, index) =>
        renderCircle(
          id,
          index,
          <CachedImage
            source={{ uri: icon_active }}
            resizeMode="contain"
            style={{ width: iconSize, height: iconSize }}
          />,
        ),
      )}
      {plus ? renderCircle('plus', items.length, <TextComponent style={styles.plus}>+{plus}</TextComponent>) : null}
    </View>
  )
})

/**
 * With a size of 30 the box is 54 wide. The circles start at 0, 12 and 24 from the left, the last
 * because 54 - 30 = 24, so the upper one stands midway between the lower ones.
 */
const getPlaceInPile = (index: number, size: number): ViewStyle => ({
  position: 'absolute',
  ...[
    { left: 0, bottom: 0 },
    { left: 0.4 * size, top: 0 },
    { right: 0, bottom: 0 },
  ][index],
})

const styles = StyleSheet.create({
  // Creates a stacking context, so that the circles only overlap each other.
  box: { flexDirection: 'row', alignItems: 'center', zIndex: 0 },
  circle: { alignItems: 'center', justifyContent: 'center', borderWidth: dw(1), overflow: 'hidden' },
  plus: { fontSize: dw(12), letterSpacing: dw(-0.31), textAlign: 'center' },
})
