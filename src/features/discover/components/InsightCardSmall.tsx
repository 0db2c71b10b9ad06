import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { getItemKey, SHARED_ELEMENTS_ID as ID } from '@/core/navigation/shared-elements'
import { t } from '@/core/texts'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { SharedElement } from '@/ui/shared-elements/SharedElement'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { CARD_SHADOW } from '@/ui/theme/shadow'
import type { InsightItem } from '../state/records'
import { BookmarkIcon } from './ContentIcons'
import { ContentPicture, getPicture } from './ContentPicture'
import { FEATURED_TYPES, FEATURED_TYPES_LOCALIZATION } from './featured-types'
import { useContentActions, type GetSource } from './use-content-actions'

/** For the list that contains the cards. */
const SIZES = { WIDTH: dw(144), MARGIN_HORIZONTAL: dw(5), HEIGHT_IMAGE: dw(156) }

type Props = { item: InsightItem; onPress: (item: InsightItem) => void; getSourceForAnalytics?: GetSource }

/** A featured article as a narrow card. */
export const InsightCardSmall = Object.assign(
  memo(function InsightCardSmall({ item, onPress, getSourceForAnalytics }: Props) {
    const { title, in_bookmarks, featured_type } = item
    const { bookmark } = useContentActions(item, getSourceForAnalytics)
    const key = getItemKey(item)
    return (
      <View style={styles.card}>
        <TouchableComponent
          hasOpacity={false}
          vibration={false}
          aria-label={title}
          onPress={() => onPress(item)}
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.picture}>
          <SharedElement id={ID.IMAGE + key} style={styles.layer}>
            <ContentPicture source={getPicture(item)} />
          </SharedElement>
          <SharedElement id={ID.EMPTY_PREVIEW + key} style={styles.layer} />
          {featured_type ? <SharedElement id={ID.BADGE + key} style={styles.noBadge} /> : null}
          <BookmarkIcon isInBookmark={in_bookmarks} style={styles.bookmark} onPress={bookmark} />
        </View>
        <View style={styles.texts}>
          <SharedElement id={ID.BG + key} style={styles.background} />
          <SharedElement id={[ID.EMPTY + key, ID.INFO_BLOCK + key]} style={styles.layer} />
          <SharedElement id={ID.TITLE + key}>
            <FeaturedLine item={item} />
            <TextComponent aria-hidden numberOfLines={2} style={styles.title}>
              {title}
            </TextComponent>
          </SharedElement>
        </View>
      </View>
    )
  }),
  SIZES,
)

/** Why the item is featured: "Ideas for habits" or the expert's name. */
function FeaturedLine({ item: { featured_type = '', expert_name, expert_photo } }: { item: InsightItem }) {
  const isIdea = featured_type === FEATURED_TYPES.IDEAS_FOR_HABITS
  const isExpert = featured_type === FEATURED_TYPES.EXPERTS_SAY || featured_type === FEATURED_TYPES.FAQS_WITH_EXPERTS
  const text = isIdea ? t(FEATURED_TYPES_LOCALIZATION[featured_type]!) : isExpert && expert_name
  if (!text) return null
  return (
    <View style={styles.featured}>
      {expert_photo ? <ContentPicture source={expert_photo} style={styles.photo} /> : null}
      <TextComponent numberOfLines={1} style={styles.featuredText}>
        {text}
      </TextComponent>
    </View>
  )
}

const CORNER = dw(15)

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    width: SIZES.WIDTH,
    marginRight: 2 * SIZES.MARGIN_HORIZONTAL,
    borderRadius: CORNER,
    backgroundColor: COLORS.WHITE,
    ...CARD_SHADOW,
  },
  picture: {
    width: SIZES.WIDTH,
    height: SIZES.HEIGHT_IMAGE,
    borderTopLeftRadius: CORNER,
    borderTopRightRadius: CORNER,
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  noBadge: { position: 'absolute', width: 0, height: 0 },
  bookmark: { position: 'absolute', right: dw(10), top: dw(10) },
  texts: {
    flexGrow: 1,
    minHeight: dh(44),
    justifyContent: 'center',
    paddingHorizontal: dw(10),
    paddingVertical: dw(8),
    pointerEvents: 'none',
  },
  background: {
    ...StyleSheet.absoluteFill,
    borderBottomLeftRadius: CORNER,
    borderBottomRightRadius: CORNER,
    backgroundColor: COLORS.WHITE,
  },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(13), lineHeight: dw(17), textAlign: 'center' },
  featured: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginBottom: dw(3) },
  photo: { width: dw(16), height: dw(16), borderRadius: dw(8), marginRight: dw(5) },
  featuredText: { flexShrink: 1, color: COLORS.DUSTY_ORANGE, fontSize: dw(11), lineHeight: dw(15) },
})
