import { Animated, StyleSheet } from 'react-native'
import { useAppDispatch } from '@/core/store/hooks'
import { readMessage } from '@/platform/screen-reader/headings'
import { between } from '@/ui/animations/between'
import type { useOneAtATime } from '@/ui/buttons/use-one-at-a-time'
import { dw } from '@/ui/theme/dimensions'
import { useGettingSize } from '@/ui/hooks/use-getting-size'
import { useIsScreenFocused } from '@/ui/hooks/use-is-screen-focused'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { HeadingContext, type HeadingView } from '@/ui/text/Heading'
import { COLOR_COACH_BTN } from '../../state/constants'
import type { CoachMessage } from '../../state/records'
import { answerMessage, closeMessage } from '../answer-message'
import { LargeMessage } from '../LargeMessage'
import { getMessageIcon } from '../message-picture'

type Props = {
  message: CoachMessage | null
  press: ReturnType<typeof useOneAtATime>
  /** 0 hidden, 1 shown. */
  value: Animated.Value
  opacity: Animated.Value
}

/** The large message over the habits. It scales up from the coach's avatar below them. */
export function LargeBubble({ message, press, value, opacity }: Props) {
  const dispatch = useAppDispatch()
  const isFocused = useIsScreenFocused()
  // The next message may come while another screen is open.
  const read = useLatestCallback((title: HeadingView) => (isFocused ? readMessage(title) : undefined))
  const { width, height, handleLayout } = useGettingSize({ aroundChanges: true })
  const from = (distance: number) => between(value, 0, 1, distance, 0)
  const transform = [
    { translateX: from((width ?? 0) / 2 - dw(50)) },
    { translateY: from((height ?? 0) / 2 + dw(50)) },
    { scale: value },
  ]
  return (
    <Animated.View onLayout={handleLayout} style={[styles.layer, { opacity, transform }]}>
      {message ? (
        <HeadingContext key={message.title} value={read}>
          <LargeMessage
            message={{ ...message, icon: getMessageIcon(message), ...(message.type === 'chapter' ? undefined : TIMED) }}
            isBusy={press.isLong}
            onPressResolve={() => press.run(() => dispatch(answerMessage(message)))}
            onPressReject={() => dispatch(closeMessage(message))}
            withPointerEvents={false}
          />
        </HeadingContext>
      ) : null}
    </Animated.View>
  )
}

const TIMED = { showSkip: false, colorBtn: COLOR_COACH_BTN.GREEN }

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
})
