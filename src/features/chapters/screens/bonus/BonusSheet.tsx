import { useMemo, type ReactNode } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { SHARED_ELEMENTS_ID as ID } from '@/core/navigation/shared-elements'
import { GestureCloseWrapper } from '@/ui/articles/GestureCloseWrapper'
import { SharedElement } from '@/ui/shared-elements/SharedElement'
import { COLORS } from '@/ui/theme/colors'
import type { useBonusSheet } from './use-bonus-sheet'

type Props = { sheet: ReturnType<typeof useBonusSheet>; children: ReactNode }

/** The page lies on white as long as it stands still. Pulled away, it shows the chapter behind its corners. */
export function BonusSheet({ sheet: { wrapper, panValue, close }, children }: Props) {
  const opacity = useMemo(
    () => panValue.interpolate({ inputRange: [0, 0.001], outputRange: [1, 0], extrapolate: 'clamp' }),
    [panValue],
  )
  return (
    <GestureCloseWrapper ref={wrapper} panValue={panValue} onClose={close} style={styles.screen}>
      <Animated.View style={[styles.ground, { opacity }]} />
      <SharedElement id={ID.SCREEN} style={styles.place} />
      {children}
    </GestureCloseWrapper>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  ground: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.WHITE },
  place: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
})
