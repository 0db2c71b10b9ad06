import { Children, use, type ReactElement } from 'react'
import type { ViewProps } from 'react-native'
import PlainStyleSheet from 'react-native-web/dist/exports/StyleSheet'
import TextAncestorContext from 'react-native-web/dist/exports/Text/TextAncestorContext'
import UIManager from 'react-native-web/dist/exports/UIManager'
// By its shorter name the bundler finds the view below.
import ToolkitView from 'react-native-web/dist/exports/View/index'
import createElement from 'react-native-web/dist/exports/createElement'
import * as forwardedProps from 'react-native-web/dist/modules/forwardedProps'

type Way = 'as it is' | 'in other words' | 'not at all' | 'by the toolkit'

const forwarded = new Set([
  ...Object.values(forwardedProps as Record<string, object>).flatMap(Object.keys),
  ...['onScroll', 'onWheel', 'pointerEvents'],
])

/** How a property of a view gets into the page. */
function findWay(name: string): Way {
  if (/^(onLayout|on\w+Responder\w*|href|lang|dir)$/.test(name)) return 'by the toolkit'
  if (!forwarded.has(name)) return 'not at all'
  return /^(children|ref|aria-label|suppressHydrationWarning|on[A-Z]\w+)$/.test(name) ? 'as it is' : 'in other words'
}
const ways: Record<string, Way | undefined> = { style: 'not at all' }

/**
 * The bundler takes this for every `View` in a browser. The toolkit's own keeps a kilobyte of hooks for each, to tell of
 * its size and to follow gestures. Thousands are drawn, and hardly any is asked for that.
 */
export default function View(props: ViewProps) {
  const isInText = Boolean(use(TextAncestorContext))
  if (__DEV__) checkPlace(props, isInText)
  return drawBox(props, isInText)
}

function checkPlace({ children }: ViewProps, isInText: boolean) {
  if (isInText) console.error('A box within a text breaks its line on the built page. Put it beside the text.')
  for (const child of Children.toArray(children))
    if (typeof child !== 'object') console.error(`"${child}" stands in a box without a text, which no phone draws.`)
}

export function drawBox(props: ViewProps, isInText = false): ReactElement {
  const passedOn: Record<string, unknown> = {}
  let isPlain = true
  for (const name in props) {
    const way = (ways[name] ??= findWay(name))
    // By its name, even if there is no handler now: a box that changed from one to the other would be drawn anew.
    if (way === 'by the toolkit') return <ToolkitView {...props} />
    if (way === 'not at all') continue
    if (way === 'in other words') isPlain = false
    passedOn[name] = props[name as keyof ViewProps]
  }
  const style = [styles.view$raw, isInText && styles.inline, props.style]
  if (!isPlain) return createElement('div', { ...passedOn, style })
  const [className, ownStyle] = PlainStyleSheet(style)
  return <div {...passedOn} className={className} style={ownStyle} />
}

/** The toolkit gives each of its elements these functions of its own. Here all share them. */
Object.assign(HTMLElement.prototype, {
  measure(callback: unknown) {
    UIManager.measure(this, callback)
  },
  measureInWindow(callback: unknown) {
    UIManager.measureInWindow(this, callback)
  },
  measureLayout(ancestor: unknown, callback: unknown, onFail: unknown) {
    UIManager.measureLayout(this, ancestor, onFail, callback)
  },
})

const styles = PlainStyleSheet.create({
  // So marked, all of it becomes one rule of the page, weaker than any other style.
  view$raw: {
    display: 'flex',
    flexDirection: 'column',
    flexShrink: 0,
    alignContent: 'flex-start',
    minWidth: 0,
    minHeight: 0,
    position: 'relative',
    zIndex: 0,
    boxSizing: 'border-box',
    // With a role it may be a button, a list or a heading of the page, which shall not show.
    margin: 0,
    padding: 0,
    border: '0 solid black',
    backgroundColor: 'transparent',
    listStyle: 'none',
    textDecoration: 'none',
  },
  inline: { display: 'inline-flex' },
})
