import { Animated, Easing } from 'react-native'
import { timing } from '@/ui/animations/combinators'

/** Whoever holds a story just before its slide ends still sees the rest of it. */
const LEAST_REST = 1000

/** Runs the time of one slide. It can be held, and then goes on with the time that is left. */
export class SlideTimer {
  /** How much of the time has run, from 0 to 1. */
  readonly progress = new Animated.Value(0)
  private animation: ReturnType<typeof timing> | null = null
  private startedAt = 0
  /** In milliseconds; null before the slide has begun. */
  private rest: number | null = null

  constructor(private readonly onEnd: () => void) {}

  run(duration: number) {
    if (this.animation) return
    if (this.rest === null) {
      this.rest = duration
      this.progress.setValue(0)
    }
    this.startedAt = Date.now()
    const animation = timing(this.progress, {
      toValue: 1,
      duration: Math.max(this.rest, LEAST_REST),
      easing: Easing.linear,
    })
    this.animation = animation
    animation.start(({ finished }) => {
      if (!finished || this.animation !== animation) return
      this.animation = null
      this.rest = null
      this.onEnd()
    })
  }

  hold() {
    if (!this.animation || this.rest === null) return
    this.rest -= Date.now() - this.startedAt
    this.stop()
  }

  reset() {
    this.stop()
    this.rest = null
    this.progress.setValue(0)
  }

  private stop() {
    const running = this.animation
    this.animation = null
    running?.stop()
  }
}
