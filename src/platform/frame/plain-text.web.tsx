import { createElement, use } from 'react'
import type { TextProps } from 'react-native'
import PlainStyleSheet from 'react-native-web/dist/exports/StyleSheet'
// By its shorter name the bundler finds the text below.
import ToolkitText from 'react-native-web/dist/exports/Text/index'
import TextAncestorContext from 'react-native-web/dist/exports/Text/TextAncestorContext'
import createDOMProps from 'react-native-web/dist/modules/createDOMProps'

const SIMPLE_PROPS = ['children', 'style', 'numberOfLines', 'maxFontSizeMultiplier']

/**
 * The bundler takes this for every `Text` in a browser. The toolkit's own puts each into four components, for texts that
 * hold others, are pressed or tell their size. Most are a few words.
 */
export default function Text(props: TextProps) {
  const isInText = use(TextAncestorContext)
  const { children, numberOfLines: lines = 0 } = props
  const isSimple = !isInText && typeof children !== 'object' && Object.keys(props).every(isSimpleProp)
  if (!isSimple) return <ToolkitText {...props} />
  const cut = lines > 1 ? [{ WebkitLineClamp: lines }, styles.textMultiLine] : lines === 1 && styles.textOneLine
  return createElement(
    'div',
    createDOMProps('div', { children, dir: 'auto', style: [styles.text$raw, cut, props.style] }),
  )
}

const isSimpleProp = (name: string) => SIMPLE_PROPS.includes(name)

/** The toolkit's own, word for word, so that both kinds share their rules. */
const styles = PlainStyleSheet.create({
  text$raw: {
    backgroundColor: 'transparent',
    border: '0 solid black',
    boxSizing: 'border-box',
    color: 'black',
    display: 'inline',
    font: '14px System',
    listStyle: 'none',
    margin: 0,
    padding: 0,
    position: 'relative',
    textAlign: 'start',
    textDecoration: 'none',
    whiteSpace: 'pre-wrap',
    wordWrap: 'break-word',
  },
  textOneLine: {
    maxWidth: '100%',
    overflow: 'hidden',
    textOverflow: 'ellipsis',
    whiteSpace: 'nowrap',
    wordWrap: 'normal',
  },
  textMultiLine: {
    display: '-webkit-box',
    maxWidth: '100%',
    overflow: 'clip',
    textOverflow: 'ellipsis',
    WebkitBoxOrient: 'vertical',
  },
})
