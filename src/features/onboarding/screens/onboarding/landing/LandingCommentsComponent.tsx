/*
 * Shows reviews as cards in the looping carousel `Comments`, under a title and on a background
 * picture. The block depends entirely on the constant list: if that is empty, the component
 * renders nothing.
 */
import { Image, StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { IMAGES, type Picture } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { PAPER_SHADOW } from '@/ui/theme/shadow'
import { Comments } from './Comments'

const BACKGROUND = require('../landing-comments.webp') as Picture

/** The name and the text are keys of texts. */
type Review = { icon: Picture; userName: string; text: string }

// Only for reviews that people have really written. Until there are some, the block stays away.
const REVIEWS: Review[] = []

/** Reviews by other people. */
export function LandingCommentsComponent() {
  // Without this check, the title and the background would surround an empty carousel. Returning
  // null also adds no gap to the page that contains the block.
  if (!REVIEWS.length) return null
  // With `loop`, the carousel lists the reviews three times and starts at the middle set. Three
  // reviews would give nine places, beginning at place 3, and place 4 would light the second dot,
  // since 4 % 3 is 1.
  return (
    <View style={styles.block}>
      <Image source={BACKGROUND} resizeMode="cover" style={styles.background} />
      <TextComponent style={styles.title}>{t('ONBOARDING.LANDING.COMMENTS.TITLE')}</TextComponent>
      <Comments
        data={REVIEWS}
        ItemComp={CommentItem}
        itemWidth={dw(345)}
        loop
        dotColor={COLORS.FADED_ORANGE}
        inactiveDotColor={COLORS.GRAY_LIGHT}
      />
    </View>
  )
}

/**
 * Defined at module level, so its identity stays the same between renders and the cards aren't
 * remounted. The stars are one fixed picture, not a rating taken from the review.
 */
function CommentItem({ item: { icon, userName, text } }: { item: Review }) {
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <Image source={icon} style={styles.portrait} />
        <View>
          <TextComponent style={styles.name}>{t(userName)}</TextComponent>
          <Image source={IMAGES.STARS} resizeMode="contain" style={styles.stars} />
        </View>
      </View>
      <TextComponent style={styles.text}>{t(text)}</TextComponent>
    </View>
  )
}

/**
 * The card's vertical margins leave room for its shadow, and `minHeight` keeps cards with short
 * texts from looking much smaller than the others.
 */
const styles = StyleSheet.create({
  block: { paddingVertical: dw(30) },
  background: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, width: '100%', height: '100%' },
  title: { ...FONT_STYLE.BOLD, fontSize: dw(18), textAlign: 'center' },
  card: {
    ...PAPER_SHADOW,
    gap: dw(12),
    minHeight: dw(200),
    marginVertical: dw(18),
    marginHorizontal: dw(8),
    padding: dw(18),
    borderRadius: dw(18),
    backgroundColor: COLORS.WHITE,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: dw(10) },
  portrait: { width: dw(35), height: dw(35) },
  name: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(14) },
  stars: { width: dw(80), height: dw(14) },
  text: { fontSize: dw(16), lineHeight: dw(24) },
})
