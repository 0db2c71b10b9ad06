import type { ReactNode } from 'react'
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { between } from '@/ui/animations/between'
import type { ScreenElements, SharedPart } from './screen-elements'
import type { Travel, Way } from './travel'

export type CopyProps = Travel &
  Required<Pick<MovingProps, 'progress' | 'opacity'>> & {
    part: SharedPart
    width: number
    height: number
  }

const add = (one: Way, other: Way, factor = 1): Way => [one[0] + other[0] * factor, one[1] + other[1] * factor]
const NOWHERE: Way = [0, 0]

/** A copy of a shared element that moves from one screen to the other. */
export function Copy({ part, width, height, opacity, progress, x, y, scaleX, scaleY, box }: CopyProps) {
  // Views are scaled around their centre, so half of the change in size is added to the position.
  const center = (start: Way, scale: Way, size: number) => add(start, add(scale, [-1, -1]), size / 2)
  const within = (start: Way, frame: Way = NOWHERE) => add(start, frame, -1)
  const content = (
    <Moving
      progress={progress}
      opacity={opacity}
      scaleX={scaleX}
      scaleY={scaleY}
      x={center(within(x, box?.left), scaleX, width)}
      y={center(within(y, box?.top), scaleY, height)}
      style={{ position: 'absolute', width, height }}
    >
      <View style={[withoutPlace(part.style), styles.fill]}>{part.children}</View>
    </Moving>
  )
  if (!box) return content

  // Animating the size of a clipping view would need layout. So two views of constant size clip the content: what is
  // visible is where they overlap. The outer one ends at the right and lower edge of `box`, the inner one starts at its
  // left and upper edge.
  const size = { width: longest(box.left, box.right), height: longest(box.top, box.bottom) }
  const outer = { left: add(box.right, [-size.width, -size.width]), top: add(box.bottom, [-size.height, -size.height]) }
  const style = { ...FRAME, ...size }
  return (
    <Moving progress={progress} x={outer.left} y={outer.top} style={style}>
      <Moving progress={progress} x={within(box.left, outer.left)} y={within(box.top, outer.top)} style={style}>
        {content}
      </Moving>
    </Moving>
  )
}

type MovingProps = {
  /** The transition's progress, from 0, where only the lower screen is visible, to 1. */
  progress: NonNullable<ScreenElements['progress']>
  x: Way
  y: Way
  scaleX?: Way
  scaleY?: Way
  /** Opacity by progress. */
  opacity?: { inputRange: number[]; outputRange: number[] }
  style: ViewStyle
  children: ReactNode
}

const STILL: Way = [1, 1]

/** A view whose transform follows the navigator's transition. */
function Moving({ progress, x, y, scaleX = STILL, scaleY = STILL, opacity, style, children }: MovingProps) {
  const along = ([from, to]: Way) => between(progress, 0, 1, from, to)
  const transform = [
    { translateX: along(x) },
    { translateY: along(y) },
    { scaleX: along(scaleX) },
    { scaleY: along(scaleY) },
  ]
  const shown = opacity ? progress.interpolate({ ...opacity, extrapolate: 'clamp' }) : 1
  return <Animated.View style={[style, { transform, opacity: shown }]}>{children}</Animated.View>
}

const longest = (start: Way, end: Way) => Math.max(end[0] - start[0], end[1] - start[1])

/** The element's style without the properties that place it in its parent. */
function withoutPlace(style: StyleProp<ViewStyle>): ViewStyle {
  const rest = Object.entries(StyleSheet.flatten(style) ?? {}).filter(([name]) => !PLACE.test(name))
  return Object.fromEntries(rest)
}

const PLACE =
  /^(position|top|left|right|bottom|start|end|inset.*|margin.*|flex|flexGrow|flexShrink|flexBasis|alignSelf|zIndex|aspectRatio|min.*|max.*|transform)$/

const FRAME: ViewStyle = { position: 'absolute', overflow: 'hidden' }

const styles = StyleSheet.create({ fill: { width: '100%', height: '100%' } })
