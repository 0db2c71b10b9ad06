/*
 * Draws a habit's picture on a white disc with two translucent rings around it, by stacking round
 * views on one centre. The frame alone sets the size that the layout sees, since the rings are
 * absolute. The disc is rendered last and therefore lies on top of them.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { createShadow } from '@/ui/theme/shadow'

type Props = {
  source: { uri: string }
  /** Routines have photos, which fill the circle, and narrower rings, because their jobs need the space. */
  isRoutine: boolean
  style?: StyleProp<ViewStyle>
}

const DISC = dw(115)
const ROUTINE_FRAME = dw(151)

/** The icon of a habit in a white circle with glowing rings. */
export function IconComponent({ source, isRoutine, style }: Props) {
  return (
    <View style={[isRoutine ? styles.routineFrame : styles.frame, style]}>
      <View style={[styles.ring, isRoutine ? styles.routineFrame : styles.frame, styles.outer]} />
      <View style={[styles.ring, isRoutine ? styles.routineRing : styles.innerRing, styles.inner]} />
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
// Set while the module loads, because the act screen reads both sizes when it creates its own
// styles.
IconComponent.DISC = DISC
/** Size including the rings. */
IconComponent.ROUTINE_FRAME = ROUTINE_FRAME

/**
 * Centring the children also places the absolute rings, which have no offsets of their own.
 */
const round = (size: number) =>
  ({ width: size, height: size, borderRadius: size / 2, alignItems: 'center', justifyContent: 'center' }) as const

/**
 * A routine goes 151, 133, 115, so each ring shows 9 all round; a plain habit goes 206, 160, 115,
 * which shows about 23. `photo` is round itself because the disc does not clip its content.
 */
const styles = StyleSheet.create({
  frame: round(dw(206)),
  innerRing: round(dw(160)),
  routineFrame: round(ROUTINE_FRAME),
  routineRing: round(dw(133)),
  ring: { position: 'absolute', pointerEvents: 'none' },
  outer: { backgroundColor: getColorAlpha(COLORS.WHITE, 0.45) },
  inner: { backgroundColor: getColorAlpha(COLORS.WHITE, 0.75) },
  disc: {
    ...round(DISC),
    backgroundColor: COLORS.WHITE,
    ...createShadow({ color: COLORS.COCOA, opacity: 0.12, radius: dw(8), offset: dw(3) }),
  },
  photo: round(DISC),
  icon: { width: dw(63), height: dw(63) },
})
