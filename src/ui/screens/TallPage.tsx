import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { useIsKeyboardShown } from '@/ui/inputs/keyboard'
import { dw, WINDOW } from '@/ui/theme/dimensions'

const HEIGHT = dw(540)

/** For a page whose parts share the height of a phone. In a lower window it scrolls, except while somebody types. */
export function TallPage({ children }: { children: ReactNode }) {
  const isTyping = useIsKeyboardShown()
  if (WINDOW.height >= HEIGHT) return children
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={[styles.page, !isTyping && styles.tall]}>
      {children}
    </ScrollView>
  )
}

const styles = StyleSheet.create({ page: { flexGrow: 1 }, tall: { minHeight: HEIGHT } })
