import { Animated, StyleSheet, View } from 'react-native'
import { dh, dw } from '@/ui/theme/dimensions'
import type { Frame } from './places'

export type ArrowProps = { arrowWidth?: number; arrowHeight?: number }

type Props = ArrowProps & { frame: Frame; animValue: Animated.Value }

/** Points up to the lit thing, from the middle of the room below it. */
export function Arrow({ frame, animValue, arrowWidth: width = dw(44), arrowHeight: height = dw(87) }: Props) {
  const translateY = animValue.interpolate({ inputRange: [0, 1], outputRange: [dh(15), 0] })
  return (
    <View style={[styles.room, { top: frame.y + frame.h, left: frame.x, width: frame.w }]}>
      <Animated.Image
        source={require('../arrow-tutorial.png')}
        style={{ width, height, opacity: animValue, transform: [{ translateY }] }}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  room: { position: 'absolute', bottom: 0, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
})
