import { memo } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { BookmarkIcon, LikeIcon, ShareIcon } from './ContentIcons'
import { formatCountNumber } from './format-count-number'

type Props = {
  isVisibleLike?: boolean
  isVisibleShare?: boolean
  isVisibleBookmark?: boolean
  isLiked?: boolean
  isInBookmark?: boolean
  likesCount?: number
  onPressLike?: () => void
  onPressShare?: () => void
  onPressBookmark?: () => void
  style?: StyleProp<ViewStyle>
  likesStyle?: StyleProp<TextStyle>
}

/** The like, share and bookmark buttons below a piece of content. */
export const BookmarkFooter = memo(function BookmarkFooter({
  isVisibleLike = true,
  isVisibleShare = true,
  isVisibleBookmark = true,
  isLiked,
  isInBookmark,
  likesCount,
  onPressLike,
  onPressShare,
  onPressBookmark,
  style,
  likesStyle,
}: Props) {
  return (
    <View style={[styles.row, style]}>
      <View style={styles.group}>
        {isVisibleLike && (
          <>
            <LikeIcon
              isLiked={isLiked}
              icon={isLiked ? IMAGES.ICON_LIKE_ORANGE : IMAGES.ICON_UNLIKE_BROWN}
              onPress={onPressLike}
            />
            <TextComponent style={[styles.likes, likesStyle]}>{formatCountNumber(likesCount)}</TextComponent>
          </>
        )}
      </View>
      <View style={styles.group}>
        {isVisibleShare && (
          <ShareIcon icon={IMAGES.ICON_SHARE_COLORED} iconStyle={styles.brown} onPress={onPressShare} />
        )}
        {isVisibleBookmark && (
          <BookmarkIcon
            isInBookmark={isInBookmark}
            icon={isInBookmark ? IMAGES.ICON_BOOKMARK_ACTIVE : IMAGES.ICON_BOOKMARK_COLORED}
            iconStyle={isInBookmark ? styles.orange : styles.brown}
            style={styles.bookmark}
            onPress={onPressBookmark}
          />
        )}
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  group: { flexDirection: 'row', alignItems: 'center' },
  likes: { marginLeft: dw(7), color: COLORS.COCOA },
  bookmark: { marginLeft: dw(20) },
  brown: { tintColor: COLORS.COCOA },
  orange: { tintColor: COLORS.DUSTY_ORANGE },
})
