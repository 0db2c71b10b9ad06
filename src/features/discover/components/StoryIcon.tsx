import { memo, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { getStoryImageId } from '@/core/navigation/shared-element-pairs'
import { useAppSelector } from '@/core/store/hooks'
import { sequence, timing } from '@/ui/animations/combinators'
import { useRepeatedAnimation } from '@/ui/animations/use-repeated-animation'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { SharedElement } from '@/ui/shared-elements/SharedElement'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import type { StoryPlace } from '../state/constants'
import type { StoryItem } from '../state/records'
import { ContentPicture } from './ContentPicture'
import { useStoryOpening } from './use-story-opening'

type Props = {
  item: StoryItem
  place?: StoryPlace
  isWatched: boolean
  /** Called when the story is loaded. */
  onPress: (item: StoryItem, place: StoryPlace) => void
}

/** For the list that contains the icons. */
const SIZES = { WIDTH: dw(92), MARGIN_HORIZONTAL: dw(5) }

/** The round icon of a story. Its ring is animated while the slides load. */
export const StoryIcon = Object.assign(
  memo(function StoryIcon({ item, place = null, isWatched, onPress }: Props) {
    const { title, preview, in_bookmarks } = item
    const isAnyOpening = useAppSelector(({ stories }) => stories.isOpeningStory)
    const { isOpening, open } = useStoryOpening(item, () => onPress(item, place))
    const isMuted = isWatched || in_bookmarks
    return (
      <TouchableComponent
        hasOpacity={false}
        aria-label={title}
        disabled={isAnyOpening}
        onPress={open}
        style={styles.item}
      >
        <View style={[styles.ring, isMuted && !isOpening && styles.calm]}>
          {isOpening && <PlayingRing />}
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

/** Fades in and out on top of the ring, so that the ring seems to change its colour. */
function PlayingRing() {
  const [opacity] = useState(() => new Animated.Value(0))
  useRepeatedAnimation(
    () => sequence([timing(opacity, { toValue: 1, duration: 300 }), timing(opacity, { toValue: 0, duration: 300 })]),
    [opacity],
  )
  return <Animated.View style={[styles.ring, styles.calm, styles.playing, { opacity }]} />
}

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
  playing: { position: 'absolute', top: -2, left: -2 },
  picture: { width: PICTURE, height: PICTURE, borderRadius: PICTURE / 2, overflow: 'hidden' },
  title: { ...FONT_STYLE.SEMI_BOLD, marginTop: dh(5), fontSize: dw(12), letterSpacing: -dw(0.21), textAlign: 'center' },
})
