import { StyleSheet } from 'react-native'
import type { SharedElementEntry } from '@/core/navigation/shared-elements'
import { isMotionReduced } from '@/ui/animations/reduced-motion'
import { WINDOW } from '@/ui/theme/dimensions'
import { Copy, type CopyProps } from './Copy'
import { showFlight } from './flight-layer'
import { screenElements, type Frame, type ScreenElements, type SharedPart } from './screen-elements'
import { getTravel } from './travel'

/** The elements of both screens that belong together. One may be missing. `entries` are those that name this pair. */
type Pair = { upper?: SharedPart; lower?: SharedPart; upperId: string; lowerId: string; entries: SharedElementEntry[] }
type Drawn = Omit<CopyProps, 'progress'>

type Options = {
  /** Route keys of the two screens. The upper one opens or closes. */
  upper: string
  lower: string
  /** `id` is that of the upper screen's element, `otherId` that of the lower one's. */
  entries: SharedElementEntry[]
}

type Opacity = CopyProps['opacity']
const FADE_OUT: Opacity = { inputRange: [0, 1], outputRange: [1, 0] }
const FADE_IN: Opacity = { inputRange: [0, 1], outputRange: [0, 1] }
const VISIBLE: Opacity = { inputRange: [0, 1], outputRange: [1, 1] }
/** Stays opaque behind the element that fades in, so that nothing shows through, and fades out at the end. */
const FADE_OUT_LATE: Opacity = { inputRange: [0, 0.8, 1], outputRange: [1, 1, 0] }

/** Starts a shared-element transition between two screens. Does nothing if no element has a partner. */
export function startFlight({ upper, lower, entries }: Options) {
  const [above, below] = [screenElements.get(upper), screenElements.get(lower)]
  if (!above?.progress || !below || isMotionReduced()) return
  const { progress } = above
  const pairs = pairUp(entries, above, below)
  const frames = new Map([
    ...above.measure(pairs.flatMap(pair => pair.upper ?? [])),
    ...below.measure(pairs.flatMap(pair => pair.lower ?? [])),
  ])
  const has = (part?: SharedPart) => part && frames.has(part)
  if (!pairs.some(pair => has(pair.upper) && has(pair.lower))) return

  const flying = pairs.map(pair => ({ pair, copies: draw(pair, frames) })).filter(({ copies }) => copies[0])
  const replaced = flying.flatMap(({ pair: { lower } }) => (lower && isSeen(lower) ? lower : []))
  const copies = flying.flatMap(({ copies }) => copies)
  showFlight({
    screen: upper,
    content: copies.map((copy, index) => <Copy key={index} {...copy} progress={progress} />),
    onEnd: () => replaced.forEach(part => part.hide(false)),
  })
  replaced.forEach(part => part.hide(true))
}

function pairUp(entries: SharedElementEntry[], above: ScreenElements, below: ScreenElements) {
  const pairs = new Map<string, Pair>()
  for (const entry of entries) {
    const [upperId, lowerId] = [entry.id, entry.otherId ?? entry.id]
    const key = `${upperId} ${lowerId}`
    const known = pairs.get(key)
    if (known) known.entries.push(entry)
    else pairs.set(key, { upper: above.find(upperId), lower: below.find(lowerId), upperId, lowerId, entries: [entry] })
  }
  return [...pairs.values()]
}

/** Many elements are empty and only mark the place of their partner. */
const isSeen = ({ children, style }: SharedPart) => children != null || !!StyleSheet.flatten(style)?.backgroundColor

const isOnWindow = ({ x, y, w, h }: Frame) =>
  w > 0 && h > 0 && x < WINDOW.width && y < WINDOW.height && x + w > 0 && y + h > 0

function draw(pair: Pair, frames: Map<SharedPart, Frame>): Drawn[] {
  const { upper, lower, upperId, lowerId, entries } = pair
  const [there, here] = [upper && frames.get(upper), lower && frames.get(lower)]
  const copy = (isUpper: boolean, opacity: Opacity): Drawn[] => {
    const [part, own, other] = isUpper ? [upper, there, here] : [lower, here, there]
    if (!part || !own || !isSeen(part) || !isOnWindow(own)) return []
    const travel = getTravel(isUpper ? upperId : lowerId, entries.at(isUpper ? -1 : 0)!, own, other ?? own, isUpper)
    return [{ part, width: own.w, height: own.h, opacity, ...travel }]
  }
  const has = (animation: SharedElementEntry['animation']) => entries.some(entry => entry.animation === animation)

  if (!here || !there || !has('move')) return [...copy(false, FADE_OUT), ...copy(true, FADE_IN)]
  if (has('fade')) return [...copy(false, FADE_OUT_LATE), ...copy(true, FADE_IN)]
  // Both look the same, so one copy is enough. The larger one stays sharp when it is scaled down.
  return copy(there.w * there.h > here.w * here.h, VISIBLE)
}
