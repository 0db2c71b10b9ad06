import { StyleSheet, View, type ImageProps, type ViewStyle } from 'react-native'

type Props = Pick<ImageProps, 'source' | 'style' | 'resizeMode' | 'fadeDuration'>
type File = { uri: string; width: number; height: number }

const SIZES = { cover: 'cover', contain: 'contain', stretch: '100% 100%', center: 'auto', repeat: 'auto', none: 'auto' }

/**
 * A picture that belongs to the app. `Image` renders three times until its file is loaded; for the pictures of Today
 * that took 80 ms of a warm start on a processor slowed four times.
 */
export function OwnPicture({ source, style, resizeMode }: Props) {
  const { uri, width, height } = source as File
  const { resizeMode: ownMode = 'cover', ...box } = StyleSheet.flatten(style) ?? {}
  const picture = { backgroundImage: `url("${uri}")`, backgroundSize: SIZES[resizeMode ?? ownMode] }
  return <View style={[styles.picture, { width, height }, box as ViewStyle, picture as ViewStyle]} />
}

const styles = StyleSheet.create({
  picture: { backgroundPosition: 'center', backgroundRepeat: 'no-repeat' } as ViewStyle,
})
