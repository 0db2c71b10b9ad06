import type { ReactNode } from 'react'
import { Animated, StyleSheet } from 'react-native'
import type { AnimatedNodeInput } from '@/ui/animations/animated-node-input'
import { HEADER_HEIGHT, HEADER_OFFSET } from '@/ui/theme/dimensions'

type Props = {
  /** From 1 (shown) to 0 (hidden). */
  animValue: AnimatedNodeInput
  children?: ReactNode
}

/** The body of a page, below the header. */
export function PageContainer({ animValue, children }: Props) {
  return <Animated.View style={[styles.body, { opacity: animValue }]}>{children}</Animated.View>
}

const styles = StyleSheet.create({ body: { flexGrow: 1, flexShrink: 1, paddingTop: HEADER_HEIGHT + HEADER_OFFSET } })
