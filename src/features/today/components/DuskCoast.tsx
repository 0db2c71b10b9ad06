import { Image, StyleSheet, View } from 'react-native'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { WINDOW } from '@/ui/theme/dimensions'

/** Friends on the coast at dusk, dark enough for white words. Fills its parent. */
export const DuskCoast = () => (
  <View style={styles.screen}>
    <Image source={require('./dusk-coast.webp')} style={styles.coast} />
    <View style={styles.tint} />
  </View>
)

const COAST_SHAPE = 375 / 667
const COAST_WIDTH = Math.max(WINDOW.width, WINDOW.height * COAST_SHAPE)

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  // Cropped at the sides and never at the bottom, where the people are.
  coast: {
    position: 'absolute',
    bottom: 0,
    left: (WINDOW.width - COAST_WIDTH) / 2,
    width: COAST_WIDTH,
    height: COAST_WIDTH / COAST_SHAPE,
  },
  tint: { ...StyleSheet.absoluteFill, backgroundColor: getColorAlpha(COLORS.DARK_TAUPE, 0.55) },
})
