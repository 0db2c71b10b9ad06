import { memo } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import Svg, { Line } from 'react-native-svg'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'

type Props = {
  color?: string
  isHorizontal?: boolean
  strokeWidth?: number
  /** Length of a dash, and of the gap after it. */
  strokeLength?: number
  strokeSpace?: number
  style?: StyleProp<ViewStyle>
}

/** A dashed line behind its siblings, as long as the parent. */
export const DashLineComponent = memo(function DashLineComponent({
  color = COLORS.WHITE,
  isHorizontal = false,
  strokeWidth = dw(2),
  strokeLength = strokeWidth,
  strokeSpace = strokeWidth,
  style,
}: Props) {
  const middle = strokeWidth / 2
  const way = isHorizontal
    ? { x1: 0, y1: middle, x2: '100%', y2: middle }
    : { x1: middle, y1: 0, x2: middle, y2: '100%' }
  const size: ViewStyle = isHorizontal ? { width: '100%', height: strokeWidth } : { width: strokeWidth, height: '100%' }
  return (
    <View aria-hidden style={[styles.line, style, size]}>
      <Svg width="100%" height="100%">
        <Line {...way} stroke={color} strokeWidth={strokeWidth} strokeDasharray={`${strokeLength},${strokeSpace}`} />
      </Svg>
    </View>
  )
})

const styles = StyleSheet.create({
  line: { position: 'absolute', zIndex: -100, alignItems: 'center', justifyContent: 'center' },
})
