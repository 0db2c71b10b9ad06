import { use, type ReactElement } from 'react'
import type { ViewProps } from 'react-native'
import PlainStyleSheet from 'react-native-web/dist/exports/StyleSheet'
import TextAncestorContext from 'react-native-web/dist/exports/Text/TextAncestorContext'
import UIManager from 'react-native-web/dist/exports/UIManager'
// By its shorter name the bundler finds the view below.
import ToolkitView from 'react-native-web/dist/exports/View/index'
import createElement from 'react-native-web/dist/exports/createElement'
import * as forwardedProps from 'react-native-web/dist/modules/forwardedProps'

const forwarded = new Set([
  ...Object.values(forwardedProps as Record<string, object>).flatMap(Object.keys),
  ...['onScroll', 'onWheel', 'pointerEvents'],
])
const NEEDS_TOOLKIT = /^(onLayout|on\w+Responder\w*|href|lang|dir)$/

/**
 * The bundler takes this for every `View` in a browser. The toolkit's own keeps a kilobyte of hooks for each, to tell of
 * its size and to follow gestures. Thousands are drawn, and hardly any is asked for that.
 */
export default function View(props: ViewProps) {
  const isInText = use(TextAncestorContext)
  const passedOn: Record<string, unknown> = {}
  for (const name in props) {
    // By its name, even if there is no handler now: a box that changed from one to the other would be drawn anew.
    if (NEEDS_TOOLKIT.test(name)) return <ToolkitView {...props} />
    if (forwarded.has(name)) passedOn[name] = props[name as keyof ViewProps]
  }
  passedOn.style = [styles.view$raw, isInText && styles.inline, props.style]
  return createElement('div', passedOn) as ReactElement
}

/** What the toolkit adds to each of its elements. */
Object.assign(HTMLElement.prototype, {
  measure(callback: unknown) {
    UIManager.measure(this, callback)
  },
  measureInWindow(callback: unknown) {
    UIManager.measureInWindow(this, callback)
  },
})

/** The toolkit's own, word for word, so that both kinds share a rule. */
const styles = PlainStyleSheet.create({
  view$raw: {
    alignContent: 'flex-start',
    alignItems: 'stretch',
    backgroundColor: 'transparent',
    border: '0 solid black',
    boxSizing: 'border-box',
    display: 'flex',
    flexBasis: 'auto',
    flexDirection: 'column',
    flexShrink: 0,
    listStyle: 'none',
    margin: 0,
    minHeight: 0,
    minWidth: 0,
    padding: 0,
    position: 'relative',
    textDecoration: 'none',
    zIndex: 0,
  },
  inline: { display: 'inline-flex' },
})
