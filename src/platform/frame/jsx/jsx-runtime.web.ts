import { cloneElement, type ElementType, type Key, type ReactElement } from 'react'
// This file has a folder of its own because the bundler finds the same for all files of a folder that ask for a name.
import * as runtime from 'react/jsx-runtime'
import View, { drawBox } from '../plain-view.web'
import Image from '../sharp-image.web'

type Props = { key?: Key }
type Draw = (props: Props) => ReactElement

/** They keep nothing, so what they draw can stand in their place. */
const PLAIN = new Map<unknown, Draw>([
  [View, drawBox as Draw],
  [Image, Image as Draw],
])
const write = runtime.jsx

/**
 * The bundler takes this for all JSX of a built page. A quarter of the components would do nothing but turn a box into
 * an element of the page, and React would keep and look through each at every drawing. So whoever clones a box or looks
 * at its `type` and `props` finds that element, with a class for its style. And no box may be part of a line of text.
 */
export function jsx(type: ElementType, props: Props, key: Key | undefined = props.key) {
  const draw = PLAIN.get(type)
  if (!draw) return write(type, props, key)
  const element = draw(props)
  if (key === undefined) return element
  // A photo has a key of its own already.
  return cloneElement(element, { key: element.key === null ? key : `${key}/${element.key}` })
}
export const jsxs = jsx
export const Fragment = runtime.Fragment
