import { useEffect, useState, type ReactNode } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { KeyboardAvoider } from '@/ui/inputs/keyboard'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { useScrollEvent } from '@/ui/lists/use-scroll-event'
import { BgComponent, type Background } from './BgComponent'
import { useScrollEnd, type ScrollSizes } from './scroll-end'

type Props = Background & {
  /** Header and buttons are on top of the body. */
  header?: ReactNode
  footer?: ReactNode
  children?: ReactNode
  /** The page has its own scroll view, so the body isn't scrollable. */
  inScroll?: boolean
  /** Receives the scroll offset of the body. */
  animValueScroll?: Animated.Value
  /** A new key resets the scroll position. */
  keyPage?: string
  /** The fraction of the way that counts as its end. */
  trackScrollToEndCoefficient?: number
  onScrollToEnd?: (() => void) | null
  /** Reports whether the body is longer than the visible area. */
  onLengthKnown?: (isLong: boolean) => void
}

/** The layout of a page: background, header, body and buttons. Avoids the keyboard. */
export function PagesWrapper(props: Props) {
  const { header, footer, children, inScroll = true, backgroundColor, backgroundImage, backgroundStyle } = props
  return (
    <KeyboardAvoider style={styles.screen}>
      <BgComponent
        backgroundColor={backgroundColor}
        backgroundImage={backgroundImage}
        backgroundStyle={backgroundStyle}
      >
        {header}
        {inScroll ? <View style={styles.screen}>{children}</View> : <ScrolledBody key={props.keyPage} {...props} />}
        {footer}
      </BgComponent>
    </KeyboardAvoider>
  )
}

function ScrolledBody(props: Props) {
  const { children, animValueScroll, trackScrollToEndCoefficient, onScrollToEnd, onLengthKnown } = props
  const [ownValue] = useState(() => new Animated.Value(0))
  const offset = animValueScroll ?? ownValue
  const measure = useLatestCallback(useScrollEnd(onScrollToEnd, trackScrollToEndCoefficient))
  const compare = (known: Partial<ScrollSizes>) => {
    const { viewport, content } = measure(known)
    if (viewport && content) onLengthKnown?.(content > viewport + 1)
  }
  const isWatched = Boolean(onScrollToEnd)
  useEffect(() => {
    if (isWatched) measure({})
  }, [isWatched, measure])

  const onScroll = useScrollEvent(offset, {
    onScroll: isWatched ? ({ nativeEvent }) => measure({ offset: nativeEvent.contentOffset.y }) : undefined,
  })
  return (
    <Animated.ScrollView
      onScroll={onScroll}
      scrollEventThrottle={16}
      alwaysBounceVertical={false}
      keyboardShouldPersistTaps="handled"
      onLayout={({ nativeEvent }) => compare({ viewport: nativeEvent.layout.height })}
      onContentSizeChange={(_, height) => compare({ content: height })}
      style={styles.screen}
      contentContainerStyle={styles.content}
    >
      {children}
    </Animated.ScrollView>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1 }, content: { flexGrow: 1 } })
