/*
 * Plays the greeting in two stages and keeps the button's lock. The first effect runs the opening,
 * and once that has finished and the data is loaded, the second fades in the button and unlocks
 * it. If loading ends after 1 s the button still waits for the 3 s opening; if it takes 5 s, the
 * button comes then.
 */
import { useCallback, useEffect, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { AE } from '@/core/analytics/names'
import { timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { trackSplash } from './track-splash'

const { anim_logo, anim_btn, btn } = AE.SPLASH

/** Runs the animations of the greeting. The button appears after the messages and once the start has finished. */
export function useGreeting(isShown: boolean, isLoaded: boolean) {
  const [progress] = useState(() => new Animated.Value(0))
  const [buttonOpacity] = useState(() => new Animated.Value(0))
  const [startAnimationCompleted, setStartAnimationCompleted] = useState(false)
  const [isNavigationDisabled, setIsNavigationDisabled] = useState(true)
  const controller = useAnimationController()

  const lock = useCallback(
    (value: boolean) => {
      // Without a greeting there is no button, so neither the state nor the events may change.
      if (!isShown) return
      setIsNavigationDisabled(value)
      trackSplash(value ? btn.lock : btn.unlock)
    },
    [isShown],
  )

  useEffect(() => {
    if (!isShown) return
    trackSplash(anim_logo.start, { onboarding: true })
    const opening = timing(progress, { toValue: 1, duration: 3000, easing: Easing.linear })
    void controller.start(opening).then(({ finished }) => {
      trackSplash(anim_logo.finish, { onboarding: true, finished })
      // An interrupted opening gives false here, which keeps the button locked.
      setStartAnimationCompleted(finished)
    })
  }, [controller, isShown, progress])

  const isReady = startAnimationCompleted && isLoaded
  useEffect(() => {
    if (!isReady) return
    trackSplash(anim_btn.start)
    const fade = timing(buttonOpacity, { toValue: 1, duration: 300, easing: Easing.ease })
    void controller.start(fade, 'button').then(({ finished }) => trackSplash(anim_btn.finish, { finished }))
    // Unlocks as the fade begins, without waiting for its 300 ms.
    lock(false)
  }, [buttonOpacity, controller, isReady, lock])

  return { progress, buttonOpacity, isNavigationDisabled, lock }
}
