import type { Animated } from 'react-native'
import { toPageStyle, type PageStyle, type Style } from './page-style.web'

type Node = { __getChildren: () => Node[]; hasListeners: () => boolean }
type View = Node & { _animatedView: unknown; __getAnimatedValue: () => { style?: Style } }
/** With what the toolkit's types leave out. */
export type OpenValue = Animated.Value & Node & { _value: number }

/** Where a value is after each part of its time, from 0 to 1. */
type Way = { at: (part: number) => number; duration: number }

/** What the browser moves by itself for one movement of a value: the styles by name, of each element. */
export type Film = Map<Element, { names: string[]; motion?: Animation }>

const running = new WeakMap<Element, Set<Film>>()

const STEP_MS = 40
const MOVABLE = ['transform', 'opacity']

const isView = (node: Node): node is View => '_animatedView' in node
const findViews = (node: Node): View[] => (isView(node) ? [node] : node.__getChildren().flatMap(findViews))

function takePictures(value: OpenValue, views: View[], { at, duration }: Way): PageStyle[][] {
  const count = Math.ceil(duration / STEP_MS)
  const now = value._value
  const pictures = Array.from({ length: count + 1 }, (_, index) => {
    value._value = at(index / count)
    return views.map(view => toPageStyle(view.__getAnimatedValue().style ?? {}))
  })
  value._value = now
  return views.map((_, index) => pictures.map(picture => picture[index] ?? {}))
}

/** Begins at once, `part` of the way already behind. Left to itself a movement would wait for its first picture. */
export function play(element: Element, frames: Keyframe[], duration = 0, part = 0): Animation {
  const motion = element.animate(frames, { duration, fill: 'both' })
  motion.startTime = performance.now() - part * duration
  return motion
}

/** Hands the browser the way of all views that hang on the value. `part` of it has passed already. */
export function startFilm(value: OpenValue, way: Way, part: number): Film {
  const film: Film = new Map()
  const views = [...new Set(findViews(value))].filter(view => view._animatedView instanceof HTMLElement)
  takePictures(value, views, way).forEach((pictures, index) => {
    const element = views[index]?._animatedView as HTMLElement
    const others = running.get(element) ?? new Set()
    const names = Object.keys(pictures[0] ?? {}).filter(name => new Set(pictures.map(style => style[name])).size > 1)
    const isFree = (name: string) => ![...others].some(other => other.get(element)?.names.includes(name))
    // All else has to be laid out or drawn by the page.
    if (!names.every(name => MOVABLE.includes(name) && isFree(name))) return

    const frames = pictures.map(style => Object.fromEntries(names.map(name => [name, style[name]])))
    // One that shows nothing would keep the page busy all the same.
    const motion = names.length ? play(element, frames, way.duration, part) : undefined
    film.set(element, { names, motion })
    running.set(element, others.add(film))
  })
  return film
}

/** Whether the browser shows all that hangs on the value, so that no script has to go along. */
export function isWhole(film: Film, node: Node): boolean {
  if (node.hasListeners()) return false
  return isView(node)
    ? film.has(node._animatedView as Element)
    : node.__getChildren().every(child => isWhole(film, child))
}

const watchers = new Set<() => void>()

/** Calls back when a film may not show all any more. */
export function onNewView(listener: () => void): () => void {
  watchers.add(listener)
  return () => watchers.delete(listener)
}
export const tellOfNewView = () => [...watchers].forEach(look => look())

/** What is being drawn. The toolkit does not tell a view whose step it shows. */
let step: { film?: Film; isLast: boolean } | undefined

/** Draws a step without what the film shows. */
export function drawStep(film: Film | undefined, draw: () => void, isLast = false): void {
  const former = step
  step = { film, isLast }
  draw()
  step = former
}

/** Draws what stays, and takes the film away. */
export function drawLastStep(film: Film | undefined, draw: () => void): void {
  drawStep(film, draw, true)
  film?.forEach((_, element) => cut(film, element))
}

/**
 * Leaves what is being drawn to a film, where one shows it. When something else moves the view, which its films know
 * nothing of, they end, and from then on each step has to be drawn.
 */
export function leaveToFilm(element: Element): boolean {
  const films = running.get(element)
  if (!films?.size) return false
  if (step?.film && films.has(step.film)) return !step.isLast
  films.forEach(film => cut(film, element))
  tellOfNewView()
  return false
}

function cut(film: Film, element: Element) {
  film.get(element)?.motion?.cancel()
  film.delete(element)
  running.get(element)?.delete(film)
}
