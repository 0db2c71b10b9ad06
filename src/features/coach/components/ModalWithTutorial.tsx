/*
 * Shows a dimmed backdrop, a copy of one view above it and the coach's message in a modal. The
 * outer component decides whether anything is mounted. The inner one measures the view's frame and
 * hands `useSpotlight` the functions that aim the light and fade it in and out. One animated
 * value, `light`, ties the layers together, and a second pair of opacities fades between the copy
 * and the alternative content.
 */
import { memo, useEffect, useState, type ReactNode } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { timing } from '@/ui/animations/combinators'
import { Modal } from '@/ui/dialogs/Modal'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { COLORS } from '@/ui/theme/colors'
import { Copy, type CopyLook } from './spotlight/Copy'
import type { Frame } from './spotlight/places'
import { useHighlightPosition, type AimOptions } from './spotlight/use-highlight-position'
import { useCrossFade } from './spotlight/use-cross-fade'
import { useTouchTracking } from './spotlight/use-touch-tracking'
import { useOnDemand } from './spotlight/use-on-demand'
import { useSpotlight, type SpotlightCallbacks } from './spotlight/use-spotlight'

/** Position of the highlighted copy in the window, including its padding; all 0 until it is measured. */
export type HighlightFrame = Frame & { animValueShowing: Animated.Value }

export type ModalWithTutorialProps = AimOptions &
  CopyLook &
  SpotlightCallbacks & {
    visible: boolean
    /** Renders a copy of the highlighted view. */
    renderContent: () => ReactNode
    /** The coach's message. */
    children?: ReactNode | ((frame: HighlightFrame) => ReactNode)
    /** Can replace the copy, and also the message unless `hideMainWithAlternative` is false. */
    alternativeContent?: ReactNode
    /**
     * Has an effect only if `alternativeContent` is there too; otherwise the copy stays.
     */
    showAlternativeContent?: boolean
    hideMainWithAlternative?: boolean
  }

/**
 * Serves as both the mounting delay and the length of each fade.
 */
const STEP_MS = 400
/**
 * Scales `light` for the backdrop: with `light` at 0.5 its opacity is 0.3, and at 1 it is 0.6.
 */
const OVERLAY_OPACITY = 0.6

/** Dims the screen except for one view, which stays interactive while the coach explains it. */
export const ModalWithTutorial = memo(function ModalWithTutorial(props: ModalWithTutorialProps) {
  // Mounted after a delay, in which the screen still takes touches.
  const { isMounted, end } = useOnDemand(props.visible, STEP_MS)
  // Unmounting drops the state of `Tutorial`, so each showing starts dark and without a frame.
  return isMounted ? <Tutorial {...props} end={end} /> : null
})

function Tutorial({ end, ...props }: ModalWithTutorialProps & { end: () => void }) {
  const { children, renderContent, alternativeContent, hideMainWithAlternative = true } = props
  const [frame, aim] = useHighlightPosition(props)
  // Created once by the state initialiser. A new value on each render would cut the running fade
  // off from the views.
  const [light] = useState(() => new Animated.Value(0))
  const { touches, lifted } = useTouchTracking()
  const fadeTo = (toValue: number) => timing(light, { toValue, duration: STEP_MS })
  // The spread comes first, so that the functions made here win over props of the same name.
  const modal = useSpotlight({ ...props, aim, turnOn: () => fadeTo(1), turnOff: () => fadeTo(0), lifted, end })

  const isAlternative = Boolean(props.showAlternativeContent && alternativeContent)
  const fade = useCrossFade(isAlternative)
  // Without a frame there is nothing to correct yet, so the effect's first run on mounting doesn't
  // aim.
  const aimAgain = useLatestCallback(() => {
    if (frame) void aim()
  })
  // When the copy returns after the alternative, its place is measured again, since the screen may
  // have moved meanwhile. The stable callback keeps a new frame from setting off this effect.
  useEffect(() => {
    if (!isAlternative) aimAgain()
  }, [isAlternative, aimAgain])

  // Later children lie on top, so the backdrop must stay first or it would dim the copy.
  const layers = (
    <View style={styles.layer} {...touches}>
      <Animated.View style={[styles.backdrop, { opacity: Animated.multiply(light, OVERLAY_OPACITY) }]} />
      {fade.hasFirst ? (
        <Animated.View style={[styles.layer, { opacity: fade.firstOpacity }]}>
          <Copy {...props} frame={frame} light={light}>
            {renderContent()}
          </Copy>
        </Animated.View>
      ) : null}
      {fade.hasSecond ? (
        <Animated.View style={[styles.layer, { opacity: Animated.multiply(fade.secondOpacity, light) }]}>
          {alternativeContent}
        </Animated.View>
      ) : null}
    </View>
  )
  // Both fades count: halfway to the alternative with full light, the message is at 0.5 * 1. If it
  // stays beside the alternative, its opacity is a fixed 1, and a function child can fade itself
  // with `animValueShowing`.
  const opacity = hideMainWithAlternative ? Animated.multiply(fade.firstOpacity, light) : 1
  const message =
    typeof children === 'function' ? children({ ...(frame ?? NOWHERE), animValueShowing: light }) : children
  return (
    <Modal {...modal} avoidArea={layers}>
      <Animated.View style={[styles.layer, { opacity }]}>
        {fade.hasFirst || !hideMainWithAlternative ? message : null}
      </Animated.View>
    </Modal>
  )
}

/**
 * Lets a function child compute its layout before the first measurement without a null check.
 */
const NOWHERE: Frame = { x: 0, y: 0, w: 0, h: 0 }

/**
 * Full-screen layers use `box-none`, so that their empty areas don't catch touches meant for what
 * lies below.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.DARK_TAUPE, pointerEvents: 'none' },
})
