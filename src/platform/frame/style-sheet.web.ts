import type { StyleSheet as StyleSheetType } from 'react-native'
import { toPageStyle, type PageStyle, type Style } from './page-style.web'
import { addClass } from './style-rules.web'

/** Created styles as an element wears them, one over the other. The same ones lead to the same look again. */
type Look = { styles: Style[]; reset: string; next: Map<Style, Look>; className?: string }

const BARE: Look = { styles: [], reset: '', next: new Map() }
/** Whether each created style is a reset, which any other outdoes. */
const created = new WeakMap<Style, boolean>()

function putOn(look: Look, style: Style): Look {
  const isReset = created.get(style)
  const reset = isReset ? addClass(style, true) : look.reset
  const next = { reset, styles: isReset ? look.styles : [...look.styles, style], next: new Map() }
  look.next.set(style, next)
  return next
}

function findClass(look: Look) {
  const { styles, reset } = look
  return (look.className ??= reset + (styles.length ? ` ${addClass(merge({}, ...styles))}` : ''))
}

function merge(into: Style, ...styles: Style[]) {
  for (const style of styles) for (const name in style) if (style[name] !== undefined) into[name] = style[name]
  return into
}

/**
 * The bundler takes this for every `StyleSheet` in a browser. The toolkit's own writes a rule for each line of a style
 * as soon as it is created, and gives an element many classes. This one waits until an element wears the style, and
 * makes one class of all that it wears. What is not created, such as the values of an animation, goes to the element.
 */
function StyleSheet(style: unknown): [className: string, inline?: PageStyle] {
  let look = BARE
  let inline: Style | undefined

  function add(part: unknown): void {
    if (!part) return
    if (Array.isArray(part)) return part.forEach(add)
    const style = part as Style
    const next = look.next.get(style) ?? (created.has(style) ? putOn(look, style) : undefined)
    if (!next) return void (inline = merge(inline ?? {}, style))
    look = next
    // The element's own style would outdo the class.
    if (inline) for (const name in style) delete inline[name]
  }

  add(style)
  return [findClass(look), inline && toPageStyle(inline)]
}

function create<Styles extends Record<string, Style>>(styles: Styles): Styles {
  for (const name in styles) created.set(styles[name], name.endsWith('$raw'))
  return styles
}

const absoluteFillObject = { position: 'absolute', left: 0, right: 0, top: 0, bottom: 0 }

export default Object.assign(StyleSheet, {
  create,
  flatten: (...styles: unknown[]) => Object.assign({}, ...styles.flat(Infinity)) as Style,
  compose: (...styles: unknown[]) => styles,
  absoluteFillObject,
  absoluteFill: create({ all: { ...absoluteFillObject } }).all,
  hairlineWidth: 1,
}) as unknown as typeof StyleSheetType & typeof StyleSheet
