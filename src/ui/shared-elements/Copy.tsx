import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import type { ScreenElements, SharedPart } from './screen-elements'
import type { Travel, Way } from './travel'

export type CopyProps = Travel & {
  part: SharedPart
  width: number
  height: number
  /** Points on the way and what is seen there. */
  opacity: { inputRange: number[]; outputRange: number[] }
  progress: NonNullable<ScreenElements['progress']>
}

const add = (one: Way, other: Way, factor = 1): Way => [one[0] + other[0] * factor, one[1] + other[1] * factor]

/** The part once more, on its way between the two screens. */
export function Copy({ part, width, height, opacity, progress, x, y, scaleX, scaleY, box }: CopyProps) {
  const along = (way: Way) =>
    way[0] === way[1]
      ? way[0]
      : progress.interpolate({ inputRange: [0, 1], outputRange: [...way], extrapolate: 'clamp' })
  const move = (left: Way, top: Way) => [{ translateX: along(left) }, { translateY: along(top) }]

  // Scaling keeps the middle in its place, so half of what is gained or lost is added.
  const center = (start: Way, scale: Way, size: number) => add(start, add(scale, [-1, -1]), size / 2)
  const place = (start: Way, from: Way = [0, 0]) => add(start, from, -1)
  const content = (
    <Animated.View
      style={{
        width,
        height,
        opacity: progress.interpolate({ ...opacity, extrapolate: 'clamp' }),
        transform: [
          ...move(center(place(x, box?.left), scaleX, width), center(place(y, box?.top), scaleY, height)),
          { scaleX: along(scaleX) },
          { scaleY: along(scaleY) },
        ],
      }}
    >
      <View style={[withoutPlace(part.style), styles.fill]}>{part.children}</View>
    </Animated.View>
  )
  if (!box) return <View style={styles.layer}>{content}</View>

  // Two frames of one size cut a box out of where they overlap: the outer one ends with it, the inner one begins with it.
  const size = { width: longest(box.left, box.right), height: longest(box.top, box.bottom) }
  const outer = { left: add(box.right, [-size.width, -size.width]), top: add(box.bottom, [-size.height, -size.height]) }
  return (
    <Animated.View style={[styles.frame, size, { transform: move(outer.left, outer.top) }]}>
      <Animated.View
        style={[styles.frame, size, { transform: move(place(box.left, outer.left), place(box.top, outer.top)) }]}
      >
        {content}
      </Animated.View>
    </Animated.View>
  )
}

const longest = (start: Way, end: Way) => Math.max(end[0] - start[0], end[1] - start[1])

/** A copy looks like its part, but lies elsewhere. */
function withoutPlace(style: StyleProp<ViewStyle>): ViewStyle {
  const look = Object.entries(StyleSheet.flatten(style) ?? {}).filter(([name]) => !PLACE.test(name))
  return Object.fromEntries(look)
}

const PLACE =
  /^(position|top|left|right|bottom|start|end|inset.*|margin.*|flex|flexGrow|flexShrink|flexBasis|alignSelf|zIndex|aspectRatio|min.*|max.*|transform)$/

const styles = StyleSheet.create({
  fill: { width: '100%', height: '100%' },
  layer: { position: 'absolute' },
  frame: { position: 'absolute', overflow: 'hidden' },
})
