import type { Ref } from 'react'
import type { Animated } from 'react-native'
import type { BodyProps, FeedLayoutHandle } from '../../components/content-layout/BodyFeedLayout'
import type { InsightItem } from '../../state/records'

/** The props of every page type in the viewer. */
export type PageProps = Pick<BodyProps, 'onScroll'> & {
  ref?: Ref<FeedLayoutHandle>
  item: InsightItem
  /** A neighbour of the open page, which must not play media or report events. */
  isDummy: boolean
  /** No other screen covers the viewer. */
  isFocus: boolean
  /** Opacity of the controls: 0 while pages are swiped. */
  animValueControlsVisible: Animated.Value
  /** How far the page is pulled down to close it. */
  panValue: Animated.Value
  scrollValue: Animated.Value
  getSourceForAnalytics: (item: InsightItem) => string
  onPressClose: () => void
  onPressLike: () => void
  onPressShare: () => void
  onPressBookmark: () => void
  /** Reports that the item was read, heard or watched completely. */
  trackEventSuccess: () => void
}
