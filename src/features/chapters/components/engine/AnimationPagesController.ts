import { useEffect, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { AnimationController } from '@/ui/animations/animation-controller'
import { parallel, sequence, timing, type AnimationHandle, type EndResult } from '@/ui/animations/combinators'

const DEFAULTS = {
  duration: 500,
  /** The default of both is `duration`. */
  durationFadeIn: 0,
  durationFadeOut: 0,
  durationFooter: 350,
  durationHeader: 400,
  easingPage: Easing.ease,
  easingOther: Easing.ease,
  /** Opacity of the header's background at the top of the page and when scrolled. */
  headerOpacity: { start: 0, end: 1 },
  /** Fades out by reversing the entrance animation. */
  reverseFadeIn: false,
}
type FadeOptions = Partial<typeof DEFAULTS>

type FadeCallbacks = {
  /** Switch to the next page here. A returned promise is awaited. */
  finishFadeOut?: (result: EndResult) => unknown
  /** Called after the page has appeared, before its buttons do. */
  startAnimFooter?: () => void
  finishFadeIn?: (result: EndResult) => void
}

/** Animates a page, its buttons and the header's background when pages change. */
export class AnimationPagesController {
  /** Entrance of the page: 0 hidden, 1 shown. */
  readonly animValuePage: Animated.Value
  /** Exit of the page: 1 shown, 0 hidden. */
  readonly animValuePageFadeOut = new Animated.Value(1)
  /** The buttons: 0 hidden, 1 shown, 2 hidden again. */
  readonly animValueFooter = new Animated.Value(0)
  readonly animValueHeaderOpacityStart = new Animated.Value(0)
  readonly animValueHeaderOpacityEnd = new Animated.Value(0)

  private readonly controller = new AnimationController()

  constructor(initPageValue = 0) {
    this.animValuePage = new Animated.Value(initPageValue)
  }

  fadeInAnimation = async (options?: FadeOptions | null, callbacks?: FadeCallbacks | null) => {
    this.resetValues()
    const result = await this.controller.start(this.fadeIn({ ...DEFAULTS, ...options }, callbacks ?? {}))
    callbacks?.finishFadeIn?.(result)
    return result
  }

  fadeOutAnimation = async (options?: FadeOptions | null, callbacks?: FadeCallbacks | null) => {
    const result = await this.controller.start(this.fadeOut({ ...DEFAULTS, ...options }))
    await callbacks?.finishFadeOut?.(result)
    return result
  }

  /** Fades out and then in, unless another animation has started meanwhile. */
  fadeAnimation = async (options?: FadeOptions | null, callbacks?: FadeCallbacks | null) => {
    const { finished } = await this.fadeOutAnimation(options, callbacks)
    return finished ? this.fadeInAnimation(options, callbacks) : { finished }
  }

  stopAll = () => this.controller.stopAll()

  private resetValues() {
    this.animValuePage.setValue(0)
    this.animValueFooter.setValue(0)
    this.animValuePageFadeOut.setValue(1)
  }

  private fadeIn(options: typeof DEFAULTS, { startAnimFooter }: FadeCallbacks) {
    const { durationFadeIn, duration, durationFooter, easingPage, easingOther, headerOpacity } = options
    return parallel([
      sequence([
        timing(this.animValuePage, { toValue: 1, duration: durationFadeIn || duration, easing: easingPage }),
        startAnimFooter && call(startAnimFooter),
        timing(this.animValueFooter, { toValue: 1, duration: durationFooter, easing: easingOther }),
      ]),
      ...this.moveHeader(options, headerOpacity),
    ])
  }

  private fadeOut(options: typeof DEFAULTS) {
    const { durationFadeOut, duration, durationFooter, easingPage, easingOther, reverseFadeIn } = options
    const page = reverseFadeIn ? this.animValuePage : this.animValuePageFadeOut
    return parallel([
      timing(page, { toValue: 0, duration: durationFadeOut || duration, easing: easingPage }),
      timing(this.animValueFooter, { toValue: 2, duration: durationFooter, easing: easingOther }),
      ...this.moveHeader(options, { start: 0, end: 0 }),
    ])
  }

  /** Values of 0 aren't animated. */
  private moveHeader({ headerOpacity, durationHeader, easingOther }: typeof DEFAULTS, to: typeof headerOpacity) {
    const move = (value: Animated.Value, toValue: number) =>
      timing(value, { toValue, duration: durationHeader, easing: easingOther })
    return [
      headerOpacity.start !== 0 && move(this.animValueHeaderOpacityStart, to.start),
      headerOpacity.end !== 0 && move(this.animValueHeaderOpacityEnd, to.end),
    ]
  }
}

const call = (step: () => void): AnimationHandle => ({
  start(onEnd) {
    step()
    onEnd?.({ finished: true })
  },
  stop() {},
})

/** Creates a controller for a screen and stops its animations on unmount. */
export function useAnimationPagesController(initPageValue = 0): AnimationPagesController {
  const [controller] = useState(() => new AnimationPagesController(initPageValue))
  useEffect(() => controller.stopAll, [controller])
  return controller
}
