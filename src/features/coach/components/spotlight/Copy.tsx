import type { ReactNode } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { ALIGN, type Frame } from './places'
import type { AimOptions } from './use-aim'

export type CopyProps = Pick<AimOptions, 'wrapperPadding' | 'horizontalAlign' | 'verticalAlign'> &
  Pick<AimOptions, 'wrapperOffsetTop' | 'wrapperOffsetLeft' | 'wrapperOffsetRight' | 'wrapperOffsetBottom'> & {
    renderContent: () => ReactNode
    wrapperColor?: string
    wrapperBorderRadius?: number
    /** "none": the copy can only be looked at. */
    pointerEvents?: 'none' | 'box-none'
  }

type Props = CopyProps & { frame: Frame | null; animValue: Animated.Value }

/** The thing that is explained, drawn once more, bright and live. */
export function Copy({ frame, animValue, renderContent, ...look }: Props) {
  const area = {
    paddingTop: look.wrapperOffsetTop,
    paddingLeft: look.wrapperOffsetLeft,
    paddingRight: look.wrapperOffsetRight,
    paddingBottom: look.wrapperOffsetBottom,
    justifyContent: look.verticalAlign ?? ALIGN.CENTER,
    alignItems: look.horizontalAlign ?? ALIGN.CENTER,
  }
  const box = {
    padding: look.wrapperPadding ?? dw(10),
    backgroundColor: look.wrapperColor ?? COLORS.WHITE,
    borderRadius: look.wrapperBorderRadius ?? dw(15),
    // Solid almost at once: two half-transparent pictures of one thing would look blurred.
    opacity: animValue.interpolate({ inputRange: [0, 0.1], outputRange: [0, 1], extrapolate: 'clamp' }),
  }
  const place = frame && { position: 'absolute' as const, left: frame.x, top: frame.y, width: frame.w, height: frame.h }
  return (
    <View style={[styles.area, look.pointerEvents === 'none' && styles.untouchable, area]}>
      <Animated.View style={[box, place]}>{renderContent()}</Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  untouchable: { pointerEvents: 'none' },
})
