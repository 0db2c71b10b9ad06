import { useEffect, useRef, type ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { useIsKeyboardShown } from '@/ui/inputs/keyboard'
import { dw, WINDOW } from '@/ui/theme/dimensions'

const HEIGHT = dw(540)

type Props = {
  /** For a page with several steps: each begins at its top. */
  step?: string
  children: ReactNode
}

/** For a page whose parts share the height of a phone. In a lower window it scrolls, except while somebody types. */
export function TallPage({ step, children }: Props) {
  const isTyping = useIsKeyboardShown()
  const scroller = useRef<ScrollView>(null)
  useEffect(() => scroller.current?.scrollTo({ y: 0, animated: false }), [step])
  if (WINDOW.height >= HEIGHT) return children
  return (
    <ScrollView
      ref={scroller}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.page, !isTyping && styles.tall]}
    >
      {children}
    </ScrollView>
  )
}

const styles = StyleSheet.create({ page: { flexGrow: 1 }, tall: { minHeight: HEIGHT } })
