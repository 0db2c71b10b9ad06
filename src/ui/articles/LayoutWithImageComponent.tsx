import { memo, useContext, useEffect, useState, type ComponentProps, type ReactNode } from 'react'
import { Animated, StyleSheet, View, type Insets } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { IS_WEB } from '@/platform/device/os'
import { HideableView } from '@/ui/animations/HideableView'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { useScrollEvent } from '@/ui/lists/use-scroll-event'
import { COLORS } from '@/ui/theme/colors'
import { dw, WINDOW } from '@/ui/theme/dimensions'
import { useGettingSize } from '@/ui/hooks/use-getting-size'
import { DroppingBar } from './DroppingBar'
import { PullableScrollView } from './PullableScrollView'

type Props = {
  /** Stays at the top while the body scrolls over it. */
  preview: ReactNode
  heightPreview: number
  /** Shown above the picture. It does not scroll. */
  header: ReactNode
  /** Slides in when the body reaches the header. */
  droppingHeader: ReactNode
  body: ReactNode
  /** Follows how far the body is scrolled. */
  scrollValue: Animated.Value
  scrollIndicatorInsets?: Insets
  styleBg?: ComponentProps<typeof Animated.View>['style']
  onSwitchVisibleDroppingHeader?: (isVisible: boolean) => void
  enableSafeArea?: boolean
}

/** A page with a picture at its top and a text that may be long. */
export const LayoutWithImageComponent = memo(function LayoutWithImageComponent(props: Props) {
  const { preview, heightPreview, header, droppingHeader, body, scrollValue, scrollIndicatorInsets, styleBg } = props
  const { onSwitchVisibleDroppingHeader, enableSafeArea = true } = props
  const insets = useContext(SafeAreaInsetsContext)
  const room = heightPreview + (enableSafeArea ? (insets?.top ?? 0) : 0)
  const way = heightPreview - HEADER_ROOM
  const { height, handleLayout } = useGettingSize({ initHeight: WINDOW.height })
  const pageHeight = height ?? 0

  const [isDropped, setIsDropped] = useState(false)
  const tellSwitch = useLatestCallback((isVisible: boolean) => onSwitchVisibleDroppingHeader?.(isVisible))
  useEffect(() => {
    let wasDropped = false
    const listener = scrollValue.addListener(({ value }) => {
      const isNowDropped = value >= way
      if (isNowDropped === wasDropped) return
      wasDropped = isNowDropped
      setIsDropped(isNowDropped)
      tellSwitch(isNowDropped)
    })
    return () => scrollValue.removeListener(listener)
  }, [scrollValue, way, tellSwitch])
  const onScroll = useScrollEvent(scrollValue)

  return (
    <View style={styles.page}>
      <Animated.View style={[styles.background, styleBg]} />
      <View style={[styles.preview, { height: room + BODY_CORNER }]}>{preview}</View>
      <PullableScrollView
        onLayout={handleLayout}
        onScroll={onScroll}
        scrollEventThrottle={16}
        scrollIndicatorInsets={scrollIndicatorInsets}
        // In browsers with a mouse the indicator would take up width.
        showsVerticalScrollIndicator={!IS_WEB}
        style={styles.page}
        // A short page has to scroll far enough for `droppingHeader` too, or its body could stop below the close
        // button.
        contentContainerStyle={[styles.content, { minHeight: pageHeight + way + 1, paddingTop: room }]}
      >
        <View style={{ minHeight: Math.max(0, pageHeight - room) }}>{body}</View>
      </PullableScrollView>
      <HideableView isHidden={isDropped} style={styles.header}>
        {header}
      </HideableView>
      <DroppingBar isShown={isDropped}>{droppingHeader}</DroppingBar>
    </View>
  )
})

/** The picture continues behind the round corners of the body. */
const BODY_CORNER = dw(15)
/** The height of the header and of what sticks out above the body. */
const HEADER_ROOM = dw(60)

const styles = StyleSheet.create({
  page: { flex: 1 },
  background: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.WHITE, pointerEvents: 'none' },
  preview: { position: 'absolute', top: 0, left: 0, right: 0 },
  // What hangs out of the body must not make the page longer.
  content: { overflow: 'hidden' },
  header: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
})
