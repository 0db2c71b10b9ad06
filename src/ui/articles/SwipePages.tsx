import { useLayoutEffect, useMemo, useRef, type ReactNode } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import { timing, type AnimationHandle } from '@/ui/animations/combinators'
import { keepOut } from '@/ui/lists/keep-out'
import { swallowClick } from '@/ui/lists/swallow-click'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'
import { WINDOW } from '@/ui/theme/dimensions'

type Step = -1 | 0 | 1

type Props = {
  /** The page before, the open one, the next one. A page keeps its key, and with it its state, when it moves on. */
  pages: { key: string; step: Step; content: ReactNode }[]
  /** Counts the pages that were turned; the open one stands at this place. */
  place: number
  /** How far the pages are turned: at rest the same as `place`. */
  position: Animated.Value
  onTurn: (step: Step) => void
  onDragStart?: () => void
  onDragEnd?: () => void
}

/** So far, in parts of the window, or so fast in units a second, a page has to be drawn to be turned. */
const FAR = 0.3
const FAST = 500
const TURN_MS = 220
const SLACK = 12
/** Where there is no further page, the finger meets resistance. */
const RESISTANCE = 0.2

/** Pages side by side, turned by a finger. */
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
    // A finger that comes sooner than the page has arrived goes on from where it is.
    turning.current?.motion.stop()
    position.stopAnimation(value => {
      start.current = value
    })
    onDragStart?.()
  })
  const follow = useLatestCallback((way: number) => {
    const wanted = start.current - way / WINDOW.width
    const beyond = wanted - place
    position.setValue(has(Math.sign(beyond)) ? wanted : place + beyond * RESISTANCE)
  })
  const release = useLatestCallback((way: number, speed: number) => {
    swallowClick()
    onDragEnd?.()
    const beyond = start.current - place - way / WINDOW.width
    const isTurned = Math.abs(beyond) > FAR || (Math.abs(speed) > FAST && Math.sign(speed) !== Math.sign(beyond))
    const step = (isTurned && has(Math.sign(beyond)) ? Math.sign(beyond) : 0) as Step
    const motion = timing(position, { toValue: place + step, duration: TURN_MS })
    turning.current = { step, motion }
    motion.start(settle)
  })
  const pan = useMemo(
    () =>
      Gesture.Pan()
        .runOnJS(true)
        .activeOffsetX([-SLACK, SLACK])
        .failOffsetY([-SLACK, SLACK])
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

/** Each page moves by itself: a finger finds nothing outside the box that holds it. */
function Page({ place, isOpen, position, children }: PageProps) {
  const view = useRef<View>(null)
  useLayoutEffect(() => keepOut(view.current, !isOpen), [isOpen])
  const translateX = useMemo(
    () => position.interpolate({ inputRange: [place - 1, place + 1], outputRange: [WINDOW.width, -WINDOW.width] }),
    [position, place],
  )
  return (
    <Animated.View ref={view} aria-hidden={!isOpen} style={[styles.page, { transform: [{ translateX }] }]}>
      {children}
    </Animated.View>
  )
}

const styles = StyleSheet.create({ pages: { flex: 1 }, page: StyleSheet.absoluteFill })
