/*
 * Shows a photo cut to a circle on a larger coloured circle, whose uncovered edge forms the ring.
 * Without an icon the inner disc is transparent, so the whole circle has the ring's colour.
 */
import { StyleSheet, View } from 'react-native'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'

/** The photo of a routine in a ring. */
export function RoutineImageComponent({ icon }: { icon?: string | null }) {
  return (
    <View style={styles.ring}>
      <View style={styles.disc}>
        {icon ? <CachedImage source={{ uri: icon }} resizeMode="cover" style={styles.photo} /> : null}
      </View>
    </View>
  )
}

/**
 * With 190 outside and 170 inside, the ring is 10 wide.
 */
const round = (size: number) => ({ width: size, height: size, borderRadius: size / 2 })

const styles = StyleSheet.create({
  ring: { ...round(dw(190)), alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.LIGHT_PEACH },
  disc: { ...round(dw(170)), overflow: 'hidden' },
  photo: { width: '100%', height: dw(170) },
})
