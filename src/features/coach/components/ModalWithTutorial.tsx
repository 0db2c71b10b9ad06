import { memo, useEffect, useState, type ReactNode } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { jump, parallel, sequence, timing } from '@/ui/animations/combinators'
import { Modal } from '@/ui/dialogs/Modal'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'
import { COLORS } from '@/ui/theme/colors'
import { dh } from '@/ui/theme/dimensions'
import { Arrow, type ArrowProps } from './spotlight/Arrow'
import { Copy, type CopyProps } from './spotlight/Copy'
import { ALIGN, type Frame } from './spotlight/places'
import { useAim, type AimOptions } from './spotlight/use-aim'
import { useCrossFade } from './spotlight/use-cross-fade'
import { useFinger } from './spotlight/use-finger'
import { useOnDemand } from './spotlight/use-on-demand'
import { UNSEEN_FRAME, useSpotlight, type SpotlightCallbacks } from './spotlight/use-spotlight'

const TYPE_ARROW = {
  BETWEEN_CONTENT_AND_MODAL: 'BETWEEN_CONTENT_AND_MODAL',
  UNDER_CONTENT: 'UNDER_CONTENT',
  NONE: 'NONE',
} as const

/** Where the lit copy lies on the window, padding included; all 0 until that is known. */
export type LitFrame = Frame & { animValueShowing: Animated.Value }

export type ModalWithTutorialProps = AimOptions &
  CopyProps &
  ArrowProps &
  SpotlightCallbacks & {
    visible: boolean
    /** What the coach says about the lit thing. */
    children?: ReactNode | ((frame: LitFrame) => ReactNode)
    /** That stands free over the whole window instead of in a sheet. */
    childrenWithoutWrapper?: boolean
    typeArrow?: keyof typeof TYPE_ARROW
    fogging?: boolean
    /** False: the fog is there at once, or stays to the end, such as between two tutorials. */
    isAnimFadeInFogging?: boolean
    isAnimFadeOutFogging?: boolean
    /** Can take the place of the copy. */
    alternativeContent?: ReactNode
    showAlternativeContent?: boolean
    /** What the coach says goes with the copy. */
    hideMainWithAlternative?: boolean
  }

const STEP_MS = 400
const FOG_OPACITY = 0.6

const getHasArrow = ({ typeArrow = TYPE_ARROW.BETWEEN_CONTENT_AND_MODAL }: ModalWithTutorialProps) =>
  typeArrow === TYPE_ARROW.BETWEEN_CONTENT_AND_MODAL

/** Darkens the screen, shows one thing of it bright and live in its place, and lets the coach explain it. */
export const ModalWithTutorial = Object.assign(
  memo(function ModalWithTutorial(props: ModalWithTutorialProps) {
    // The time of the arrow passes in any case. Without one nothing covers the screen yet, and touches still count.
    const { isThere, end } = useOnDemand(props.visible, getHasArrow(props) ? 0 : STEP_MS)
    return isThere ? <Tutorial {...props} end={end} /> : null
  }),
  { ALIGN, TYPE_ARROW },
)

function Tutorial({ end, ...props }: ModalWithTutorialProps & { end: () => void }) {
  const { children, childrenWithoutWrapper = false, fogging = true, alternativeContent } = props
  const [frame, aim] = useAim(props)
  const { values, turnOn, turnOff } = useLights(props)
  const { touches, lifted } = useFinger()
  const modal = useSpotlight({ ...props, aim, turnOn, turnOff, lifted, end })

  const isAlternative = Boolean(props.showAlternativeContent && alternativeContent)
  const fade = useCrossFade(isAlternative)
  const aimAgain = useLatestCallback(() => {
    if (frame) void aim()
  })
  useEffect(() => {
    if (!isAlternative) aimAgain()
  }, [isAlternative, aimAgain])

  const { fog, arrow, content } = values
  const messageOpacity = (props.hideMainWithAlternative ?? true) ? Animated.multiply(fade.firstOpacity, content) : 1
  const layers = (
    <View style={styles.layer} {...touches}>
      {fogging ? <Animated.View style={[styles.fog, { opacity: Animated.multiply(fog, FOG_OPACITY) }]} /> : null}
      {fade.hasFirst ? (
        <Animated.View style={[styles.layer, { opacity: fade.firstOpacity }]}>
          <Copy {...props} frame={frame} animValue={content} />
          {frame && getHasArrow(props) ? <Arrow {...props} frame={frame} animValue={arrow} /> : null}
        </Animated.View>
      ) : null}
      {fade.hasSecond ? (
        <Animated.View style={[styles.layer, { opacity: Animated.multiply(fade.secondOpacity, content) }]}>
          {alternativeContent}
        </Animated.View>
      ) : null}
    </View>
  )
  return (
    <Modal
      {...modal}
      {...(childrenWithoutWrapper && UNSEEN_FRAME)}
      avoidArea={layers}
      childrenWithoutWrapper={childrenWithoutWrapper}
    >
      <Animated.View style={[childrenWithoutWrapper && styles.layer, { opacity: messageOpacity }]}>
        {typeof children === 'function' ? children({ ...(frame ?? NOWHERE), animValueShowing: content }) : children}
      </Animated.View>
    </Modal>
  )
}

const NOWHERE: Frame = { x: 0, y: 0, w: 0, h: 0 }

/** The fog, the arrow, and what is lit: each from 0 to 1. */
function useLights(props: ModalWithTutorialProps) {
  const { isAnimFadeInFogging = true, isAnimFadeOutFogging = true } = props
  const [values] = useState(() => ({
    fog: new Animated.Value(0),
    arrow: new Animated.Value(0),
    content: new Animated.Value(0),
  }))
  const run = (name: keyof typeof values, toValue: number) => timing(values[name], { toValue, duration: STEP_MS })
  const hasArrow = getHasArrow(props)
  return {
    values,
    turnOn: () =>
      sequence([
        !isAnimFadeInFogging && jump(values.fog, 1),
        hasArrow && run('arrow', 1),
        parallel([run('content', 1), run('fog', 1)]),
      ]),
    turnOff: () =>
      sequence([parallel([run('content', 0), isAnimFadeOutFogging && run('fog', 0)]), hasArrow && run('arrow', 0)]),
  }
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  fog: {
    ...StyleSheet.absoluteFill,
    // Also behind the round corners of a sheet.
    bottom: dh(-25),
    backgroundColor: COLORS.DARK_TAUPE,
    pointerEvents: 'none',
  },
})
