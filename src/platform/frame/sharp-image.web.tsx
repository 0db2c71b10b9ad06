import type { Image as ImageType, ImageProps, ImageSourcePropType } from 'react-native'
// @ts-expect-error -- the single files of the toolkit have no types
import PlainImage from 'react-native-web/dist/exports/Image'

const { getSize, prefetch, queryCache } = PlainImage as typeof ImageType

/** A picture of the app: an address with the size that it is drawn for. Each comes at twice that size too. */
const isOwnPicture = (source: unknown): source is { uri: string } =>
  typeof source === 'object' &&
  source !== null &&
  'width' in source &&
  'uri' in source &&
  /^\/assets\/.*\.png$/.test(String(source.uri))

const sharpen = (source: ImageSourcePropType | undefined) =>
  isOwnPicture(source) && devicePixelRatio > 1 ? { ...source, uri: source.uri.replace(/\.png$/, '@2x.png') } : source

const known = new Set<string>()
/** The toolkit draws a picture at once, without an empty moment, when it was asked for ahead. */
function remember(uri: string) {
  if (known.has(uri)) return
  known.add(uri)
  prefetch(uri).catch(() => known.delete(uri))
}

/** The bundler takes this for every `Image` in a browser, because it tells a page only of the smallest version. */
export default Object.assign(
  function Image(props: ImageProps) {
    const source = sharpen(props.source)
    if (!isOwnPicture(source)) return <PlainImage {...props} source={source} />
    const onLoad: ImageProps['onLoad'] = event => {
      remember(source.uri)
      props.onLoad?.(event)
    }
    return <PlainImage {...props} source={source} onLoad={onLoad} />
  },
  { getSize, prefetch, queryCache },
)
