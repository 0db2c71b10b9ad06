import { useEffect, useEffectEvent, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { getIsConnected } from '@/core/app-status/selectors'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { openGuestAccount } from '@/features/account/state/guest-account'
import { openAccount } from '@/features/onboarding/components/open-account'
import { selectCurrentStep } from '@/features/onboarding/state/flow-selectors'
import {
  askForReviewAtStep,
  getNextRouteAction,
  navigateAfterFinishOnboardingAction,
  saveStepAction,
  signUpBeforeAction,
} from '@/features/onboarding/state/navigation'
import { trackStep } from '@/features/onboarding/state/step-events'
import type { OnboardingStep } from '@/features/onboarding/state/steps'
import { afterTransitions } from '@/platform/app-life/transitions'
import { timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import type { StepOutcome } from './step-props'

/**
 * Controls the steps and the fades between them. `isMoving`: another step follows, so this one takes no more answers.
 * `isEnding`: the last step waits for the account.
 */
export function useSteps() {
  const dispatch = useAppDispatch()
  const step = useAppSelector(selectCurrentStep)
  const isConnected = useAppSelector(getIsConnected)
  const hasAccount = useAppSelector(state => state.user.accessToken !== null)
  const [isEnding, setIsEnding] = useState(false)
  const [opacity] = useState(() => new Animated.Value(0))
  const controller = useAnimationController()
  const [isMoving, setIsMoving] = useState(false)

  const fade = (toValue: number) => controller.start(timing(opacity, { toValue, duration: 200, easing: Easing.ease }))
  const enter = useEffectEvent(async () => {
    dispatch(trackStep(step, 'open'))
    const { finished } = await fade(1)
    if (finished) setIsMoving(false)
  })
  useEffect(() => void enter(), [step])

  const begin = useEffectEvent(() => {
    if (hasAccount) dispatch(askForReviewAtStep(step))
    // Only the last step waits for it.
    else dispatch(openGuestAccount()).catch(() => undefined)
  })
  useEffect(() => begin(), [])

  const goTo = async (next: OnboardingStep) => {
    if (dispatch(signUpBeforeAction(next))) {
      // The sign-up leads to the next step. This one is seen again only if its screen could not be shown.
      afterTransitions(() => setIsMoving(false))
      return
    }
    await new Promise<void>(resolve => afterTransitions(resolve))
    const { finished } = await fade(0)
    if (finished) dispatch(saveStepAction(next))
  }

  const leave = useLatestCallback(async (from: OnboardingStep, { eventParams, isSkip }: StepOutcome = {}) => {
    // A step that was left may still call, for example when a slow request of it ends.
    if (from !== step || !isConnected || isMoving) return
    setIsMoving(true)
    const next = dispatch(getNextRouteAction(step))
    // Without an account every request of the app would fail.
    if (!next && !hasAccount) {
      setIsEnding(true)
      const isOpened = await dispatch(openAccount())
      setIsEnding(false)
      if (!isOpened) return setIsMoving(false)
    }
    dispatch(trackStep(step, isSkip ? 'skip' : 'success', eventParams))
    if (next) return goTo(next)
    trackEvent(AC.ONBOARDING, AE.ONBOARDING.finished)
    dispatch(navigateAfterFinishOnboardingAction())
  })
  return { step, opacity, isMoving, isEnding, onNext: (outcome?: StepOutcome) => leave(step, outcome) }
}
