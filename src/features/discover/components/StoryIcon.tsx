import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { getStoryImageId } from '@/core/navigation/shared-element-pairs'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { SharedElement } from '@/ui/shared-elements/SharedElement'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import type { StoryItem } from '../state/records'
import { ContentPicture } from './ContentPicture'

/** In which row of the feed a story stands. */
export type StoryPlace = 'header' | 'footer' | null

type Props = {
  item: StoryItem
  place?: StoryPlace
  isWatched: boolean
  onPress: (item: StoryItem, place: StoryPlace) => void
}

/** For the row that holds the bubbles. */
const SIZES = { WIDTH: dw(92), MARGIN_HORIZONTAL: dw(5) }

// PROVISIONAL: it opens at once; the slides are still to be loaded before.
/** The round bubble of a story. */
export const StoryIcon = Object.assign(
  memo(function StoryIcon({ item, place = null, isWatched, onPress }: Props) {
    const { title, preview, in_bookmarks } = item
    return (
      <TouchableComponent
        hasOpacity={false}
        aria-label={title}
        onPress={() => onPress(item, place)}
        style={styles.item}
      >
        <View style={[styles.ring, (isWatched || in_bookmarks) && styles.calm]}>
          <SharedElement id={getStoryImageId(item, place)} style={styles.picture}>
            <ContentPicture source={preview} />
          </SharedElement>
        </View>
        <TextComponent numberOfLines={1} style={styles.title}>
          {title}
        </TextComponent>
      </TouchableComponent>
    )
  }),
  SIZES,
)

const RING = SIZES.WIDTH - 2
const PICTURE = SIZES.WIDTH - dw(10)

const styles = StyleSheet.create({
  item: { alignItems: 'center', width: SIZES.WIDTH, marginRight: 2 * SIZES.MARGIN_HORIZONTAL },
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: RING,
    height: RING,
    borderWidth: 2,
    borderRadius: RING / 2,
    borderColor: COLORS.DUSTY_ORANGE,
  },
  calm: { borderColor: COLORS.MALTA },
  picture: { width: PICTURE, height: PICTURE, borderRadius: PICTURE / 2, overflow: 'hidden' },
  title: { ...FONT_STYLE.SEMI_BOLD, marginTop: dh(5), fontSize: dw(12), letterSpacing: -dw(0.21), textAlign: 'center' },
})
