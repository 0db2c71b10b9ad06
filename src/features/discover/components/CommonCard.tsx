import { memo } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { CARD_SHADOW } from '@/ui/theme/shadow'
import type { InsightItem } from '../state/records'
import { BookmarkFooter } from './BookmarkFooter'
import { BookmarkIcon, LikeIcon, ShareIcon } from './ContentIcons'
import { ContentPicture } from './ContentPicture'
import { formatCountNumber } from './format-count-number'
import { useContentActions, type GetSource } from './use-content-actions'

type Props = {
  item: InsightItem
  getSourceForAnalytics?: GetSource
  /** Shows the icons below the picture instead of on it. */
  showFooter?: boolean
  imageStyles?: StyleProp<ViewStyle>
  iconsContainer?: StyleProp<ViewStyle>
  containerStyle?: StyleProp<ViewStyle>
}

/** A card for content that consists of one picture and is read in the feed. */
const CommonCard = memo(function CommonCard(props: Props) {
  const { item, getSourceForAnalytics, showFooter = false, imageStyles, iconsContainer, containerStyle } = props
  const { title, file = '', likes_count, is_liked, in_bookmarks } = item
  const { like, bookmark, sharePicture } = useContentActions(item, getSourceForAnalytics)
  return (
    <View style={[styles.card, containerStyle]}>
      <ContentPicture source={file} label={title} style={[styles.picture, imageStyles]} />
      {showFooter ? (
        <BookmarkFooter
          isInBookmark={in_bookmarks}
          isLiked={is_liked}
          likesCount={likes_count}
          onPressLike={like}
          onPressShare={sharePicture}
          onPressBookmark={bookmark}
          style={styles.footer}
        />
      ) : (
        <View style={[styles.icons, iconsContainer]}>
          <View style={styles.group}>
            <LikeIcon
              isLiked={is_liked}
              icon={is_liked ? IMAGES.ICON_LIKE_FULL : IMAGES.ICON_LIKE_WHITE_SHADOW}
              onPress={like}
            />
            <TextComponent style={styles.likes}>{formatCountNumber(likes_count)}</TextComponent>
          </View>
          <View style={styles.group}>
            <ShareIcon onPress={sharePicture} />
            <BookmarkIcon isInBookmark={in_bookmarks} style={styles.bookmark} onPress={bookmark} />
          </View>
        </View>
      )}
    </View>
  )
})

type CardProps = Pick<Props, 'item' | 'getSourceForAnalytics'>

export const QuoteCard = (props: CardProps) => <CommonCard {...props} />
export const InfographicCard = (props: CardProps) => <CommonCard {...props} showFooter imageStyles={styles.square} />

const CORNER = dw(15)

const styles = StyleSheet.create({
  card: {
    marginHorizontal: dw(15),
    borderRadius: CORNER,
    backgroundColor: COLORS.WHITE,
    ...CARD_SHADOW,
  },
  picture: { width: '100%', aspectRatio: 23 / 15, borderRadius: CORNER },
  square: { aspectRatio: 1, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  icons: {
    position: 'absolute',
    left: dw(15),
    right: dw(15),
    top: dw(12),
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  group: { flexDirection: 'row', alignItems: 'center', pointerEvents: 'box-none' },
  likes: {
    ...FONT_STYLE.SEMI_BOLD,
    marginLeft: dw(5),
    color: COLORS.WHITE,
    textShadowColor: getColorAlpha(COLORS.PROPER_BLACK, 0.5),
    textShadowOffset: { width: 0, height: 0 },
    textShadowRadius: 4,
  },
  bookmark: { marginLeft: dw(15) },
  footer: { paddingHorizontal: dw(15), paddingVertical: dw(12) },
})
