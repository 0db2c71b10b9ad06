/*
 * Wraps the content of one tab in a vertical scroll view that writes its offset to the value owned
 * by the screen.
 */
import type { ReactNode } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { HideableView } from '@/ui/animations/HideableView'
import { useScrollEvent } from '@/ui/lists/use-scroll-event'
import { dw } from '@/ui/theme/dimensions'

type Props = {
  /** False for the page that is outside the screen. */
  isShown: boolean
  /** Receives the scroll offset. */
  scrollValue: Animated.Value
  /**
   * Turns off bouncing and the bottom padding, so the content reaches the screen edge and has to
   * leave room for the bottom inset itself.
   */
  hasFooter?: boolean
  children: ReactNode
}

/** The page of a tab. */
export function TabPage({ isShown, scrollValue, hasFooter = false, children }: Props) {
  const { bottom } = useSafeAreaInsets()
  const onScroll = useScrollEvent(scrollValue)
  return (
    <HideableView isHidden={!isShown} style={styles.page}>
      <Animated.ScrollView
        bounces={!hasFooter}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        contentContainerStyle={[styles.content, !hasFooter && { paddingBottom: dw(25) + bottom }]}
      >
        {children}
      </Animated.ScrollView>
    </HideableView>
  )
}

/**
 * The width is half of the row that the screen slides. Short content grows to the full height,
 * which lets a footer sit at the bottom.
 */
const styles = StyleSheet.create({
  page: { width: dw(375) },
  content: { flexGrow: 1, paddingHorizontal: dw(15) },
})
