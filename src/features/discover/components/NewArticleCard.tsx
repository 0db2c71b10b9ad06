import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { getItemKey, SHARED_ELEMENTS_ID as ID } from '@/core/navigation/shared-elements'
import { useAppSelector } from '@/core/store/hooks'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import type { Picture } from '@/ui/pictures/images'
import { SharedElement } from '@/ui/shared-elements/SharedElement'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { createShadow } from '@/ui/theme/shadow'
import { INSIGHT_TITLE_COLOR, INSIGHT_TITLE_POSITION, INSIGHT_TYPES } from '../state/constants'
import { selectReadStatus } from '../state/insight-selectors'
import type { InsightItem, SuperStoryItem } from '../state/records'
import { ContentPicture } from './ContentPicture'

const IMAGE = { WIDTH_IMAGE: dw(125), HEIGHT_IMAGE: dw(95), BORDER_RADIUS_IMAGE: dw(17) }
/** The border around unread content and its distance from the picture. */
const FRAME = { BORDER_PADDING: dw(2), BORDER_WEIGHT: dw(2) }
const FRAME_WIDTH = FRAME.BORDER_PADDING + FRAME.BORDER_WEIGHT

/** For the list that contains the cards. */
const SIZES = {
  ...IMAGE,
  ...FRAME,
  BORDER_RADIUS: IMAGE.BORDER_RADIUS_IMAGE + FRAME_WIDTH,
  WIDTH: IMAGE.WIDTH_IMAGE + 2 * FRAME_WIDTH,
  HEIGHT: IMAGE.HEIGHT_IMAGE + 2 * FRAME_WIDTH,
  MARGIN_HORIZONTAL: dw(1),
}

const { SUPER_STORY, VIDEO, PODCAST, QUIZ, ARTICLE, REFLECTION_QUESTION } = INSIGHT_TYPES

const STOCK_PICTURES: Partial<Record<string, Picture>> = {
  [VIDEO]: require('./tile-video.webp'),
  [PODCAST]: require('./tile-podcast.webp'),
  [QUIZ]: require('./tile-quiz.webp'),
  [ARTICLE]: require('./tile-article.webp'),
  [REFLECTION_QUESTION]: require('./tile-reflection.webp'),
}

type Content = InsightItem | SuperStoryItem
type Props<Item extends Content> = { item: Item; onPress: (item: Item) => void }

/** A small card with the title on the picture. */
export const NewArticleCard = Object.assign(
  memo(function NewArticleCard({ item, onPress }: Props<Content>) {
    const { title, type, title_position: position, title_color, featured_type } = item as InsightItem
    const isUnread = useIsUnread(item)
    const frameColor = isUnread && (type === SUPER_STORY ? COLORS.SEA : COLORS.DUSTY_ORANGE)
    const key = getItemKey(item)
    return (
      <TouchableComponent
        hasOpacity={false}
        aria-label={title}
        onPress={() => onPress(item)}
        style={[styles.frame, { borderColor: frameColor || COLORS.TRANSPARENT }]}
      >
        <View style={styles.shadow}>
          <View style={styles.picture}>
            <SharedElement id={ID.IMAGE + key} style={styles.image}>
              <ContentPicture source={getTilePicture(item)} />
            </SharedElement>
            <SharedElement
              id={[ID.EMPTY_PREVIEW + key, ID.EMPTY + key, ID.INFO_BLOCK + key]}
              style={StyleSheet.absoluteFill}
            />
            {featured_type ? <SharedElement id={ID.BADGE + key} style={styles.noBadge} /> : null}
            <SharedElement id={ID.BG + key} style={styles.background} />
            <View style={[styles.titleBox, position === TOP && styles.top, position === BOTTOM && styles.bottom]}>
              <SharedElement id={ID.TITLE + key}>
                <TextComponent
                  numberOfLines={3}
                  style={[styles.title, title_color === INSIGHT_TITLE_COLOR.DARK ? styles.dark : styles.light]}
                >
                  {title}
                </TextComponent>
              </SharedElement>
            </View>
          </View>
        </View>
      </TouchableComponent>
    )
  }),
  SIZES,
)

const { TOP, BOTTOM } = INSIGHT_TITLE_POSITION

/** Only new content can be unread. */
function useIsUnread(item: Content) {
  const { id: itemId, is_new, user_link_habit_id: userHabitId } = item as InsightItem
  const isRead = useAppSelector(state => selectReadStatus(state, { itemId, userHabitId }))
  return Boolean(is_new) && !isRead
}

/** The item's own picture is only used if it has a position for the title; otherwise the card shows a stock picture. */
function getTilePicture(item: Content) {
  const { type, title_position, carousel_preview, preview, file } = item as InsightItem
  const hasOwn = type === SUPER_STORY || (title_position && carousel_preview)
  return hasOwn ? carousel_preview || preview || file || '' : STOCK_PICTURES[type]
}

const styles = StyleSheet.create({
  frame: {
    width: SIZES.WIDTH,
    height: SIZES.HEIGHT,
    marginHorizontal: SIZES.MARGIN_HORIZONTAL,
    padding: SIZES.BORDER_PADDING,
    borderWidth: SIZES.BORDER_WEIGHT,
    borderRadius: SIZES.BORDER_RADIUS,
  },
  shadow: {
    borderRadius: SIZES.BORDER_RADIUS_IMAGE,
    ...createShadow({ color: COLORS.PROPER_BLACK, opacity: 0.15, radius: 2, offset: 1 }),
  },
  picture: {
    width: SIZES.WIDTH_IMAGE,
    height: SIZES.HEIGHT_IMAGE,
    borderRadius: SIZES.BORDER_RADIUS_IMAGE,
    overflow: 'hidden',
  },
  image: { ...StyleSheet.absoluteFill, borderRadius: SIZES.BORDER_RADIUS_IMAGE, overflow: 'hidden' },
  noBadge: { position: 'absolute', width: 0, height: 0 },
  // Hidden below the card. The shared element of the page's white body starts here.
  background: { position: 'absolute', left: 0, right: 0, bottom: -1, height: 1, backgroundColor: COLORS.WHITE },
  titleBox: { flex: 1, justifyContent: 'center', paddingHorizontal: dw(10), paddingVertical: dw(8) },
  top: { justifyContent: 'flex-start' },
  bottom: { justifyContent: 'flex-end' },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(13), lineHeight: dw(17) },
  dark: { color: COLORS.DARK_BLUE },
  light: {
    color: COLORS.WHITE,
    textShadowColor: getColorAlpha(COLORS.PROPER_BLACK, 0.3),
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 3,
  },
})
