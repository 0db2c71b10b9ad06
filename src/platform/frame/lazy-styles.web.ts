import type { StyleSheet as StyleSheetType } from 'react-native'
// The whole name, because the bundler finds the same file for all modules of a folder that ask in the same words.
import PlainStyleSheet from 'react-native-web/dist/exports/StyleSheet/index.js'

type Styles = Record<string, object>

const StyleSheet = PlainStyleSheet as typeof StyleSheetType
const compile = StyleSheet.create as (styles: Styles) => Styles

/**
 * The toolkit turns every style into rules of the page as soon as its file is loaded, hundreds of them for screens that
 * may never be opened. This one does it when a style is first used.
 */
function createLazily(styles: Styles): Styles {
  const lazy: Styles = {}
  for (const name of Object.keys(styles)) {
    Object.defineProperty(lazy, name, {
      enumerable: true,
      configurable: true,
      get() {
        const value = compile({ [name]: styles[name] })[name]
        Object.defineProperty(lazy, name, { value, enumerable: true })
        return value
      },
    })
  }
  return lazy
}

/** The bundler takes this for every `StyleSheet` in a browser. */
export default Object.assign(StyleSheet, { create: createLazily })
