import { Animated, StyleSheet } from 'react-native'
import { between } from '@/ui/animations/between'
import { useGettingSize } from '@/ui/hooks/use-getting-size'
import { ALIGN_SMALL_COACH_BTN } from '../../state/constants'
import type { CoachMessage } from '../../state/records'
import { getMessageIcon } from '../message-picture'
import { SmallMessage } from '../SmallMessage'

type Props = {
  message: CoachMessage | null
  /** The answer is still running. */
  isBusy: boolean
  /** 0 hidden, 1 shown. */
  value: Animated.Value
  onAnswer: (message: CoachMessage) => void
  onClose: (message: CoachMessage) => void
}

/** The small message. It scales up from the bottom right corner, where the avatar is. */
export function SmallBubble({ message, isBusy, value, onAnswer, onClose }: Props) {
  const { width, height, handleLayout } = useGettingSize({ aroundChanges: true })
  const from = (distance: number) => between(value, 0, 1, distance, 0)
  const transform = [{ translateX: from((width ?? 0) / 2) }, { translateY: from((height ?? 0) / 2) }, { scale: value }]
  return (
    <Animated.View onLayout={handleLayout} style={[styles.bubble, { transform }]}>
      {message ? (
        <SmallMessage
          message={getContent(message)}
          isBusy={isBusy}
          onPressResolve={() => onAnswer(message)}
          onPressReject={() => onClose(message)}
        />
      ) : null}
    </Animated.View>
  )
}

function getContent(message: CoachMessage) {
  const { type, progress = '', title, message: text, btnText } = message
  const content = { icon: getMessageIcon(message), message: text, btnText, alignBtn: ALIGN_SMALL_COACH_BTN.BOTTOM }
  if (type === 'chapter') return { ...content, title: progress, subTitle: title }
  return { ...content, title, isCompact: true, showClose: true, hasMinHeight: true, disabledMessageTouchable: true }
}

const styles = StyleSheet.create({ bubble: { pointerEvents: 'box-none' } })
