/*
 * Shows an article in the feed layout, with a second set of action buttons after the text, and
 * decides when it counts as read. Two paths lead to that: scrolling far enough, or keeping a text
 * open that fits on the screen. Both end in `countAsRead`, which reports once. A neighbour page
 * takes neither path.
 */
import { useEffect, useRef } from 'react'
import { StyleSheet } from 'react-native'
import { BookmarkFooter } from '../../components/BookmarkFooter'
import { Content } from '../../components/content-layout/Content'
import { FeedLayout } from '../../components/content-layout/FeedLayout'
import { HEIGHT_PREVIEW } from '../../components/content-layout/PreviewFeedLayout'
import type { ScrollEvent } from '../../components/content-layout/BodyFeedLayout'
import { feedViewabilityTimes } from '../../state/constants'
import type { InsightItem } from '../../state/records'
import { HeaderComponent } from '@/ui/headers/HeaderComponent'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { COLORS } from '@/ui/theme/colors'
import { dh } from '@/ui/theme/dimensions'
import { PageControls } from './PageControls'
import type { PageProps } from './page-props'

/** An article with its picture, and buttons to like, share and bookmark it before and after the text. */
export function ArticleLayout({ item: article, ...props }: PageProps) {
  const { isDummy, isFocus, panValue, scrollValue, onPressClose, onPressLike, onPressShare, onPressBookmark } = props
  // A ref rather than state, since nothing on the screen depends on it. It lives as long as the
  // mounted page, so coming back to a page that stayed mounted doesn't report again.
  const isFullRead = useRef(false)
  const actions = { onPressLike, onPressShare, onPressBookmark }

  const countAsRead = useLatestCallback(() => {
    if (isFullRead.current) return
    isFullRead.current = true
    props.trackEventSuccess()
  })
  // The caller hears of each scroll event first, whether or not the article has been read already.
  const follow = (event: ScrollEvent) => {
    props.onScroll?.(event)
    if (!isDummy && isRead(event)) countAsRead()
  }
  // An article that fits on the screen can't be scrolled, so it counts as read after a while.
  const heights = useRef({ page: 0, text: Infinity })
  // Losing focus or becoming a neighbour clears the timer, and the full wait starts again on
  // return. The text height starts at Infinity, so an article that hasn't been measured when the
  // timer fires isn't taken for a short one. The heights are read at that moment, not when the
  // timer is set.
  useEffect(() => {
    if (isDummy || !isFocus) return
    // The extra 1 allows for rounding: a text of 800.6 on a page of 800 still fits.
    const checkHeight = () => heights.current.text <= heights.current.page + 1 && countAsRead()
    const timer = setTimeout(checkHeight, feedViewabilityTimes.FROM_OPEN_TO_SUCCESS_TIME)
    return () => clearTimeout(timer)
  }, [isDummy, isFocus, countAsRead])

  return (
    <>
      <FeedLayout
        ref={props.ref}
        item={article}
        header={<HeaderComponent title={article.title ?? ''} onClosePress={onPressClose} />}
        content={<Content article={article} footer={<Footer article={article} {...actions} />} />}
        canControlledColorStatusBar={false}
        onScroll={follow}
        onLayout={({ nativeEvent }) => (heights.current.page = nativeEvent.layout.height)}
        onContentSizeChange={(_, height) => (heights.current.text = height)}
        panValue={panValue}
        scrollValue={scrollValue}
        {...actions}
      />
      <PageControls {...props} />
    </>
  )
}

type Actions = Pick<PageProps, 'onPressLike' | 'onPressShare' | 'onPressBookmark'>

const Footer = ({ article, ...actions }: Actions & { article: InsightItem }) => (
  <BookmarkFooter
    {...actions}
    isInBookmark={article.in_bookmarks}
    isLiked={article.is_liked}
    likesCount={article.likes_count}
    style={styles.footer}
  />
)

/** A long article counts as read after scrolling by one screen, a short one at its end. */
function isRead({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }: ScrollEvent) {
  // With a screen of 800, a preview of 300 and a content of 3000, the limit is min(500, 2199) =
  // 500. With a content of 900 it is min(500, 99) = 99, one unit before the end, so a fractional
  // last offset still counts.
  const { height } = layoutMeasurement
  return contentOffset.y >= Math.min(height - HEIGHT_PREVIEW, contentSize.height - height - 1)
}

const styles = StyleSheet.create({
  footer: {
    marginTop: dh(20),
    marginBottom: dh(72),
    paddingTop: dh(20),
    borderTopWidth: dh(1),
    borderTopColor: COLORS.PALE_SALMON,
  },
})
