import type { Ref } from 'react'
import type { Animated } from 'react-native'
import type { BodyProps, FeedLayoutHandle } from '../../components/content-layout/BodyFeedLayout'
import type { InsightItem } from '../../state/records'

/** What every kind of page in the viewer gets. */
export type PageProps = Pick<BodyProps, 'onScroll'> & {
  ref?: Ref<FeedLayoutHandle>
  item: InsightItem
  /** A neighbour of the open page: it plays nothing and tells nothing. */
  isDummy: boolean
  /** Nothing lies over the viewer. */
  isFocus: boolean
  /** 1 while the controls over the page are shown, 0 while pages are turned. */
  animValueControlsVisible: Animated.Value
  /** How far the page is pulled away. */
  panValue: Animated.Value
  scrollValue: Animated.Value
  getSourceForAnalytics: (item: InsightItem) => string
  onPressClose: () => void
  onPressLike: () => void
  onPressShare: () => void
  onPressBookmark: () => void
  /** The person has read, heard or seen all of it. */
  trackEventSuccess: () => void
}
