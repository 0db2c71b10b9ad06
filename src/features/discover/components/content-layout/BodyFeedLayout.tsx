import { useImperativeHandle, useRef, type ReactNode, type Ref } from 'react'
import {
  Animated,
  Image,
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
} from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { SHARED_ELEMENTS_ID as ID } from '@/core/navigation/shared-elements'
import { PullableScrollView } from '@/ui/articles/PullableScrollView'
import { useScrollEvent } from '@/ui/lists/use-scroll-event'
import { IMAGES } from '@/ui/pictures/images'
import { SharedElement } from '@/ui/shared-elements/SharedElement'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { BookmarkFooter } from '../BookmarkFooter'
import { HEIGHT_PREVIEW } from './PreviewFeedLayout'

export type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>
export type FeedLayoutHandle = { scrollToTop: () => void; scrollToBottom: () => void }

export type BodyProps = {
  content?: ReactNode
  onScroll?: (event: ScrollEvent) => void
  onScrollBeginDrag?: (event: ScrollEvent) => void
  onScrollEndDrag?: (event: ScrollEvent) => void
  /** Height of the scroll view, and of its content. */
  onLayout?: (event: LayoutChangeEvent) => void
  onContentSizeChange?: (width: number, height: number) => void
  onPressLike?: () => void
  onPressShare?: () => void
  onPressBookmark?: () => void
  isVisibleLike?: boolean
  isVisibleShare?: boolean
  isVisibleBookmark?: boolean
  /** Hides the row of these three buttons. */
  hideBookmarkFooter?: boolean
  alwaysBounceVertical?: boolean
}

type Props = BodyProps & {
  ref?: Ref<FeedLayoutHandle>
  /** The item's type and id, each after a slash. */
  id: string
  scrollValue: Animated.Value
  isInBookmark?: boolean
  isLiked?: boolean
  likesCount?: number
}

/** The white body of a page, which scrolls over its picture. */
export function BodyFeedLayout({ ref, id, scrollValue, content, ...props }: Props) {
  const { hideBookmarkFooter = false, alwaysBounceVertical = true } = props
  const { top } = useSafeAreaInsets()
  const scroller = useRef<ScrollView>(null)
  useImperativeHandle(ref, () => ({
    scrollToTop: () => scroller.current?.scrollTo({ y: 0, animated: false }),
    scrollToBottom: () => scroller.current?.scrollToEnd({ animated: true }),
  }))

  const onScroll = useScrollEvent(scrollValue, { onScroll: props.onScroll })
  return (
    <PullableScrollView
      ref={scroller}
      onScroll={onScroll}
      onScrollBeginDrag={props.onScrollBeginDrag}
      onScrollEndDrag={props.onScrollEndDrag}
      onLayout={props.onLayout}
      onContentSizeChange={props.onContentSizeChange}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      disableScrollViewPanResponder
      alwaysBounceVertical={alwaysBounceVertical}
      style={styles.scroller}
      contentContainerStyle={[styles.page, { paddingTop: HEIGHT_PREVIEW + top }]}
    >
      <View style={styles.body}>
        <SharedElement id={ID.BG + id} style={styles.sheet} />
        <SharedElement id={ID.AQUARELLE + id} style={styles.paint}>
          <Image source={IMAGES.BG_COMMENTS} style={styles.paintPicture} />
        </SharedElement>
        {!hideBookmarkFooter && (
          <SharedElement id={ID.INFO_BLOCK + id}>
            <BookmarkFooter {...props} style={styles.actions} />
          </SharedElement>
        )}
        {content}
      </View>
    </PullableScrollView>
  )
}

const CORNERS = { borderTopLeftRadius: dw(15), borderTopRightRadius: dw(15) }

const styles = StyleSheet.create({
  scroller: { flex: 1 },
  // A short body extends to the bottom of the screen.
  page: { flexGrow: 1 },
  // Clips the background picture, which would make the page longer.
  body: { ...CORNERS, flexGrow: 1, overflow: 'hidden' },
  sheet: { ...StyleSheet.absoluteFill, ...CORNERS, backgroundColor: COLORS.WHITE },
  paint: { position: 'absolute', bottom: dh(-150), width: '100%', aspectRatio: 375 / 447, pointerEvents: 'none' },
  paintPicture: { width: '100%', height: '100%' },
  actions: { marginTop: dh(25), paddingHorizontal: dw(20) },
})
