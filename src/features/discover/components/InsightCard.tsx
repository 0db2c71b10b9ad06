import { memo } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { t } from '@/core/texts'
import { INSIGHT_TYPES } from '../state/constants'
import type { InsightItem } from '../state/records'
import { CardWithImage } from './CardWithImage'
import { getPicture } from './ContentPicture'
import { FEATURED_TYPES_LOCALIZATION } from './featured-types'
import { Icon } from './Icon'
import { ShimmerPreviewComponent } from './ShimmerPreviewComponent'
import { TypeBadgeComponent } from './TypeBadgeComponent'
import { useContentActions, type GetSource } from './use-content-actions'

type Props = {
  item: InsightItem
  onPress: (item: InsightItem) => void
  getSourceForAnalytics?: GetSource
  isVisibleLikes?: boolean
  withoutBookmark?: boolean
  textContainerStyles?: StyleProp<ViewStyle>
}

const { QUIZ, PODCAST, VIDEO, ARTICLE, REFLECTION_QUESTION } = INSIGHT_TYPES

/** An item of the feed as a large card. */
export const InsightCard = memo(function InsightCard({ item, onPress, getSourceForAnalytics, ...passed }: Props) {
  const { id, type, featured_type } = item
  const isQuestion = type === REFLECTION_QUESTION
  const { like, bookmark } = useContentActions(item, getSourceForAnalytics)
  const badge = featured_type && FEATURED_TYPES_LOCALIZATION[featured_type]
  return (
    <CardWithImage
      {...passed}
      id={`${type}/${id}`}
      preview={getPicture(item)}
      imagePreview={<ShimmerPreviewComponent />}
      badge={badge && t(badge)}
      typeBadge={<TypeBadgeComponent type={type} />}
      title={isQuestion ? item.title || item.question : item.title}
      icon={<Icon item={item} />}
      subtitle={getDuration(item)}
      description={isQuestion || type === QUIZ ? undefined : item.description}
      isLiked={item.is_liked}
      likesCount={item.likes_count}
      inBookmarks={item.in_bookmarks}
      onPress={() => onPress(item)}
      onPressLike={like}
      onPressBookmark={bookmark}
    />
  )
})

function getDuration(item: InsightItem) {
  const minutes = getMinutes(item)
  return minutes ? t<string>('INSIGHT.SUBTITLE_DURATION', { minutes }) : undefined
}

function getMinutes({ type, time_to_pass, duration = 0, time }: InsightItem) {
  if (type === QUIZ) return time_to_pass
  if (type === PODCAST || type === VIDEO) return Math.round(duration / 60)
  return type === ARTICLE ? time : undefined
}
