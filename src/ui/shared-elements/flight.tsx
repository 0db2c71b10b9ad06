import { StyleSheet } from 'react-native'
import type { SharedElementEntry } from '@/core/navigation/shared-elements'
import { isMotionReduced } from '@/ui/animations/reduced-motion'
import { WINDOW } from '@/ui/theme/dimensions'
import { Copy, type CopyProps } from './Copy'
import { showFlight } from './flight-layer'
import { screenElements, type Frame, type ScreenElements, type SharedPart } from './screen-elements'
import { getTravel } from './travel'

/** One part on each screen, or on one of them only. `looks` holds the entries that name this pair. */
type Pair = { upper?: SharedPart; lower?: SharedPart; upperId: string; lowerId: string; looks: SharedElementEntry[] }
type Drawn = Omit<CopyProps, 'progress'>

type Options = {
  /** Keys of the two screens. The upper one's card comes or goes. */
  upper: string
  lower: string
  /** As the upper screen names them. */
  entries: SharedElementEntry[]
  isClosing: boolean
}

type Opacity = CopyProps['opacity']
const GOES: Opacity = { inputRange: [0, 1], outputRange: [1, 0] }
const COMES: Opacity = { inputRange: [0, 1], outputRange: [0, 1] }
const STAYS: Opacity = { inputRange: [0, 1], outputRange: [1, 1] }
/** Lies behind the one that comes, so that nothing shines through, but not behind its round corners at the end. */
const GOES_LATE: Opacity = { inputRange: [0, 0.8, 1], outputRange: [1, 1, 0] }

/** Lets the parts of two screens travel along with the upper one's card. Where none has its partner, the card is enough. */
export function startFlight({ upper, lower, entries, isClosing }: Options) {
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

  const flying = pairs.map(pair => ({ pair, copies: draw(pair, frames, isClosing) })).filter(({ copies }) => copies[0])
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
    if (known) known.looks.push(entry)
    else pairs.set(key, { upper: above.find(upperId), lower: below.find(lowerId), upperId, lowerId, looks: [entry] })
  }
  return [...pairs.values()]
}

/** Many parts only mark a place for their partner. */
const isSeen = ({ children, style }: SharedPart) => children != null || !!StyleSheet.flatten(style)?.backgroundColor

const isOnWindow = ({ x, y, w, h }: Frame) =>
  w > 0 && h > 0 && x < WINDOW.width && y < WINDOW.height && x + w > 0 && y + h > 0

function draw(pair: Pair, frames: Map<SharedPart, Frame>, isClosing: boolean): Drawn[] {
  const { upper, lower, upperId, lowerId, looks } = pair
  const [there, here] = [upper && frames.get(upper), lower && frames.get(lower)]
  const copy = (isUpper: boolean, opacity: Opacity): Drawn[] => {
    const [part, own, other] = isUpper ? [upper, there, here] : [lower, here, there]
    if (!part || !own || !isSeen(part) || !isOnWindow(own)) return []
    const travel = getTravel(isUpper ? upperId : lowerId, looks.at(isUpper ? -1 : 0)!, own, other ?? own, isUpper)
    return [{ part, width: own.w, height: own.h, opacity, ...travel }]
  }
  const has = (animation: SharedElementEntry['animation']) => looks.some(look => look.animation === animation)

  if (has('fade-out')) return isClosing ? copy(true, COMES) : copy(false, GOES)
  if (!here || !there || !has('move')) return [...copy(false, GOES), ...copy(true, COMES)]
  if (has('fade')) return [...copy(false, GOES_LATE), ...copy(true, COMES)]
  // The same thing on both screens. The larger one stays sharp when it is drawn small.
  return copy(there.w * there.h > here.w * here.h, STAYS)
}
