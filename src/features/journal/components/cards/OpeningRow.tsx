import { useState, type ReactNode } from 'react'
import { Animated, Easing, StyleSheet } from 'react-native'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { CARD_MS } from './use-fading-value'

/** Expands the rows for mood and answers before their content appears, and collapses them after it has disappeared. */
export function useOpeningRows(hasContent: boolean) {
  const [isOpen, setIsOpen] = useState(hasContent)
  if (isOpen && !hasContent) setIsOpen(false)
  const value = useFollowingValue(hasContent, {
    delay: hasContent ? 0 : CARD_MS,
    duration: CARD_MS,
    easing: Easing.ease,
    useNativeDriver: false,
    onReached: () => setIsOpen(hasContent),
  })
  return { value, isOpen }
}

type Props = { value: Animated.Value; height: number; children: ReactNode }

/** A row with an animated height that clips its content. */
export const OpeningRow = ({ value, height, children }: Props) => (
  <Animated.View style={[styles.row, { height: value.interpolate({ inputRange: [0, 1], outputRange: [0, height] }) }]}>
    {children}
  </Animated.View>
)

const styles = StyleSheet.create({ row: { overflow: 'hidden' } })
