import { Animated, Easing } from 'react-native'
import { timing } from '@/ui/animations/combinators'

/** The shortest time that a slide stays after it was paused. */
const MIN_REMAINING_MS = 1000

/** The timer of a slide. After a pause it continues with the remaining time. */
export class SlideTimer {
  /** The elapsed fraction of the time, from 0 to 1. */
  readonly progress = new Animated.Value(0)
  private animation: ReturnType<typeof timing> | null = null
  private startedAt = 0
  /** Remaining time in milliseconds; null before the slide has started. */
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
      duration: Math.max(this.rest, MIN_REMAINING_MS),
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
