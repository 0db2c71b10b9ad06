import type { LinearGradientProps } from 'expo-linear-gradient'
import { View, type ViewStyle } from 'react-native'
import { VERTICAL_GRADIENT } from '../theme/gradients'

type Point = { x: number; y: number }

/** In browsers expo-linear-gradient renders twice to measure the view, which only diagonal gradients need. */
export function LinearGradient({ colors, locations, start, end, style, ...rest }: LinearGradientProps) {
  const side = sideOf((start ?? VERTICAL_GRADIENT.start) as Point, (end ?? VERTICAL_GRADIENT.end) as Point)
  const stops = colors.map((color, i) => (locations ? `${String(color)} ${100 * locations[i]}%` : String(color)))
  const backgroundImage = `linear-gradient(to ${side}, ${stops.join(', ')})`
  return <View {...rest} style={[style, { backgroundImage } as ViewStyle]} />
}

function sideOf(start: Point, end: Point) {
  if (start.x !== end.x) return start.x < end.x ? 'right' : 'left'
  return start.y < end.y ? 'bottom' : 'top'
}
