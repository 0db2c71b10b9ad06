/*
 * Runs the pledge step. The hold button calls `grow` and `shrink` from `usePledge`, which move one
 * progress value up or down; the flower draws that value and the drops follow `isHeld`. When
 * growth reaches the end, the pledge is accepted: the button locks, the phone may vibrate, and the
 * step ends after a short delay. The close button ends the same step at once, without a pledge.
 */
import { useEffect, useRef, useState } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { useStore } from 'react-redux'
import type { AppState } from '@/app/store/state'
import { getIsVibrationOff } from '@/core/settings/slice'
import { firstSessionFlowManager } from '@/features/onboarding/state/first-session-flow-manager'
import { FIRST_SESSION_FLOW_STEPS } from '@/features/onboarding/state/first-session-steps'
import type { VectorData } from '@/platform/vector-animation/types'
import { Vector } from '@/platform/vector-animation/Vector'
import { timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { CloseButton } from '@/ui/buttons/CloseButton'
import { HAPTICS, vibrate } from '@/ui/buttons/haptics'
import type { Picture } from '@/ui/pictures/images'
import { ScreenFrame } from '@/ui/screens/ScreenFrame'
import { useNoWayBack } from '@/ui/screens/use-no-way-back'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { ButtonComponent } from './ButtonComponent'
import { DropsComponent } from './DropsComponent'
import { TextPromiseComponent } from './TextPromiseComponent'

const BACKGROUND = require('./bg.webp') as Picture
const FLOWER: VectorData = require('../../../../../assets/animations/flower.json')

/** Duration of growing and shrinking, from any state. */
const HOLD_MS = 4000
/**
 * Leaves the grown flower and the finished button on screen for two seconds before the step ends.
 */
const FINISH_DELAY_MS = 2000

/**
 * Shared by the close button and the finish timer. `void` marks that nobody waits for the promise.
 */
const endStep = () => void firstSessionFlowManager.finishCurrStep(FIRST_SESSION_FLOW_STEPS.PROMISE)

/** The pledge to care for the first habit: a flower grows while the button is held. */
export function PromiseScreenComponent() {
  const pledge = usePledge()
  useNoWayBack()
  return (
    <ScreenFrame background={BACKGROUND} color={COLORS.WHITE} header={null}>
      <CloseButton onPress={endStep} style={styles.close} />
      <View style={styles.page}>
        <TextPromiseComponent />
        <View style={styles.flower}>
          <Vector source={FLOWER} progress={pledge.progress} style={styles.picture} />
          <DropsComponent isFalling={pledge.isHeld} />
        </View>
        <ButtonComponent isFinished={pledge.isFinished} onPressIn={pledge.grow} onPressOut={pledge.shrink} />
      </View>
    </ScreenFrame>
  )
}

/**
 * Keeps the state of the pledge: `progress` for the drawing, `isHeld` for the drops and
 * `isFinished` as a one-way lock. Nothing sets `isFinished` back to false, so a pledge can be
 * accepted once per mount.
 */
function usePledge() {
  const store = useStore<AppState>()
  const controller = useAnimationController()
  const [progress] = useState(() => new Animated.Value(0))
  const [isHeld, setIsHeld] = useState(false)
  const [isFinished, setIsFinished] = useState(false)
  const finishTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  // Closing the screen within the two seconds must cancel the timer, or the step would be ended a
  // second time.
  useEffect(() => () => clearTimeout(finishTimer.current), [])

  // The duration is the same for any distance. Released after 1 s, the flower is at 0.25 and takes
  // 4 s to shrink to 0; pressed again at 0.25, it needs another full 4 s to reach 1.
  const run = (toValue: number) =>
    // Vector animations don't support the native driver.
    controller.start(timing(progress, { toValue, duration: HOLD_MS, easing: Easing.linear, useNativeDriver: false }))

  // Stops the drops first, since the finger may still be down and no release has cleared `isHeld`.
  // The vibration setting is read from the store at this moment, so the screen doesn't re-render
  // when it changes.
  const accept = () => {
    setIsHeld(false)
    setIsFinished(true)
    // This vibration isn't touch feedback, so the system setting for that doesn't apply.
    if (!getIsVibrationOff(store.getState())) vibrate(HAPTICS.IMPACT_HEAVY, { obeysSystem: false })
    finishTimer.current = setTimeout(endStep, FINISH_DELAY_MS)
  }

  return {
    progress,
    isHeld,
    isFinished,
    // Waits for the growth to end. A release starts the shrinking on the same value, which
    // interrupts this run: `finished` is then false and nothing is accepted.
    async grow() {
      if (isFinished) return
      setIsHeld(true)
      const { finished } = await run(1)
      if (finished) accept()
    },
    shrink() {
      // Lifting the finger after the pledge was accepted must not shrink the flower again.
      if (isFinished) return
      setIsHeld(false)
      // The result is ignored, because reaching 0 has no consequence: the next press simply grows
      // from wherever the value stands.
      void run(0)
    },
  }
}

/**
 * The close button is placed over the page and comes before it in the tree, so it needs the
 * `zIndex` to stay on top. The flower may shrink on low screens, while its drawing fills whatever
 * is left.
 */
const styles = StyleSheet.create({
  close: { position: 'absolute', top: dw(5), right: dw(5), zIndex: 1, marginRight: 0 },
  page: { flex: 1, alignItems: 'center', justifyContent: 'space-between', paddingTop: dw(80), paddingBottom: dw(45) },
  flower: { width: dw(255), height: dw(225), flexShrink: 1 },
  picture: { width: '100%', height: '100%' },
})
