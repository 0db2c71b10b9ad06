import { Easing, type Animated } from 'react-native'
import { drawLastStep, drawStep, isWhole, onNewView, startFilm, type Film, type OpenValue } from './film.web'

export type Movement = Animated.TimingAnimationConfig & { toValue: number }

type OnEnd = (result: Animated.EndResult) => void
/** A movement as the toolkit wants it. */
type Way = { start: (from: number, draw: (value: number) => void, onEnd: OnEnd) => void; stop: () => void }
type Movable = OpenValue & { animate: (way: Way, onEnd?: OnEnd) => void }

/**
 * Sends a value on its way. As on phones, places and fadings move beside the scripts: the browser gets a film of the
 * whole way. The script goes along only while something else hangs on the value.
 */
export const moveValue = (value: Animated.Value, movement: Movement) => ({
  start: (onEnd?: OnEnd) => (value as Movable).animate(planWay(value as Movable, movement), onEnd),
  stop: () => value.stopAnimation(),
})

const EASE = Easing.inOut(Easing.ease)

function planWay(value: OpenValue, { toValue, duration = 500, delay = 0, easing = EASE }: Movement): Way {
  let stop = () => {}

  const start: Way['start'] = (from, draw, onEnd) => {
    // A screen that comes in sends many values to where they are. That takes its time, but nothing moves.
    const isStill = from === toValue
    const at = (part: number) => from + (toValue - from) * easing(part)
    let startedAt = 0
    let film: Film | undefined
    let forget = () => {}

    function begin() {
      startedAt = performance.now()
      if (!duration) end(true)
      else forget = isStill ? wait(duration, () => end(true)) : waitForFrame(follow)
    }

    function follow() {
      forget()
      const part = (performance.now() - startedAt) / duration
      if (part >= 1) return end(true)
      film ??= startFilm(value, { at, duration }, part)
      if (!isWhole(film, value)) {
        drawStep(film, () => draw(at(part)))
        forget = waitForFrame(follow)
      } else {
        const forgetEnd = wait(duration * (1 - part), follow)
        const forgetChange = onNewView(follow)
        forget = () => (forgetEnd(), forgetChange())
      }
    }

    function end(finished: boolean) {
      forget()
      const last = finished ? 1 : Math.min(1, (performance.now() - startedAt) / duration)
      if (!isStill && (finished || film)) drawLastStep(film, () => draw(at(last)))
      onEnd({ finished })
    }
    stop = () => end(false)
    if (delay) forget = wait(delay, begin)
    else begin()
  }
  return { start, stop: () => stop() }
}

function wait(ms: number, go: () => void) {
  // Timers drop what is less than a millisecond, and would come too early.
  const timer = setTimeout(go, Math.ceil(ms))
  return () => clearTimeout(timer)
}

function waitForFrame(go: () => void) {
  const frame = requestAnimationFrame(go)
  return () => cancelAnimationFrame(frame)
}
