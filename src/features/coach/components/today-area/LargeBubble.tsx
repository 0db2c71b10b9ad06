import { Animated, StyleSheet } from 'react-native'
import { dw } from '@/ui/theme/dimensions'
import type { useOneAtATime } from '@/ui/buttons/use-one-at-a-time'
import { useGettingSize } from '@/ui/theme/use-getting-size'
import type { CoachMessage } from '../../state/records'
import { LargeMessage } from '../LargeMessage'
import { transformMessageToLarge } from '../messages/transform-message'

type Props = {
  message: CoachMessage | null
  press: ReturnType<typeof useOneAtATime>
  /** 0 hidden, 1 shown. */
  value: Animated.Value
  opacity: Animated.Value
}

/** The large message over the habits. It scales up from the coach's avatar below them. */
export function LargeBubble({ message, press, value, opacity }: Props) {
  const { width, height, handleLayout } = useGettingSize({ aroundChanges: true })
  const from = (distance: number) => value.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] })
  const transform = [
    { translateX: from((width ?? 0) / 2 - dw(50)) },
    { translateY: from((height ?? 0) / 2 + dw(50)) },
    { scale: value },
  ]
  return (
    <Animated.View onLayout={handleLayout} style={[styles.layer, { opacity, transform }]}>
      {message ? (
        <LargeMessage
          message={transformMessageToLarge(message)}
          isBusy={press.isLong}
          onPressResolve={() => press.run(message.onPressResolve)}
          onPressReject={message.onPressReject}
          withPointerEvents={false}
        />
      ) : null}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
})
