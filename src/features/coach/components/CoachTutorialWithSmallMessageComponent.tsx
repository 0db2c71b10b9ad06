/*
 * Joins the highlight of `CoachTutorialComponent` with a small coach message. The texts are packed
 * into one message object, and a render function receives the highlighted frame and draws the
 * message with the tip icon. `MessageRow` measures itself, and its height and the frame decide
 * whether it goes below or above the highlight.
 */
import { memo, useCallback, useMemo } from 'react'
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native'
import { BOTTOM_OFFSET, dw, HEADER_OFFSET } from '@/ui/theme/dimensions'
import { useGettingSize } from '@/ui/hooks/use-getting-size'
import { CoachTutorialComponent, type CoachTutorialProps } from './CoachTutorialComponent'
import { IconCoach } from './IconCoach'
import type { HighlightFrame } from './ModalWithTutorial'
import { SmallMessage, type SmallMessageContent } from './SmallMessage'
import { placeMessage } from './spotlight/places'

/**
 * `message` is left out of the inherited props because there it is what the overlay renders, while
 * here it is the text.
 */
type Props = Omit<CoachTutorialProps, 'message'> &
  Pick<SmallMessageContent, 'title' | 'message' | 'btnText' | 'colorBtn' | 'alignBtn' | 'showClose'> & {
    /** Called on a press on the message's button or text. */
    onPressResolve?: () => void
  }

/** Highlights its children and explains them in a small message next to them. */
export const CoachTutorialWithSmallMessageComponent = memo(function CoachTutorialWithSmallMessageComponent({
  title,
  message,
  btnText,
  colorBtn,
  alignBtn,
  showClose,
  onPressResolve,
  ...tutorial
}: Props) {
  // Read but not taken out of `tutorial`, because it is needed twice: by the overlay for presses
  // outside, and by the message itself.
  const { onPressReject } = tutorial
  const bubble = useMemo(
    () => ({ isCompact: true, title, message, btnText, colorBtn, alignBtn, showClose }),
    [title, message, btnText, colorBtn, alignBtn, showClose],
  )
  // Keeps its identity until a text or a handler changes. Callers that pass new handlers on each
  // render get a new function each time.
  const renderMessage = useCallback(
    (highlight: HighlightFrame) => (
      <MessageRow highlight={highlight}>
        <SmallMessage message={bubble} onPressResolve={onPressResolve} onPressReject={onPressReject} />
      </MessageRow>
    ),
    [bubble, onPressResolve, onPressReject],
  )
  return <CoachTutorialComponent {...tutorial} message={renderMessage} />
})

function MessageRow({ highlight, children }: { highlight: HighlightFrame; children: React.ReactNode }) {
  const { height, handleLayout } = useGettingSize()
  const room = { start: HEADER_OFFSET + EDGE, end: useWindowDimensions().height - BOTTOM_OFFSET - EDGE }
  // Before the first layout the height counts as 0, and the row may move once it is known. With a
  // gap of 35 and room up to 560, a highlight from 400 to 450 first puts it at 485. A measured
  // height of 100 no longer fits there, so it moves up to 265.
  const top = placeMessage(highlight, height ?? 0, GAP, room)
  return (
    <Animated.View onLayout={handleLayout} style={[styles.row, { top, opacity: highlight.animValueShowing }]}>
      <View style={styles.bubble}>{children}</View>
      <IconCoach isTutorial />
    </Animated.View>
  )
}

const GAP = dw(35)
const EDGE = dw(10)

/**
 * The row is wider than its bubble, and `box-none` lets presses on its empty parts through to what
 * lies beneath.
 */
const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    left: dw(15),
    right: dw(10),
    flexDirection: 'row',
    alignItems: 'flex-end',
    pointerEvents: 'box-none',
  },
  bubble: { flex: 1 },
})
