import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { SHIMMER_THEMES, ShimmerComponent } from '@/ui/animations/ShimmerComponent'

/** The placeholder of a content picture while it loads. */
export const ShimmerPreviewComponent = memo(function ShimmerPreviewComponent() {
  return <ShimmerComponent shimmerColors={SHIMMER_THEMES.BROWN} style={styles.fill} shimmerStyle={styles.placeholder} />
})

const styles = StyleSheet.create({
  fill: { width: '100%', height: '100%' },
  placeholder: { width: '100%', height: '100%', borderRadius: 0 },
})
