import { Animated, StyleSheet } from 'react-native'
import { readMessage } from '@/platform/screen-reader/headings'
import { between } from '@/ui/animations/between'
import { dw } from '@/ui/theme/dimensions'
import { useGettingSize } from '@/ui/hooks/use-getting-size'
import { useIsScreenFocused } from '@/ui/hooks/use-is-screen-focused'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { HeadingContext, type HeadingView } from '@/ui/text/Heading'
import { COLOR_COACH_BTN } from '../../state/constants'
import type { CoachMessage } from '../../state/records'
import { LargeMessage } from '../LargeMessage'
import { getMessageIcon } from '../message-picture'

type Props = {
  message: CoachMessage | null
  /** The answer is still running. */
  isBusy: boolean
  /** 0 hidden, 1 shown. */
  value: Animated.Value
  opacity: Animated.Value
  onAnswer: (message: CoachMessage) => void
  onClose: (message: CoachMessage) => void
}

/** The large message over the habits. It scales up from the coach's avatar below them. */
export function LargeBubble({ message, isBusy, value, opacity, onAnswer, onClose }: Props) {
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
            isBusy={isBusy}
            onPressResolve={() => onAnswer(message)}
            onPressReject={() => onClose(message)}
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
