import { useState, type ReactNode } from 'react'
import { Animated, Easing, Image, StyleSheet, View, type ImageStyle, type StyleProp } from 'react-native'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import type { Picture } from '@/ui/pictures/images'
import { COLORS } from '@/ui/theme/colors'
import { SCREEN } from '@/ui/theme/dimensions'

/** The background of ordinary pages. */
export const PAGE_BACKGROUND: Picture = require('./bg-1.webp')

export type Background = {
  backgroundColor?: string
  backgroundImage?: Picture | null
  backgroundStyle?: StyleProp<ImageStyle>
}

type Layer = Background & { id: number }

const isSame = (a: Background, b: Background) =>
  a.backgroundColor === b.backgroundColor &&
  a.backgroundImage === b.backgroundImage &&
  a.backgroundStyle === b.backgroundStyle

/** The background of a page. A new background fades in over the old one. */
export function BgComponent({
  backgroundColor = COLORS.VERY_LIGHT_PINK_FIVE,
  backgroundImage = null,
  backgroundStyle = null,
  children,
}: Background & { children?: ReactNode }) {
  const wanted = { backgroundColor, backgroundImage, backgroundStyle }
  const [layers, setLayers] = useState<Layer[]>([{ id: 0, ...wanted }])
  const top = layers.at(-1)!
  if (!isSame(top, wanted)) setLayers([...layers, { id: top.id + 1, ...wanted }])

  const dropBelow = (id: number) => setLayers(all => all.filter(layer => layer.id >= id))
  return (
    <View style={styles.screen}>
      {layers.map(layer => (
        <FadingLayer key={layer.id} isFirst={layer.id === 0} onShown={() => dropBelow(layer.id)}>
          <BackgroundPaint {...layer} />
        </FadingLayer>
      ))}
      {children}
    </View>
  )
}

type FadingLayerProps = { isFirst: boolean; onShown: () => void; children: ReactNode }

const FADE_MS = 300

function FadingLayer({ isFirst, onShown, children }: FadingLayerProps) {
  const from = isFirst ? 1 : 0
  const opacity = useFollowingValue(1, { from, duration: FADE_MS, easing: Easing.ease, onReached: onShown })
  return <Animated.View style={[styles.layer, { opacity }]}>{children}</Animated.View>
}

/** At least as high as the screen, so that the background is aligned in lower containers. */
export const BackgroundPaint = ({ backgroundColor, backgroundImage, backgroundStyle }: Background) => (
  <View style={[styles.paint, { backgroundColor }]}>
    {backgroundImage ? <Image source={backgroundImage} style={[styles.picture, backgroundStyle]} /> : null}
  </View>
)

const styles = StyleSheet.create({
  screen: { flex: 1 },
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  paint: { width: SCREEN.width, height: SCREEN.height, minHeight: '100%' },
  picture: { width: SCREEN.width, height: '100%', resizeMode: 'cover' },
})
