/*
 * Lays a round badge over the picture of the coach and puts the habit's icon into it. Without an
 * icon the badge stays empty but keeps its size and place.
 */
import { Image, StyleSheet, View } from 'react-native'
import { CachedImage } from '@/ui/pictures/CachedImage'
import type { Picture } from '@/ui/pictures/images'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'

const COACH = require('./girl.webp') as Picture

/** The coach holds up the icon of a habit. */
export function HabitImageComponent({ icon }: { icon?: string | null }) {
  return (
    <View style={styles.picture}>
      <Image source={COACH} style={styles.coach} />
      <View style={styles.frame}>
        <View style={styles.disc}>
          {icon ? <CachedImage source={{ uri: icon }} resizeMode="contain" style={styles.icon} /> : null}
        </View>
      </View>
    </View>
  )
}

/**
 * Half the size as radius turns the square into a circle. The frame of 65 around the disc of 59
 * leaves a coloured rim of 3 on each side.
 */
const round = (size: number) => ({ width: size, height: size, borderRadius: size / 2 })
/**
 * `as const` keeps the literal types, since a plain `string` wouldn't fit the style types where
 * this is spread.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const

const styles = StyleSheet.create({
  picture: { width: dw(245), height: dw(195), alignItems: 'center' },
  coach: { width: '100%', height: '100%', resizeMode: 'contain' },
  frame: {
    ...round(dw(65)),
    ...centred,
    position: 'absolute',
    bottom: dw(37),
    overflow: 'hidden',
    backgroundColor: COLORS.DUCK_EGG_BLUE,
  },
  disc: { ...round(dw(59)), ...centred, backgroundColor: COLORS.WHITE },
  icon: { width: dw(39), height: dw(39) },
})
