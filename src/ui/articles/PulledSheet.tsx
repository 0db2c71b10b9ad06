import { useMemo, type ReactNode } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { between } from '@/ui/animations/between'
import { COLORS } from '@/ui/theme/colors'
import { GestureCloseWrapper } from './GestureCloseWrapper'
import type { usePulledSheet } from './use-pulled-sheet'

type Props = { sheet: ReturnType<typeof usePulledSheet>; isEnabled?: boolean; children: ReactNode }

/**
 * A page that can be dragged down to close it. Its white background is hidden then, as it would show at the round
 * corners.
 */
export function PulledSheet({ sheet: { wrapper, panValue, close }, isEnabled, children }: Props) {
  const opacity = useMemo(() => between(panValue, 0, 0.001, 1, 0), [panValue])
  return (
    <GestureCloseWrapper ref={wrapper} panValue={panValue} isEnabled={isEnabled} onClose={close} style={styles.screen}>
      <Animated.View style={[styles.background, { opacity }]} />
      {children}
    </GestureCloseWrapper>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  background: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.WHITE },
})
