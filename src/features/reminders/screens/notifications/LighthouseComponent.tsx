import { Animated, Image, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { WINDOW } from '@/ui/theme/dimensions'

/** A lighthouse at the bottom of the screen, lit while a reminder is on. */
export function LighthouseComponent({ isLit }: { isLit: boolean }) {
  const light = useFollowingValue(isLit, { duration: 600 })
  // Extends below the system's navigation bar.
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={[styles.place, { bottom: -bottom }]}>
      <Image source={require('./coast.webp')} style={styles.picture} />
      <Animated.Image source={require('./light.webp')} style={[styles.picture, { opacity: light }]} />
    </View>
  )
}

const HEIGHT = (WINDOW.width * 250) / 375

const styles = StyleSheet.create({
  place: { position: 'absolute', width: WINDOW.width, height: HEIGHT, pointerEvents: 'none' },
  picture: { position: 'absolute', width: WINDOW.width, height: HEIGHT },
})
