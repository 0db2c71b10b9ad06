import { useRef, useState, type ReactNode, type Ref } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { getItemKey } from '@/core/navigation/shared-elements'
import { HeaderFeedLayout, type HeaderFeedHandle } from '@/ui/articles/HeaderFeedLayout'
import { STATUS_BAR_STYLES, StatusBar } from '@/ui/StatusBar'
import { BodyFeedLayout, type BodyProps, type FeedLayoutHandle, type ScrollEvent } from './BodyFeedLayout'
import type { ContentItem } from './content-item'
import { HEIGHT_PREVIEW, PreviewFeedLayout } from './PreviewFeedLayout'

type Props = BodyProps & {
  ref?: Ref<FeedLayoutHandle>
  item: ContentItem
  /** Content of the header that appears once the picture has scrolled away. */
  header?: ReactNode
  /** Receives the scroll offset. */
  scrollValue?: Animated.Value
  /** How far the page is pulled down to close it. */
  panValue?: Animated.Value
  /** The status bar is light while the page is open. */
  canControlledColorStatusBar?: boolean
}

/** The layout of a content page: a picture, a white body that scrolls over it, and a header that appears after that. */
export function FeedLayout(props: Props) {
  const { ref, item, header, canControlledColorStatusBar, onScroll, ...body } = props
  const [still] = useState(() => ({ scroll: new Animated.Value(0), pan: new Animated.Value(0) }))
  const { scrollValue = still.scroll, panValue = still.pan } = props
  const bar = useRef<HeaderFeedHandle>(null)
  const isBarShown = useRef(false)

  const follow = (event: ScrollEvent) => {
    const isPictureGone = event.nativeEvent.contentOffset.y >= HEIGHT_PREVIEW
    if (isPictureGone !== isBarShown.current) {
      isBarShown.current = isPictureGone
      StatusBar.setNewStyle(isPictureGone ? STATUS_BAR_STYLES.DARK : STATUS_BAR_STYLES.LIGHT)
      if (isPictureGone) bar.current?.show()
      else bar.current?.hidden()
    }
    onScroll?.(event)
  }
  return (
    <View style={styles.page}>
      <PreviewFeedLayout
        item={item}
        scrollValue={scrollValue}
        panValue={panValue}
        canControlledColorStatusBar={canControlledColorStatusBar}
      />
      <BodyFeedLayout
        {...body}
        ref={ref}
        id={getItemKey(item)}
        isInBookmark={item.in_bookmarks}
        isLiked={item.is_liked}
        likesCount={item.likes_count}
        scrollValue={scrollValue}
        onScroll={follow}
      />
      <HeaderFeedLayout ref={bar}>{header}</HeaderFeedLayout>
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
