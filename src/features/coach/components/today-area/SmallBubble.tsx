import { Animated, StyleSheet } from 'react-native'
import type { useOneAtATime } from '@/ui/buttons/use-one-at-a-time'
import { useGettingSize } from '@/ui/theme/use-getting-size'
import type { CoachMessage } from '../../state/records'
import { transformMessageToSmall } from '../messages/transform-message'
import { SmallMessage } from '../SmallMessage'

type Props = {
  message: CoachMessage | null
  press: ReturnType<typeof useOneAtATime>
  /** 0 hidden, 1 shown. */
  value: Animated.Value
}

/** The small message. It scales up from the bottom right corner, where the avatar is. */
export function SmallBubble({ message, press, value }: Props) {
  const { width, height, handleLayout } = useGettingSize({ aroundChanges: true })
  const from = (distance: number) => value.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] })
  const transform = [{ translateX: from((width ?? 0) / 2) }, { translateY: from((height ?? 0) / 2) }, { scale: value }]
  return (
    <Animated.View onLayout={handleLayout} style={[styles.bubble, { transform }]}>
      {message ? (
        <SmallMessage
          message={transformMessageToSmall(message)}
          isBusy={press.isLong}
          onPressResolve={() => press.run(message.onPressResolve)}
          onPressReject={message.onPressReject}
        />
      ) : null}
    </Animated.View>
  )
}

const styles = StyleSheet.create({ bubble: { pointerEvents: 'box-none' } })
