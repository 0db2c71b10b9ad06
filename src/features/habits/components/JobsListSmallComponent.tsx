import { memo } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { SHARED_ELEMENTS_ID } from '@/core/navigation/shared-elements'
import { IS_ANDROID } from '@/platform/device/os'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { SharedElement } from '@/ui/shared-elements/SharedElement'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import type { RoutineJob } from '../state/records'
import { useGetMaxItems } from './use-get-max-items'
import { useSortedJobs } from './use-sorted-jobs'

type Props = {
  jobs: readonly RoutineJob[]
  /** Maximum number of circles, including the one with the count of the remaining jobs. */
  maxCount?: number
  /** The `keyShare` of the card. */
  keyShare: string
  style?: StyleProp<ViewStyle>
}

/** The first jobs of a routine as a row of small overlapping pictures. */
export const JobsListSmallComponent = memo(function JobsListSmallComponent({
  jobs,
  maxCount = 4,
  keyShare,
  style,
}: Props) {
  const { items, plus } = useGetMaxItems({ items: useSortedJobs(jobs), maxCount })
  // In reverse order, so that each circle covers its right neighbour.
  const row = (
    <View style={[styles.row, style]}>
      {plus ? (
        <View style={styles.bubble}>
          <TextComponent style={styles.plus}>+{plus}</TextComponent>
        </View>
      ) : null}
      {[...items].reverse().map(({ id, icon_active }) => (
        <View key={id} style={styles.bubble}>
          <CachedImage source={{ uri: icon_active }} resizeMode="contain" style={styles.icon} />
        </View>
      ))}
    </View>
  )
  return IS_ANDROID ? row : <SharedElement id={`${SHARED_ELEMENTS_ID.JOBS}/${keyShare}`}>{row}</SharedElement>
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', paddingRight: dw(4) },
  bubble: {
    alignItems: 'center',
    justifyContent: 'center',
    width: dw(25),
    height: dw(25),
    marginRight: -dw(4),
    borderWidth: dw(1),
    borderRadius: dw(12.5),
    borderColor: COLORS.WHITE,
    backgroundColor: COLORS.VERY_LIGHT_PINK,
  },
  icon: { width: dw(15), height: dw(15) },
  plus: { fontSize: dw(12), letterSpacing: -dw(0.31), textAlign: 'center' },
})
