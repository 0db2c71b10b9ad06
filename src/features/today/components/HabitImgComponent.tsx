import { memo } from 'react'
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import type { VectorData } from '@/platform/vector-animation/types'
import { Vector } from '@/platform/vector-animation/Vector'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { dw } from '@/ui/theme/dimensions'

/** Icons that can move, by the catalogue's habit id. */
export const HABIT_ICON_ANIMATIONS: Record<number, VectorData> = {
  17: require('../../../../assets/animations/habit-17.json'),
  19: require('../../../../assets/animations/habit-19.json'),
  26: require('../../../../assets/animations/habit-26.json'),
  33: require('../../../../assets/animations/habit-33.json'),
}

type Props = {
  /** Of the catalogue. Without it the icon never moves. */
  habitId?: number | null
  iconActive?: string | null
  iconInactive?: string | null
  /** In colour instead of grey. */
  isActive?: boolean
  /** From 0 to 1; run it with `useNativeDriver: false`. */
  animProgressValue?: Animated.Value
  style?: StyleProp<ViewStyle>
}

const AT_REST = new Animated.Value(0)

/** A habit's icon. A few of them move when the habit is done. */
export const HabitImgComponent = memo(function HabitImgComponent({
  habitId,
  iconActive,
  iconInactive,
  isActive = false,
  animProgressValue = AT_REST,
  style,
}: Props) {
  const animation = isActive && habitId ? HABIT_ICON_ANIMATIONS[habitId] : undefined
  const uri = isActive ? iconActive : iconInactive
  return (
    <View style={[styles.box, style]}>
      {animation ? <Vector source={animation} progress={animProgressValue} style={styles.animation} /> : null}
      {!animation && uri ? <CachedImage source={{ uri }} resizeMode="contain" style={styles.picture} /> : null}
    </View>
  )
})

const styles = StyleSheet.create({
  box: { width: dw(57), height: dw(57), alignItems: 'center' },
  picture: { width: '100%', height: '100%' },
  // The drawings keep room around the icon for what flies off it.
  animation: { position: 'absolute', top: '-14%', left: '-14%', width: '128%', height: '128%' },
})
