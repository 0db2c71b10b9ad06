import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { createShadow } from '@/ui/theme/shadow'

type Props = {
  source: { uri: string }
  /** Routines have photos, which fill the circle. */
  isRoutine: boolean
  style?: StyleProp<ViewStyle>
}

const SIZE = dw(206)

/** The icon of a habit in a white circle that shines. */
export function IconComponent({ source, isRoutine, style }: Props) {
  return (
    <View style={[styles.frame, style]}>
      <View style={[styles.ring, styles.outerRing]} />
      <View style={[styles.ring, styles.innerRing]} />
      <View style={styles.disc}>
        {isRoutine ? (
          <CachedImage source={source} resizeMode="cover" style={styles.photo} />
        ) : (
          <CachedImage source={source} resizeMode="contain" style={styles.icon} />
        )}
      </View>
    </View>
  )
}
/** With its rings. */
IconComponent.SIZE = SIZE

const round = (size: number) => ({ width: size, height: size, borderRadius: size / 2 })

const styles = StyleSheet.create({
  frame: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute', pointerEvents: 'none' },
  outerRing: { ...round(SIZE), backgroundColor: getColorAlpha(COLORS.WHITE, 0.45) },
  innerRing: { ...round(dw(160)), backgroundColor: getColorAlpha(COLORS.WHITE, 0.75) },
  disc: {
    ...round(dw(115)),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.WHITE,
    ...createShadow({ color: COLORS.COCOA, opacity: 0.12, radius: dw(8), offset: dw(3) }),
  },
  photo: round(dw(115)),
  icon: { width: dw(63), height: dw(63) },
})
