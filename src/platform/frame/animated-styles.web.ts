import PlainAnimatedProps from 'react-native-web/dist/vendor/react-native/Animated/nodes/AnimatedProps'
import { leaveToFilm } from './film.web'
import { toPageStyle, type PageStyle, type Style } from './page-style.web'

type AnimatedProps = {
  _animatedView?: unknown
  isReplaced?: boolean
  /** Ours: what was written last. */
  written?: PageStyle
  __getAnimatedValue: () => { style?: Style }
  update: () => void
}
const { prototype } = PlainAnimatedProps as { prototype: AnimatedProps }

/**
 * For each frame of an animation the toolkit renders the moving component again. Where only its style moves, this
 * writes the style straight into the page, which takes a tenth of the time. The next rendering brings the same values.
 */
export function moveViewsDirectly(): void {
  const renderAgain = prototype.update
  prototype.update = function update(this: AnimatedProps) {
    if (this.isReplaced) return
    const element = this._animatedView
    // Asked first: what a film had in hand until now is brought up to date by that.
    if (element instanceof HTMLElement && leaveToFilm(element)) return
    const values = this.__getAnimatedValue()
    if (takesValues(element)) return element.setNativeProps(values)
    const { style, ...others } = values
    if (!style || !(element instanceof HTMLElement) || Object.keys(others).length) return renderAgain.call(this)
    const inline = toPageStyle(style)
    // Of a long list that follows the finger only the rows in the middle change.
    if (isSame(inline, this.written)) return
    this.written = inline
    Object.assign(element.style, inline)
    keepPicture(element, inline)
  }
}

type Player = { setNativeProps: (values: object) => void }

/** A drawing that moves by itself, such as a vector animation, and not an element of the page. */
const takesValues = (view: unknown): view is Player =>
  typeof view === 'object' && view !== null && Object.hasOwn(view, 'setNativeProps')

const isSame = (style: PageStyle, written: PageStyle = {}) =>
  Object.entries(style).every(([name, value]) => written[name] === value)

const moving = new Map<HTMLElement, number>()
const REST_MS = 300

/** While a view moves or fades, the browser keeps its picture instead of drawing everything around it anew. */
function keepPicture(element: HTMLElement, { transform, opacity }: PageStyle) {
  if (transform === undefined && opacity === undefined) return
  if (!moving.has(element)) element.style.willChange = 'transform, opacity'
  if (!moving.size) setTimeout(letGo, REST_MS)
  moving.set(element, performance.now())
}

function letGo() {
  const now = performance.now()
  for (const [element, movedAt] of moving) {
    if (now - movedAt < REST_MS) continue
    element.style.willChange = ''
    moving.delete(element)
  }
  if (moving.size) setTimeout(letGo, REST_MS)
}
