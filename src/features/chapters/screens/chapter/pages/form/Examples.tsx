import { Animated, StyleSheet } from 'react-native'
import type { AnimatedNodeInput } from '@/ui/animations/animated-node-input'
import { LinearGradient } from '@/ui/pictures/LinearGradient'
import { HorizontalList } from '@/ui/pickers/HorizontalList'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { HORIZONTAL_GRADIENT } from '@/ui/theme/gradients'
import { Appearing } from '../../../../components/Appearing'
import { getMarginBottom, MARGINS } from '../../../../components/page-buttons/page-button-styles'

type Props = {
  examples: string[]
  onPress: (text: string) => void
  opacity: AnimatedNodeInput
  isBehindButton: boolean
}

/** Example answers at the bottom of a form. They fade out behind its button. */
export const Examples = ({ examples, onPress, opacity, isBehindButton }: Props) => (
  <Animated.View style={[styles.strip, { opacity }]}>
    <HorizontalList
      data={examples}
      onPress={onPress}
      keyboardShouldPersistTaps="always"
      contentContainerStyle={styles.content}
    />
    {isBehindButton && (
      <Appearing duration={200} style={styles.fade}>
        <LinearGradient {...HORIZONTAL_GRADIENT} colors={GRADIENT} style={styles.fill} />
      </Appearing>
    )}
  </Animated.View>
)

const GRADIENT = [getColorAlpha(COLORS.LIGHT_PEACH, 0), COLORS.LIGHT_PEACH] as const

const styles = StyleSheet.create({
  // Centres the chips vertically with the button.
  strip: { position: 'absolute', right: 0, bottom: getMarginBottom(MARGINS.SMALL), left: 0 },
  // The last chip can be scrolled clear of the button.
  content: { paddingRight: dw(95), paddingLeft: dw(10) },
  fade: { position: 'absolute', top: dh(8), right: 0, bottom: 0, width: '30%', pointerEvents: 'none' },
  fill: { flex: 1 },
})
