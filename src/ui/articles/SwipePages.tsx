import { useContext, useMemo, useRef, type ReactNode } from 'react'
import { StyleSheet, View, type Animated } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import { HideableView } from '@/ui/animations/HideableView'
import { timing, type AnimationHandle } from '@/ui/animations/combinators'
import { ignoreNextClick, preventFling } from '@/ui/lists/ignore-click'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { HeadingContext } from '@/ui/text/Heading'
import { WINDOW } from '@/ui/theme/dimensions'

type Step = -1 | 0 | 1

type Props = {
  /**
   * The previous, the current and the next page. A page keeps its key, and with it its state, when its `step` changes.
   */
  pages: { key: string; step: Step; content: ReactNode }[]
  /** The position of the current page. Each turned page adds or subtracts 1. */
  place: number
  /** The animated position: equal to `place` unless the pages are moving. */
  position: Animated.Value
  onTurn: (step: Step) => void
  onDragStart?: () => void
  onDragEnd?: () => void
}

/** A page turns if it is dragged by this part of the window's width, or at this speed in units per second. */
const MIN_DISTANCE = 0.3
const MIN_SPEED = 500
const TURN_MS = 220
const ACTIVATION_DISTANCE = 12
/** At the first and the last page only this part of the finger's movement counts. */
const RESISTANCE = 0.2

/** Pages side by side that are turned by swiping. */
export function SwipePages({ pages, place, position, onTurn, onDragStart, onDragEnd }: Props) {
  const turning = useRef<{ step: Step; motion: AnimationHandle } | null>(null)
  const start = useRef(place)
  const has = (step: number) => pages.some(page => page.step === step)

  const settle = () => {
    const step = turning.current?.step ?? 0
    turning.current = null
    if (step) onTurn(step)
  }
  const begin = useLatestCallback(() => {
    preventFling()
    // If the last page is still moving, the finger takes it from its current position.
    turning.current?.motion.stop()
    position.stopAnimation(value => {
      start.current = value
    })
    onDragStart?.()
  })
  const follow = useLatestCallback((distance: number) => {
    const wanted = start.current - distance / WINDOW.width
    const beyond = wanted - place
    position.setValue(has(Math.sign(beyond)) ? wanted : place + beyond * RESISTANCE)
  })
  const release = useLatestCallback((distance: number, speed: number) => {
    ignoreNextClick()
    onDragEnd?.()
    const beyond = start.current - place - distance / WINDOW.width
    const isTurned =
      Math.abs(beyond) > MIN_DISTANCE || (Math.abs(speed) > MIN_SPEED && Math.sign(speed) !== Math.sign(beyond))
    const step = (isTurned && has(Math.sign(beyond)) ? Math.sign(beyond) : 0) as Step
    const motion = timing(position, { toValue: place + step, duration: TURN_MS })
    turning.current = { step, motion }
    motion.start(settle)
  })
  const pan = useMemo(
    () =>
      Gesture.Pan()
        .runOnJS(true)
        .activeOffsetX([-ACTIVATION_DISTANCE, ACTIVATION_DISTANCE])
        .failOffsetY([-ACTIVATION_DISTANCE, ACTIVATION_DISTANCE])
        .onStart(begin)
        .onUpdate(event => follow(event.translationX))
        .onEnd(event => release(event.translationX, event.velocityX)),
    [begin, follow, release],
  )
  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <View style={styles.pages}>
        {pages.map(({ key, step, content }) => (
          <Page key={key} place={place + step} isOpen={step === 0} position={position}>
            {content}
          </Page>
        ))}
      </View>
    </GestureDetector>
  )
}

type PageProps = { place: number; isOpen: boolean; position: Animated.Value; children: ReactNode }

/** Each page is moved on its own, because views outside the bounds of their parent get no touches. */
function Page({ place, isOpen, position, children }: PageProps) {
  const translateX = useMemo(
    () => position.interpolate({ inputRange: [place - 1, place + 1], outputRange: [WINDOW.width, -WINDOW.width] }),
    [position, place],
  )
  const registerHeading = useContext(HeadingContext)
  return (
    <HideableView isHidden={!isOpen} style={[styles.page, { transform: [{ translateX }] }]}>
      <HeadingContext value={isOpen ? registerHeading : undefined}>{children}</HeadingContext>
    </HideableView>
  )
}

const styles = StyleSheet.create({ pages: { flex: 1 }, page: StyleSheet.absoluteFill })
