import { memo, useEffect, useState, type ComponentProps, type ReactNode } from 'react'
import {
  Animated,
  Image,
  StyleSheet,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { deleteUrl, isRemoteUri } from '@/core/files/cache-manager'
import { watchConnection } from '@/platform/network/connection'
import { COLORS } from '@/ui/theme/colors'
import type { Picture } from './images'
import { useCachedUri } from './use-cached-uri'

type Props = Omit<ComponentProps<typeof Image>, 'source' | 'style'> & {
  source?: Picture | { uri?: string | null } | null
  /** Shown until a remote picture is loaded. */
  preview?: ReactNode
  pointerEvents?: ViewStyle['pointerEvents']
  /** The style holds animated values. */
  isAnimated?: boolean
  style?: ComponentProps<typeof Animated.View>['style']
}

/** Addresses of pictures that were shown before. They appear at once and need no preview. */
const known = new Set<string>()

/** A picture that is downloaded once and then shown from the device. Set its size by `style`. */
export const CachedImage = memo(function CachedImage(props: Props) {
  const { source, preview, isAnimated = false, style, pointerEvents, onLoad, onError, ...rest } = props
  const address = typeof source === 'object' && isRemoteUri(source?.uri) ? source.uri : null
  const copy = useCachedUri(address)
  // The system may have deleted the copy meanwhile.
  const [lostCopy, setLostCopy] = useState<string | null>(null)
  const uri = copy === lostCopy ? address : copy
  const [end, setEnd] = useState<{ of: string; isLoaded: boolean } | null>(null)
  const ended = address && end?.of === address ? end : null
  const hasFailed = ended?.isLoaded === false
  useEffect(() => (hasFailed ? onReconnect(() => setEnd(null)) : undefined), [hasFailed])

  const isEmpty = typeof source === 'object' && !source?.uri
  const shown = (address ? uri && { uri } : isEmpty ? null : source) as ImageSourcePropType | null
  const isWaiting = shown ? address !== null && !ended && !known.has(address) : !hasFailed
  const content = (
    <>
      {isWaiting ? preview : null}
      {shown && !hasFailed ? (
        <Image
          fadeDuration={0}
          {...rest}
          source={shown}
          style={styles.picture}
          onLoad={event => {
            if (address) {
              known.add(address)
              setEnd({ of: address, isLoaded: true })
            }
            onLoad?.(event)
          }}
          onError={event => {
            if (address) void deleteUrl(address)
            if (uri !== address) return setLostCopy(copy)
            if (address) setEnd({ of: address, isLoaded: false })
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

/** A picture that failed with the connection there is not asked for again. */
function onReconnect(retry: () => void) {
  let wasLost = false
  return watchConnection(isConnected => {
    if (isConnected && wasLost) retry()
    wasLost = !isConnected
  })
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  failed: { backgroundColor: COLORS.VERY_LIGHT_PINK_SIX },
})
