/*
 * Shows a drawing that stands still until the button is pressed, then plays it once and asks for
 * the next page. lightUp drives the drawing, the sound and the hiding of the button together, and
 * puts them back if the move fails. With reduced motion, the finished drawing fades in over the
 * still one instead.
 */
import { useState } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { Vector } from '@/platform/vector-animation/Vector'
import type { VectorData } from '@/platform/vector-animation/types'
import { between } from '@/ui/animations/between'
import { parallel, timing } from '@/ui/animations/combinators'
import { useReducedMotion } from '@/ui/animations/reduced-motion'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { useSound } from '@/ui/players/use-sound'
import { dw, HEADER_HEIGHT, HEADER_OFFSET } from '@/ui/theme/dimensions'
import { Buttons } from '../../../components/page-buttons/Buttons'
import type { PageProps } from './page-props'
import { PaperEdge } from './PaperEdge'

/**
 * Used for both the light value and the drawing, so lightUp goes on when the drawing has finished.
 */
const LIGHT_UP_MS = 3000
const HIDE_BUTTON_MS = 500

/** A page with an animation that plays when the button is pressed. The next page follows. */
export function AnimationPage(props: PageProps<'animation'>) {
  const { data, extraData, animValue, animValueButton, button, backgroundColor, disabledButtons, onNext, onSkip } =
    props
  const controller = useAnimationController()
  const [light] = useState(() => new Animated.Value(0))
  const [hideButton] = useState(() => new Animated.Value(0))
  // Adds the hiding to the page's own button animation, so either can move the button without
  // overwriting the other. Kept in state so that the sum is created once.
  const [buttonValue] = useState(() => Animated.add(animValueButton, hideButton))
  const [isLighting, setIsLighting] = useState(false)
  const [attempt, setAttempt] = useState(1)
  const playSound = useSound(data.content.audio)

  async function lightUp() {
    // Lets the drawing run and disables the buttons, so a second press can't start it again.
    setIsLighting(true)
    playSound()
    const { finished } = await controller.start(
      parallel([
        timing(light, { toValue: 1, duration: LIGHT_UP_MS }),
        timing(hideButton, { toValue: 1, duration: HIDE_BUTTON_MS, easing: Easing.ease }),
      ]),
    )
    // If it was stopped, the page has unmounted.
    if (!finished || (await onNext())) return
    // The move didn't succeed, so the page goes back to its start and the button can be pressed
    // again.
    light.setValue(0)
    hideButton.setValue(0)
    setIsLighting(false)
    // The new key remounts the drawing, which then plays from its beginning.
    setAttempt(attempt + 1)
  }

  const opacity = between(animValue, 0, 0.7)
  const scale = between(animValue, 0, 1, 1.1, 1)
  return (
    <>
      <Animated.View style={[styles.picture, { opacity, transform: [{ scale }] }]}>
        {extraData && (
          <Drawing key={attempt} source={extraData.source as VectorData} light={light} isPlaying={isLighting} />
        )}
      </Animated.View>
      <Buttons
        button={button}
        colorGradient={backgroundColor}
        animValue={buttonValue}
        disabled={disabledButtons || isLighting}
        onNext={lightUp}
        onSkip={onSkip}
      />
    </>
  )
}

type DrawingProps = { source: VectorData; light: Animated.Value; isPlaying: boolean }

/** As wide as the screen. What is longer than the screen is cut off. */
function Drawing({ source, light, isPlaying }: DrawingProps) {
  const isStill = useReducedMotion()
  // Keeps the proportions of the source: if dw(375) is 375, a drawing of 750 by 1500 becomes 750
  // high.
  const size = { width: dw(375), height: (dw(375) * Number(source.h)) / Number(source.w) }
  return (
    <View style={styles.drawing}>
      <Vector source={source} duration={LIGHT_UP_MS} isPaused={isStill || !isPlaying} style={size} />
      {isStill && (
        <Animated.View style={[styles.drawing, { opacity: light }]}>
          <Vector source={source} progress={1} style={size} />
        </Animated.View>
      )}
      <PaperEdge />
    </View>
  )
}

/**
 * The negative margin pulls the picture up behind the header.
 */
const styles = StyleSheet.create({
  picture: { flexGrow: 1, overflow: 'hidden', marginTop: -HEADER_HEIGHT - HEADER_OFFSET },
  drawing: { position: 'absolute', top: 0, left: 0 },
})
