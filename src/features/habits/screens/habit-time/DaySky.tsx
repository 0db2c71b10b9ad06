import { useEffect, useState } from 'react'
import { Animated, Easing, Image, StyleSheet, View } from 'react-native'
import { minutesOf } from '@/core/dates/time'
import { jump, timing } from '@/ui/animations/combinators'
import { isMotionReduced } from '@/ui/animations/reduced-motion'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { dw } from '@/ui/theme/dimensions'

/** Sun or moon, where it stands at the chosen time. */
export function DaySky({ time }: { time: string }) {
  const controller = useAnimationController()
  const hour = minutesOf(time) / 60
  const [value] = useState(() => new Animated.Value(hour))
  const [places] = useState(() => ({ sun: follow(value, sunAt), moon: follow(value, moonAt) }))
  useEffect(() => {
    const turn = timing(value, { toValue: hour, duration: 500, easing: Easing.inOut(Easing.ease) })
    void controller.start(isMotionReduced() ? jump(value, hour) : turn)
  }, [controller, value, hour])

  return (
    <View aria-hidden style={styles.sky}>
      <Image source={require('./day-path.png')} style={styles.path} />
      <Animated.View style={[styles.light, places.sun, { opacity: value.interpolate(BY_DAY) }]}>
        <Image source={require('./sun.png')} style={styles.picture} />
      </Animated.View>
      <Animated.View style={[styles.light, places.moon, { opacity: value.interpolate(BY_NIGHT) }]}>
        <Image source={require('./moon.png')} style={styles.picture} />
      </Animated.View>
    </View>
  )
}

const HOURS = Array.from({ length: 49 }, (_, index) => index / 2)
const DAWN_AND_DUSK = [5.9, 6, 17.9, 18]
const BY_DAY = { inputRange: DAWN_AND_DUSK, outputRange: [0, 1, 1, 0] }
const BY_NIGHT = { inputRange: DAWN_AND_DUSK, outputRange: [1, 0, 0, 1] }

/** From 0, where they rise, to 1; never behind the hills. While one of them is not seen it goes back to its start. */
const sunAt = (hour: number) => Math.max(0.08, Math.min((hour - 6) / 12, 0.92))
const moonAt = (hour: number) => sunAt((hour + 12) % 24)

const SIZE = 60

/** The dots of the picture lie on half an ellipse. */
function follow(value: Animated.Value, at: typeof sunAt) {
  const along = (place: (angle: number) => number) =>
    value.interpolate({
      inputRange: HOURS,
      outputRange: HOURS.map(hour => dw(place(Math.PI * at(hour)) - SIZE / 2)),
    })
  return {
    transform: [
      { translateX: along(angle => 187.5 - 148 * Math.cos(angle)) },
      { translateY: along(angle => 128 - 100 * Math.sin(angle)) },
    ],
  }
}

const styles = StyleSheet.create({
  sky: { width: dw(375), height: dw(150), pointerEvents: 'none' },
  path: { width: dw(375), height: dw(150) },
  light: { position: 'absolute', top: 0, left: 0 },
  picture: { width: dw(SIZE), height: dw(SIZE) },
})
