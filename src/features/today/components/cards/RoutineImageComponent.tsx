import { memo } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { LinearGradient } from '@/ui/pictures/LinearGradient'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { VERTICAL_GRADIENT } from '@/ui/theme/gradients'

type Props = {
  iconActive?: string | null
  iconInactive?: string | null
  /** The routine is planned for the day. */
  isActive?: boolean
  hideGradient?: boolean
  /** The colour into which the picture fades at the bottom. */
  gradientColorActive?: string
  gradientColorInactive?: string
  style?: StyleProp<ViewStyle>
}

/** The picture of a routine, fading into the card at the bottom. */
export const RoutineImageComponent = memo(function RoutineImageComponent({
  iconActive,
  iconInactive,
  isActive = false,
  hideGradient = false,
  gradientColorActive = COLORS.WHITE,
  gradientColorInactive = COLORS.VERY_LIGHT_PINK_FOUR,
  style,
}: Props) {
  const color = isActive ? gradientColorActive : gradientColorInactive
  return (
    <View style={[styles.box, style]}>
      <CachedImage
        source={{ uri: isActive ? iconActive : iconInactive }}
        resizeMode="cover"
        style={StyleSheet.absoluteFill}
      />
      {hideGradient ? null : (
        <LinearGradient {...VERTICAL_GRADIENT} colors={[getColorAlpha(color, 0), color]} style={styles.fade} />
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  // One unit lower, otherwise a thin line of the picture stays visible.
  fade: { position: 'absolute', left: 0, right: 0, bottom: -1, height: '40%' },
})
