/*
 * Shows the habit's motivation picture with an optional text over it, and transforms the box with
 * the page's scroll offset. The offset is an Animated.Value, so scrolling moves the picture
 * without rendering this memoized component again. The picture and the text are separate shared
 * elements, each with its own id for navigation transitions. The dark veil belongs to the
 * picture's element and appears just when there is text to keep readable.
 */
import { memo } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { SHARED_ELEMENTS_ID } from '@/core/navigation/shared-elements'
import type { VisualMotivationPic } from '@/features/habits/state/records'
import { growWhenPulled } from '@/ui/articles/grow-when-pulled'
import { CachedImage } from '@/ui/pictures/CachedImage'
import type { Picture } from '@/ui/pictures/images'
import { LinearGradient } from '@/ui/pictures/LinearGradient'
import { SharedElement } from '@/ui/shared-elements/SharedElement'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dw, HEADER_OFFSET } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { VERTICAL_GRADIENT } from '@/ui/theme/gradients'
import { PREVIEW_FULL } from './layout'
import { TextWithBackground } from '../../components/motivation/TextWithBackground'

type Props = {
  /** The scroll offset of the page. */
  animValue: Animated.Value
  /**
   * Used solely to pick a bundled picture; it has no effect when there is an address.
   */
  userHabitId?: number
  visualMotivation?: VisualMotivationPic | null
  /** The catalogue's picture, used until the person has chosen one. */
  journeyImage?: string | null
  text?: string | null
}

/**
 * The id modulo the length picks the entry: id 7 gives 7 % 5 = 2, the third picture. A missing,
 * zero or negative id gives the first. Changing the number or the order of entries gives existing
 * habits a different picture.
 */
const OWN_PICTURES: Picture[] = [
  require('./custom-1.webp'),
  require('./custom-2.webp'),
  require('./custom-3.webp'),
  require('./custom-4.webp'),
  require('./custom-5.webp'),
]

/** Returns the same picture for a habit every time. */
const getOwnPicture = (userHabitId = 0) => OWN_PICTURES[userHabitId > 0 ? userHabitId % OWN_PICTURES.length : 0]

/** An evening sky, which keeps white text readable on light pictures. */
const VEIL = {
  colors: [
    getColorAlpha(COLORS.DARK_BLUE, 0.9),
    getColorAlpha(COLORS.DARK_BLUE, 0.72),
    getColorAlpha(COLORS.TERRACOTTA, 0.4),
    getColorAlpha(COLORS.TERRACOTTA, 0.1),
  ] as const,
  locations: [0, 0.5, 0.8, 1] as const,
}

/** The motivation picture of a habit with its text, at the top of a page. */
export const VisualizationPicture = memo(function VisualizationPicture(props: Props) {
  const { animValue, userHabitId, visualMotivation, journeyImage, text } = props
  // The person's own choice wins over the catalogue's picture. If neither exists, the source below
  // falls back to a bundled one.
  const address = visualMotivation?.file ?? journeyImage
  return (
    <Animated.View style={[styles.box, { transform: growWhenPulled(animValue, PREVIEW_FULL) }]}>
      <SharedElement id={SHARED_ELEMENTS_ID.PREVIEW} style={styles.picture}>
        <CachedImage source={address ? { uri: address } : getOwnPicture(userHabitId)} style={styles.picture} />
        {text ? <LinearGradient {...VERTICAL_GRADIENT} {...VEIL} style={StyleSheet.absoluteFill} /> : null}
      </SharedElement>
      {text ? (
        <View style={styles.layer}>
          <SharedElement id={SHARED_ELEMENTS_ID.TEXT} style={styles.text}>
            <TextWithBackground editable={false} fontStyle={FONT_STYLE.SEMI_BOLD} text={text} />
          </SharedElement>
        </View>
      ) : null}
    </Animated.View>
  )
})

/**
 * With pointerEvents off, touches pass the picture by and it can't take them from the page. The
 * text layer centres its content including the top margin, so the text sits half of HEADER_OFFSET
 * below the middle of the picture.
 */
const styles = StyleSheet.create({
  box: { height: PREVIEW_FULL, overflow: 'hidden', pointerEvents: 'none' },
  picture: { width: '100%', height: '100%' },
  layer: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
  text: { marginTop: HEADER_OFFSET, marginHorizontal: dw(25) },
})
