import { use } from 'react'
import type { TextProps } from 'react-native'
import PlainStyleSheet from 'react-native-web/dist/exports/StyleSheet'
// By its shorter name the bundler finds the text below.
import ToolkitText from 'react-native-web/dist/exports/Text/index'
import TextAncestorContext from 'react-native-web/dist/exports/Text/TextAncestorContext'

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
  const cut = lines > 1 ? [{ WebkitLineClamp: lines }, styles.severalLines] : lines === 1 && styles.oneLine
  const [className, ownStyle] = PlainStyleSheet([styles.text$raw, cut, props.style])
  return (
    <div dir="auto" className={className} style={ownStyle}>
      {children}
    </div>
  )
}

const isSimpleProp = (name: string) => SIMPLE_PROPS.includes(name)

const styles = PlainStyleSheet.create({
  // So marked, all of it becomes one rule of the page, weaker than any other style.
  text$raw: {
    display: 'inline',
    position: 'relative',
    boxSizing: 'border-box',
    border: '0 solid black',
    font: '14px System',
    color: 'black',
    textAlign: 'start',
    whiteSpace: 'pre-wrap',
    wordWrap: 'break-word',
  },
  // What has no room ends in "…".
  oneLine: { maxWidth: '100%', overflow: 'hidden', textOverflow: 'ellipsis', whiteSpace: 'nowrap' },
  severalLines: {
    display: '-webkit-box',
    WebkitBoxOrient: 'vertical',
    maxWidth: '100%',
    overflow: 'clip',
    textOverflow: 'ellipsis',
  },
})
