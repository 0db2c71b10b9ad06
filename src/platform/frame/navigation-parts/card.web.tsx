import { CardAnimationContext } from '@react-navigation/stack'
import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useCardMotion, type MotionProps } from './use-card-motion.web'

type Props = MotionProps & { overlayEnabled: boolean; contentStyle: StyleProp<ViewStyle>; children: ReactNode }

/**
 * The bundler takes this for the package's card, which moves by script, sets off two pictures late and measures the
 * page. A card that is made ready lies there already laid out, and has only to be shown.
 */
export function Card({ overlayEnabled, contentStyle, children, ...motion }: Props) {
  const { card, shade, movement } = useCardMotion(motion)
  return (
    <CardAnimationContext value={movement}>
      {overlayEnabled ? <View ref={shade} style={styles.shade} /> : null}
      <View ref={card} pointerEvents="box-none" style={[styles.card, contentStyle]}>
        {children}
      </View>
    </CardAnimationContext>
  )
}

const styles = StyleSheet.create({
  shade: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  card: { flex: 1 },
})
