import type { ReactNode } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { between } from '@/ui/animations/between'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import type { Frame } from './places'

export type CopyLook = {
  wrapperPadding?: number
  wrapperColor?: string
  wrapperBorderRadius?: number
  /** "none": the copy isn't interactive. */
  pointerEvents?: 'none' | 'box-none'
}

type Props = CopyLook & { frame: Frame | null; light: Animated.Value; children: ReactNode }

/** The interactive copy of the highlighted view, above the overlay. */
export function Copy({ frame, light, children, ...look }: Props) {
  const box = {
    padding: look.wrapperPadding ?? dw(10),
    backgroundColor: look.wrapperColor ?? COLORS.WHITE,
    borderRadius: look.wrapperBorderRadius ?? dw(15),
    // Becomes opaque almost at once, because two half-transparent copies on top of each other look blurred.
    opacity: between(light, 0, 0.1),
  }
  const place = frame && { position: 'absolute' as const, left: frame.x, top: frame.y, width: frame.w, height: frame.h }
  return (
    <View style={[styles.area, look.pointerEvents === 'none' && styles.untouchable]}>
      <Animated.View style={[box, place]}>{children}</Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  untouchable: { pointerEvents: 'none' },
})
