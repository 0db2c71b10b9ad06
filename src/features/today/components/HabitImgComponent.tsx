import { memo, useEffect, useState } from 'react'
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { whenStarted } from '@/platform/app-life/started'
import type { VectorData } from '@/platform/vector-animation/types'
import { Vector } from '@/platform/vector-animation/Vector'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { dw } from '@/ui/theme/dimensions'

/** Animated icons by the catalogue's habit id. */
const ANIMATIONS: Record<number, () => Promise<{ default: VectorData }>> = {
  17: () => import('../../../../assets/animations/habit-17.json'),
  19: () => import('../../../../assets/animations/habit-19.json'),
  26: () => import('../../../../assets/animations/habit-26.json'),
  33: () => import('../../../../assets/animations/habit-33.json'),
}

export const canIconMove = (habitId?: number | null) => typeof habitId === 'number' && habitId in ANIMATIONS

/** Loads the animation after the app has started; until then the picture is shown. */
function useAnimation(habitId: number | null) {
  const load = habitId === null ? undefined : ANIMATIONS[habitId]
  const [animation, setAnimation] = useState<{ of: typeof load; data: VectorData } | null>(null)
  useEffect(() => {
    if (!load) return
    let isWanted = true
    const take = (file: { default: VectorData }) => isWanted && setAnimation({ of: load, data: file.default })
    void whenStarted()
      .then(load)
      .then(take, () => undefined)
    return () => {
      isWanted = false
    }
  }, [load])
  return animation && animation.of === load ? animation.data : null
}

type Props = {
  /** The catalogue's habit id. Without it the icon isn't animated. */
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

/** A habit's icon. Some are animated when the habit is checked off. */
export const HabitImgComponent = memo(function HabitImgComponent({
  habitId,
  iconActive,
  iconInactive,
  isActive = false,
  animProgressValue = AT_REST,
  style,
}: Props) {
  const animation = useAnimation((isActive && habitId) || null)
  const uri = isActive ? iconActive : iconInactive
  const [drawn, setDrawn] = useState<VectorData | null>(null)
  const isDrawn = animation !== null && drawn === animation
  return (
    <View style={[styles.box, style]}>
      {animation ? (
        <Vector
          source={animation}
          progress={animProgressValue}
          style={styles.animation}
          onReady={() => setDrawn(animation)}
        />
      ) : null}
      {!isDrawn && uri ? <CachedImage source={{ uri }} resizeMode="contain" style={styles.picture} /> : null}
    </View>
  )
})

const styles = StyleSheet.create({
  box: { width: dw(57), height: dw(57), alignItems: 'center' },
  picture: { width: '100%', height: '100%' },
  // The animations have a margin around the icon for moving parts.
  animation: { position: 'absolute', top: '-14%', left: '-14%', width: '128%', height: '128%' },
})
