import { useEffect, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { AnimationController } from '@/ui/animations/animation-controller'
import { parallel, sequence, timing, type AnimationHandle, type EndResult } from '@/ui/animations/combinators'

const DEFAULTS = {
  duration: 500,
  /** Each of these two takes `duration` when it is missing. */
  durationFadeIn: 0,
  durationFadeOut: 0,
  durationFooter: 350,
  durationHeader: 400,
  easingPage: Easing.ease,
  easingOther: Easing.ease,
  /** Of the header's background: while the page stands at its top, and once it is scrolled. */
  headerOpacity: { start: 0, end: 1 },
  /** Leave by running the way in backwards. */
  reverseFadeIn: false,
}
export type FadeOptions = Partial<typeof DEFAULTS>

export type FadeCallbacks = {
  /** Switch to the next page here; what this answers with is waited for. */
  finishFadeOut?: (result: EndResult) => unknown
  /** The page is there, its buttons are about to come. */
  startAnimFooter?: () => void
  finishFadeIn?: (result: EndResult) => void
}

/** Moves the values with which a page, its buttons and the header's background come and go. */
export class AnimationPagesController {
  /** From 0, hidden, to 1, shown. */
  readonly animValuePage: Animated.Value
  /** From 1, shown, to 0, gone. */
  readonly animValuePageFadeOut = new Animated.Value(1)
  /** 0 hidden, 1 shown, 2 gone again. */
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

  /** Out, then in again, unless another run has begun meanwhile. */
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

  /** A level that the page names as 0 stays where it is. */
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

/** A screen's own controller; what still runs when the screen goes is stopped. */
export function useAnimationPagesController(initPageValue = 0): AnimationPagesController {
  const [controller] = useState(() => new AnimationPagesController(initPageValue))
  useEffect(() => controller.stopAll, [controller])
  return controller
}
