import { useRef, useState, type ReactNode } from 'react'
import { Animated, StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native'
import { timing } from '@/ui/animations/combinators'
import { Modal } from '@/ui/dialogs/Modal'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { BOTTOM_OFFSET, dw, HEADER_OFFSET, WINDOW } from '@/ui/theme/dimensions'
import { useGettingSize } from '@/ui/theme/use-getting-size'
import { bringIntoView } from './spotlight/bring-into-view'
import { measureView, type Measure } from './spotlight/measure'
import { keepInside, type Frame } from './spotlight/places'
import { useOnDemand } from './spotlight/use-on-demand'
import { useSpotlight } from './spotlight/use-spotlight'

type LightProps = {
  visible: boolean
  /** Scrolls the screen that holds the children. */
  scrollTo?: (point: { y: number }) => void
  /** What covers the lower edge of the window, such as the tab bar. */
  overScroll?: number
  /** Draws the message. `animValue` runs from 0 to 1 as the light comes, and back as it goes. */
  messageRender: (message: { animValue: Animated.Value }) => ReactNode
  /** Above or below the children. */
  messagePosition: 'top' | 'bottom'
  /** The gap between the two; below 0 they overlap. */
  messageOffset?: number
  /** The light has gone out. */
  onHide?: () => void
}

type Props = LightProps & { children: ReactNode; style?: StyleProp<ViewStyle> }

/**
 * A spotlight on a part of a screen that is too large or too lively to be drawn twice: there the fog has a hole.
 * Nothing can be pressed but what the message offers.
 */
export function TutorialNode({ children, style, ...light }: Props) {
  const part = useRef<View>(null)
  const { isThere, end } = useOnDemand(light.visible, 0)
  return (
    <View ref={part} collapsable={false} style={[styles.part, style]}>
      {children}
      {isThere ? <Light {...light} measure={() => measureView(part.current)} end={end} /> : null}
    </View>
  )
}

function Light(props: LightProps & { measure: Measure; end: () => void }) {
  const { visible, end, measure, scrollTo, overScroll = 0, messagePosition, messageOffset = 0 } = props
  const windowHeight = useWindowDimensions().height
  const [hole, setHole] = useState<Frame | null>(null)
  const [animValue] = useState(() => new Animated.Value(0))
  const { height, handleLayout } = useGettingSize()

  const run = (toValue: number) => timing(animValue, { toValue, duration: DURATION_MS })
  const modal = useSpotlight({
    ...{ visible, end },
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
          <Animated.View style={[styles.fog, leaveFree(hole), { opacity: animValue }]} />
          <View onLayout={handleLayout} style={[styles.message, placeMessage(hole, height ?? 0)]}>
            {props.messageRender({ animValue })}
          </View>
        </View>
      ) : null}
    </Modal>
  )
}

const DURATION_MS = 600
const FOG_WIDTH = Math.max(WINDOW.width, WINDOW.height)

/** The fog is a border around the hole, wide enough for every place on the window. */
const leaveFree = ({ x, y, w, h }: Frame) => ({
  left: x - FOG_WIDTH,
  top: y - FOG_WIDTH,
  width: w + 2 * FOG_WIDTH,
  height: h + 2 * FOG_WIDTH,
})

const styles = StyleSheet.create({
  part: { pointerEvents: 'box-none' },
  window: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'box-none' },
  fog: {
    position: 'absolute',
    borderWidth: FOG_WIDTH,
    borderRadius: FOG_WIDTH + dw(15),
    borderColor: getColorAlpha(COLORS.DARK_TAUPE, 0.55),
    pointerEvents: 'none',
  },
  message: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' },
})
