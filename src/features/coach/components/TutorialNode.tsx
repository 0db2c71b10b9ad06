import { useRef, useState, type ReactNode } from 'react'
import { Animated, StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native'
import { timing } from '@/ui/animations/combinators'
import { Modal } from '@/ui/dialogs/Modal'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { BOTTOM_OFFSET, dw, HEADER_OFFSET, WINDOW } from '@/ui/theme/dimensions'
import { useGettingSize } from '@/ui/hooks/use-getting-size'
import { bringIntoView } from './spotlight/bring-into-view'
import { measureView, type Measure } from './spotlight/measure'
import { keepInside, type Frame } from './spotlight/places'
import { useOnDemand } from './spotlight/use-on-demand'
import { useSpotlight } from './spotlight/use-spotlight'

type SpotlightProps = {
  visible: boolean
  /** Scrolls the screen that holds the children. */
  scrollTo?: (point: { y: number }) => void
  /** Height of what covers the bottom of the window, such as the tab bar. */
  overScroll?: number
  /** Renders the message. `animValue` runs from 0 to 1 as the spotlight fades in, and back as it fades out. */
  messageRender: (message: { animValue: Animated.Value }) => ReactNode
  /** Above or below the children. */
  messagePosition: 'top' | 'bottom'
  /** The gap between the two; below 0 they overlap. */
  messageOffset?: number
  /** Extends the light below the children. */
  roomBelow?: number
  /** Called when the spotlight has faded out. */
  onHide?: () => void
}

type Props = SpotlightProps & { children: ReactNode; style?: StyleProp<ViewStyle> }

/**
 * A spotlight on a part of the screen that is too large or too dynamic to be rendered twice: instead of a copy, the
 * overlay has a hole. Only the message can be pressed.
 */
export function TutorialNode({ children, style, ...spotlight }: Props) {
  const part = useRef<View>(null)
  const { isMounted, end } = useOnDemand(spotlight.visible, 0)
  return (
    <View ref={part} collapsable={false} style={[styles.part, style]}>
      {children}
      {isMounted ? <Spotlight {...spotlight} measure={() => measureView(part.current)} end={end} /> : null}
    </View>
  )
}

function Spotlight(props: SpotlightProps & { measure: Measure; end: () => void }) {
  const { visible, end, measure, scrollTo, overScroll = 0, messagePosition, messageOffset = 0, roomBelow = 0 } = props
  const windowHeight = useWindowDimensions().height
  const [hole, setHole] = useState<Frame | null>(null)
  const [animValue] = useState(() => new Animated.Value(0))
  const { height, handleLayout } = useGettingSize()

  const run = (toValue: number) => timing(animValue, { toValue, duration: DURATION_MS })
  const modal = useSpotlight({
    visible,
    end,
    aim: async () => {
      const bottom = windowHeight - Math.max(overScroll, BOTTOM_OFFSET)
      setHole(await bringIntoView({ measure, scrollTo, top: HEADER_OFFSET, bottom }))
    },
    turnOn: () => run(1),
    turnOff: () => run(0),
    onModalHide: props.onHide,
  })

  const placeMessage = ({ y, h }: Frame, length: number) => {
    const top = messagePosition === 'top' ? y - messageOffset - length : y + h + messageOffset
    return { top: keepInside(top, length, { start: HEADER_OFFSET, end: windowHeight - BOTTOM_OFFSET }) }
  }
  return (
    <Modal {...modal}>
      {hole ? (
        <View style={styles.window}>
          <Animated.View style={[styles.backdrop, positionHole(hole, roomBelow), { opacity: animValue }]} />
          <View onLayout={handleLayout} style={[styles.message, placeMessage(hole, height ?? 0)]}>
            {props.messageRender({ animValue })}
          </View>
        </View>
      ) : null}
    </Modal>
  )
}

const DURATION_MS = 600
const OVERLAY_WIDTH = Math.max(WINDOW.width, WINDOW.height)

const ROOM = dw(10)

/** The overlay is a border around the hole, wide enough to cover the window from every position. */
const positionHole = ({ x, y, w, h }: Frame, roomBelow: number) => ({
  left: x - ROOM - OVERLAY_WIDTH,
  top: y - ROOM - OVERLAY_WIDTH,
  width: w + 2 * (ROOM + OVERLAY_WIDTH),
  height: h + ROOM + roomBelow + 2 * OVERLAY_WIDTH,
})

const styles = StyleSheet.create({
  part: { pointerEvents: 'box-none' },
  window: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'box-none' },
  backdrop: {
    position: 'absolute',
    borderWidth: OVERLAY_WIDTH,
    borderRadius: OVERLAY_WIDTH + ROOM,
    borderColor: getColorAlpha(COLORS.DARK_TAUPE, 0.55),
    pointerEvents: 'none',
  },
  message: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' },
})
