import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { SHARED_ELEMENTS_ID as ID } from '@/core/navigation/shared-elements'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { IMAGES } from '@/ui/pictures/images'
import { SharedElement } from '@/ui/shared-elements/SharedElement'
import { ReadingText } from '@/ui/text/ReadingText'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HIT_SLOP_20 } from '@/ui/theme/hit-slops'
import { CARD_SHADOW } from '@/ui/theme/shadow'
import { Badge } from './Badge'
import { BookmarkIcon, LikeIcon } from './ContentIcons'
import { formatCountNumber } from './format-count-number'

type Props = {
  /** Key of the shared elements that animate into the opened page: the item's type, a slash and its id. */
  id?: string
  /** URL of the picture. */
  preview?: string
  /** Shown while the picture loads. */
  imagePreview?: ReactNode
  imageWidth?: number
  imageHeight?: number
  title?: string
  /** Shown after the title. */
  icon?: ReactNode
  /** Shown after the likes. */
  subtitle?: string
  description?: string
  badge?: string
  /** Shown on the picture. */
  typeBadge?: ReactNode
  likesCount?: number
  isLiked?: boolean
  inBookmarks?: boolean
  isVisibleLikes?: boolean
  withoutBookmark?: boolean
  /** Shown before the bookmark. */
  otherButtons?: ReactNode
  onPress?: () => void
  onPressLike?: () => void
  onPressBookmark?: () => void
  style?: StyleProp<ViewStyle>
  textContainerStyles?: StyleProp<ViewStyle>
}

/** A large card: a picture with text below. */
export function CardWithImage(props: Props) {
  const { id = '', title, icon, imageWidth: width = dw(345), onPress, style } = props
  return (
    <View style={[styles.card, { width }, style]}>
      {/* Behind everything else, so that the icons are separate controls for screen readers. */}
      <TouchableComponent
        hasOpacity={false}
        vibration={false}
        aria-label={title}
        onPress={onPress}
        style={StyleSheet.absoluteFill}
      />
      <PictureArea {...props} />
      <View style={[styles.texts, props.textContainerStyles]}>
        <SharedElement id={`${ID.BG}/${id}`} style={styles.background} />
        <SharedElement id={`${ID.EMPTY}/${id}`} style={styles.layer} />
        <View style={styles.titleRow}>
          {title ? (
            <SharedElement id={`${ID.TITLE}/${id}`} style={styles.titleBox}>
              <ReadingText aria-hidden style={styles.title}>
                {title}
              </ReadingText>
            </SharedElement>
          ) : null}
          {icon}
        </View>
        <SharedElement id={`${ID.TEXT}/${id}`} style={styles.passing}>
          <LikesLine {...props} />
          {props.description ? <TextComponent style={styles.description}>{props.description}</TextComponent> : null}
        </SharedElement>
      </View>
    </View>
  )
}

function PictureArea(props: Props) {
  const { id = '', preview, imagePreview, badge, inBookmarks, withoutBookmark, onPressBookmark } = props
  const { imageWidth: width = dw(345), imageHeight: height = dw(147) } = props
  return (
    <View style={[styles.picture, { width, height }]}>
      <SharedElement id={`${ID.IMAGE}/${id}`} style={styles.layer}>
        <CachedImage
          source={preview === undefined ? undefined : { uri: preview }}
          preview={preview === '' ? undefined : imagePreview}
          resizeMode="cover"
          style={styles.fill}
        />
      </SharedElement>
      <SharedElement id={`${ID.EMPTY_PREVIEW}/${id}`} style={[styles.layer, styles.topCorners]} />
      <SharedElement id={`${ID.ICON}/${id}`} style={styles.layer}>
        {props.typeBadge}
      </SharedElement>
      <SharedElement id={`${ID.BADGE}/${id}`} style={badge ? styles.badge : styles.noBadge}>
        {badge ? <Badge text={badge} /> : null}
      </SharedElement>
      <View style={styles.buttons}>
        {props.otherButtons}
        {!withoutBookmark && <BookmarkIcon isInBookmark={inBookmarks} onPress={onPressBookmark} />}
      </View>
    </View>
  )
}

function LikesLine({ subtitle, isVisibleLikes = true, isLiked, likesCount, onPressLike }: Props) {
  if (!isVisibleLikes && !subtitle) return null
  const likes = isVisibleLikes ? formatCountNumber(likesCount) : null
  return (
    <View style={styles.likesLine}>
      {isVisibleLikes && (
        <LikeIcon
          isLiked={isLiked}
          icon={isLiked ? IMAGES.ICON_LIKE_ORANGE : IMAGES.ICON_UNLIKE_ORANGE}
          hitSlop={HIT_SLOP_20}
          style={styles.like}
          iconStyle={styles.likeIcon}
          onPress={onPressLike}
        />
      )}
      <TextComponent style={styles.likes}>{[likes, subtitle].filter(Boolean).join('・')}</TextComponent>
    </View>
  )
}

const CORNER = dw(15)
const TOUCH_THROUGH = { pointerEvents: 'box-none' } as const

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    borderRadius: CORNER,
    backgroundColor: COLORS.WHITE,
    ...CARD_SHADOW,
  },
  picture: {
    ...TOUCH_THROUGH,
    borderTopLeftRadius: CORNER,
    borderTopRightRadius: CORNER,
    backgroundColor: COLORS.PINKISH_GREY,
    overflow: 'hidden',
  },
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  topCorners: { borderTopLeftRadius: CORNER, borderTopRightRadius: CORNER },
  fill: { width: '100%', height: '100%' },
  badge: { position: 'absolute', left: dw(10), top: dw(10), pointerEvents: 'none' },
  noBadge: { position: 'absolute', width: 1, height: 1, pointerEvents: 'none' },
  buttons: { ...TOUCH_THROUGH, position: 'absolute', right: dw(10), top: dw(10), flexDirection: 'row', gap: dw(15) },
  texts: { ...TOUCH_THROUGH, padding: CORNER, paddingTop: dw(12) },
  background: {
    ...StyleSheet.absoluteFill,
    borderBottomLeftRadius: CORNER,
    borderBottomRightRadius: CORNER,
    backgroundColor: COLORS.WHITE,
    pointerEvents: 'none',
  },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', pointerEvents: 'none' },
  titleBox: { flex: 1, marginRight: dw(10) },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(16), lineHeight: dw(21) },
  passing: TOUCH_THROUGH,
  likesLine: { ...TOUCH_THROUGH, flexDirection: 'row', alignItems: 'center', marginTop: dw(6) },
  like: { marginRight: dw(5) },
  likeIcon: { width: dw(18), height: dw(18) },
  likes: { color: COLORS.DUSTY_ORANGE, fontSize: dw(12), lineHeight: dw(18), pointerEvents: 'none' },
  description: { marginTop: dw(6), lineHeight: dw(19), pointerEvents: 'none' },
})
