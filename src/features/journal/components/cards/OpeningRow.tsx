import { useEffect, useRef, useState, type ReactNode } from 'react'
import { Animated, Easing, StyleSheet } from 'react-native'
import { delay, sequence, timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { CARD_MS } from './use-fading-value'

/** Expands the rows for mood and answers before their content appears, and collapses them after it has disappeared. */
export function useOpeningRows(hasContent: boolean) {
  const controller = useAnimationController()
  const [value] = useState(() => new Animated.Value(hasContent ? 1 : 0))
  const [isOpen, setIsOpen] = useState(hasContent)
  const had = useRef(hasContent)
  useEffect(() => {
    if (had.current === hasContent) return
    had.current = hasContent
    const open = timing(value, {
      ...{ toValue: hasContent ? 1 : 0, duration: CARD_MS, easing: Easing.ease },
      useNativeDriver: false,
    })
    if (!hasContent) setIsOpen(false)
    void controller
      .start(sequence([!hasContent && delay(CARD_MS), open]))
      .then(({ finished }) => finished && setIsOpen(hasContent))
  }, [hasContent, value, controller])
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
