import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import { BookmarkFooter } from '../../components/BookmarkFooter'
import { Content } from '../../components/content-layout/Content'
import { FeedLayout } from '../../components/content-layout/FeedLayout'
import { HEIGHT_PREVIEW } from '../../components/content-layout/PreviewFeedLayout'
import type { ScrollEvent } from '../../components/content-layout/BodyFeedLayout'
import type { InsightItem } from '../../state/records'
import { HeaderComponent } from '@/ui/headers/HeaderComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh } from '@/ui/theme/dimensions'
import { PageControls } from './PageControls'
import type { PageProps } from './page-props'

/** Text, picture, and the way to like, share and keep it, before the text and after it. */
export function ArticleLayout({ item: article, ...props }: PageProps) {
  const { isDummy, panValue, scrollValue, onPressClose, onPressLike, onPressShare, onPressBookmark } = props
  const isFullRead = useRef(false)
  const actions = { onPressLike, onPressShare, onPressBookmark }

  const follow = (event: ScrollEvent) => {
    props.onScroll?.(event)
    if (isFullRead.current || isDummy || !isRead(event)) return
    isFullRead.current = true
    props.trackEventSuccess()
  }
  return (
    <>
      <FeedLayout
        ref={props.ref}
        item={article}
        header={<HeaderComponent title={article.title ?? ''} onClosePress={onPressClose} />}
        content={<Content article={article} footer={<Footer article={article} {...actions} />} />}
        canControlledColorStatusBar={false}
        onScroll={follow}
        {...{ panValue, scrollValue, ...actions }}
      />
      <PageControls {...props} />
    </>
  )
}

type Actions = Pick<PageProps, 'onPressLike' | 'onPressShare' | 'onPressBookmark'>

const Footer = ({ article, ...actions }: Actions & { article: InsightItem }) => (
  <BookmarkFooter
    {...actions}
    isInBookmark={Boolean(article.in_bookmarks)}
    isLiked={Boolean(article.is_liked)}
    likesCount={article.likes_count}
    style={styles.footer}
  />
)

/** A long article has been read once somebody is a screen further, a short one at its end. */
function isRead({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }: ScrollEvent) {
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
