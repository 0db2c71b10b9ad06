import { useEffect, useState } from 'react'
import { Animated, Image, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { NATIVE_DRIVER } from '@/platform/device/os'
import { WINDOW } from '@/ui/theme/dimensions'

/** A lighthouse at the bottom of the screen, lit while a reminder is on. */
export function LighthouseComponent({ isLit }: { isLit: boolean }) {
  const [light] = useState(() => new Animated.Value(isLit ? 1 : 0))
  useEffect(() => {
    const change = Animated.timing(light, { toValue: isLit ? 1 : 0, duration: 600, useNativeDriver: NATIVE_DRIVER })
    change.start()
    return () => change.stop()
  }, [isLit, light])
  // Extends below the system's navigation bar.
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={[styles.place, { bottom: -bottom }]}>
      <Image source={require('./coast.png')} style={styles.picture} />
      <Animated.Image source={require('./light.png')} style={[styles.picture, { opacity: light }]} />
    </View>
  )
}

const HEIGHT = (WINDOW.width * 250) / 375

const styles = StyleSheet.create({
  place: { position: 'absolute', width: WINDOW.width, height: HEIGHT, pointerEvents: 'none' },
  picture: { position: 'absolute', width: WINDOW.width, height: HEIGHT },
})
