import type { ComponentProps, Ref } from 'react'
import {
  StyleSheet,
  View,
  type Image as ImageType,
  type ImageProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import PlainImage from 'react-native-web/dist/exports/Image'
import PlainStyleSheet from 'react-native-web/dist/exports/StyleSheet'
import ImageLoader, { ImageUriCache } from 'react-native-web/dist/modules/ImageLoader'

const { getSize, queryCache } = PlainImage as typeof ImageType

/** The toolkit's own loads the picture at every call, and keeps an element for each of them for ever. */
async function prefetch(uri: string) {
  if (ImageLoader.has(uri)) return true
  let request: number | undefined
  try {
    await new Promise((resolve, reject) => (request = ImageLoader.load(uri, resolve, reject)))
    // Known from now on, but not in use.
    ImageUriCache.add(uri)
    ImageUriCache.remove(uri)
    return true
  } finally {
    ImageLoader.abort(request)
  }
}

type OwnPicture = { uri: string; width: number; height: number }

/** A picture of the app: an address with the size that it is drawn for. Each comes at twice that size too. */
const isOwnPicture = (source: unknown): source is OwnPicture =>
  typeof source === 'object' &&
  source !== null &&
  'width' in source &&
  'uri' in source &&
  /^\/assets\/.*\.png$/.test(String(source.uri))

/** The pictures of the first screen, each by its address: they come with the built script, at twice their size. */
const { firstPictures } = globalThis as { firstPictures?: Record<string, string> }

function sharpen(source: OwnPicture) {
  const uri = firstPictures?.[source.uri] ?? source.uri.replace(/\.png$/, devicePixelRatio > 1 ? '@2x.png' : '.png')
  return { ...source, uri }
}

const SIMPLE_PROPS = ['source', 'style', 'resizeMode', 'fadeDuration', 'collapsable', 'ref']
const SIZES: Record<string, string | undefined> = { cover: 'cover', contain: 'contain', stretch: '100% 100%' }

/** How the page is to fit the picture into its box, or nothing if it asks for more than that. */
function findSize(props: ImageProps, simpleProps = SIMPLE_PROPS) {
  if (Object.keys(props).some(name => !simpleProps.includes(name))) return undefined
  const { resizeMode, tintColor, shadowOffset } = StyleSheet.flatten(props.style) ?? {}
  return tintColor || shadowOffset ? undefined : SIZES[props.resizeMode ?? resizeMode ?? 'cover']
}

const isPhoto = (source: unknown): source is { uri: string } =>
  typeof source === 'object' && source !== null && Object.keys(source).join() === 'uri'

/** A picture from elsewhere, which tells by itself whether it has come. */
function drawPhoto(props: ImageProps, uri: string) {
  const size = findSize(props, [...SIMPLE_PROPS, 'onLoad', 'onError'])
  if (!size) return <PlainImage {...props} />
  const fit = { objectFit: size === SIZES.stretch ? 'fill' : size }
  const [className, style] = PlainStyleSheet([styles.photo$raw, props.style, fit])
  const { ref, onLoad, onError } = props as object as ComponentProps<'img'>
  // By its address, or the page would go on showing the former picture until another has come.
  return <img key={uri} {...{ ref, className, style, onLoad, onError }} src={uri} alt="" />
}

/**
 * The bundler takes this for every `Image` in a browser, because it tells a page only of the smallest version. And the
 * toolkit draws each picture three times, in three elements, to hear whether it has come. The app's own just come.
 */
export default Object.assign(
  function Image(props: ImageProps & { ref?: Ref<View> }) {
    if (isPhoto(props.source)) return drawPhoto(props, props.source.uri)
    if (!isOwnPicture(props.source)) return <PlainImage {...props} />
    const source = sharpen(props.source)
    const backgroundSize = findSize(props)
    if (!backgroundSize) return <PlainImage {...props} source={source} />
    const { uri, width, height } = source
    const picture = { width, height, backgroundImage: `url("${uri}")`, backgroundSize }
    const style = [styles.picture, picture as ViewStyle, props.style as StyleProp<ViewStyle>]
    return <View ref={props.ref} style={style} />
  },
  { getSize, prefetch, queryCache },
)

const styles = StyleSheet.create({
  photo$raw: {
    ...{ position: 'relative', flexShrink: 0, minWidth: 0, minHeight: 0, boxSizing: 'border-box' },
    // A long press is for what the picture lies on, not for the menu that would save it.
    pointerEvents: 'none',
  } as ViewStyle,
  picture: { backgroundPosition: 'center', backgroundRepeat: 'no-repeat' } as ViewStyle,
})
