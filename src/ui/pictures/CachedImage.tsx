import { memo, useState, type ComponentProps, type ReactNode } from 'react'
import {
  Animated,
  Image,
  StyleSheet,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { COLORS } from '@/ui/theme/colors'
import type { Picture } from './images'
import { useCachedUri } from './use-cached-uri'

type Props = Omit<ComponentProps<typeof Image>, 'source' | 'style'> & {
  source?: Picture | { uri?: string | null } | null
  /** Shown until a remote picture is there. */
  preview?: ReactNode
  pointerEvents?: ViewStyle['pointerEvents']
  /** The style holds animated values. */
  isAnimated?: boolean
  style?: ComponentProps<typeof Animated.View>['style']
}

/** A picture that is loaded once and then shown from the device. Its style gives the size and may round the corners. */
export const CachedImage = memo(function CachedImage(props: Props) {
  const { source, preview, isAnimated = false, style, pointerEvents, onLoad, onError, ...rest } = props
  const isLocal = typeof source === 'number'
  const address = isLocal ? null : (source?.uri ?? null)
  const uri = useCachedUri(address)
  const [end, setEnd] = useState<{ of: string | null; isLoaded: boolean } | null>(null)
  const isLoaded = isLocal || (end?.of === address && end.isLoaded)
  const hasFailed = !isLocal && end?.of === address && !end.isLoaded

  const shown = (isLocal ? source : uri && { uri }) as ImageSourcePropType | null
  const content = (
    <>
      {isLoaded || hasFailed ? null : preview}
      {shown && !hasFailed ? (
        <Image
          fadeDuration={0}
          {...rest}
          source={shown}
          style={styles.picture}
          onLoad={event => {
            setEnd({ of: address, isLoaded: true })
            onLoad?.(event)
          }}
          onError={event => {
            setEnd({ of: address, isLoaded: false })
            onError?.(event)
          }}
        />
      ) : null}
    </>
  )
  const frameStyle = [styles.frame, hasFailed && styles.failed, style, pointerEvents && { pointerEvents }]
  if (isAnimated) return <Animated.View style={frameStyle}>{content}</Animated.View>
  return <View style={frameStyle as StyleProp<ViewStyle>}>{content}</View>
})

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  failed: { backgroundColor: COLORS.VERY_LIGHT_PINK_SIX },
})
