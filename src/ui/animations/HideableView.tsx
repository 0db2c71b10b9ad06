import { useLayoutEffect, useRef, type ComponentProps } from 'react'
import { Animated, StyleSheet, type View } from 'react-native'
import { setInert } from '@/ui/lists/set-inert'

type Props = Omit<ComponentProps<typeof Animated.View>, 'ref'> & { isHidden: boolean }

/** A view that fades out or lies outside the screen. While hidden, no touch, key or screen reader reaches its content. */
export function HideableView({ isHidden, style, ...rest }: Props) {
  const view = useRef<View>(null)
  useLayoutEffect(() => setInert(view.current, isHidden), [isHidden])
  return <Animated.View {...rest} ref={view} aria-hidden={isHidden} style={[style, isHidden && styles.hidden]} />
}

const styles = StyleSheet.create({ hidden: { pointerEvents: 'none' } })
