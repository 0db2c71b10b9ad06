/*
 * Draws the picture layer behind the top of a page, with a play icon for videos and a badge for
 * featured items. Two animated values from the parent drive it: `scrollValue` moves, scales and
 * fades the parts, while `panValue` only hides the dark strip under the status bar. `getMotion`
 * turns both into styles, so scrolling needs no new render. The component also switches the status
 * bar style while it is mounted, unless the parent turns that off.
 */
import { memo, useEffect, useMemo } from 'react'
import { Animated, Image, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { getItemKey, SHARED_ELEMENTS_ID as ID } from '@/core/navigation/shared-elements'
import { t } from '@/core/texts'
import { IMAGES } from '@/ui/pictures/images'
import { SharedElement } from '@/ui/shared-elements/SharedElement'
import { STATUS_BAR_STYLES, StatusBar } from '@/ui/StatusBar'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { INSIGHT_TYPES } from '../../state/constants'
import { Badge } from '../Badge'
import { ContentPicture, getPictureFile } from '../ContentPicture'
import { FEATURED_TYPES, FEATURED_TYPES_LOCALIZATION } from '../featured-types'
import type { ContentItem } from './content-item'
import { describeUrl } from './describe-url'
import { PlayButton } from './PlayButton'

/** Height of the picture at the top of a page. After scrolling this far, the header appears. */
export const HEIGHT_PREVIEW = dw(153)

type Props = {
  item: ContentItem
  /**
   * Scroll offset of the page, negative while it is pulled beyond its top.
   */
  scrollValue: Animated.Value
  /** How far the page is pulled down to close it. */
  panValue: Animated.Value
  canControlledColorStatusBar?: boolean
}

/** The picture at the top of a page. It scrolls slower than the text and grows when the page is pulled down. */
export const PreviewFeedLayout = memo(function PreviewFeedLayout(props: Props) {
  const { item, scrollValue, panValue, canControlledColorStatusBar = true } = props
  const { top } = useSafeAreaInsets()
  // The picture starts below the inset and ends at the bottom of the layer, so it is
  // HEIGHT_PREVIEW plus OVERLAP high whatever the inset is.
  const height = HEIGHT_PREVIEW + top + OVERLAP
  // Keeps the same interpolations between renders. The parent has to pass the same
  // `Animated.Value` objects each time, or they are built again.
  const motion = useMemo(() => getMotion(scrollValue, panValue, height), [scrollValue, panValue, height])
  useEffect(() => {
    // Without control there is no cleanup either, so the style that somebody else has set stays
    // untouched. With control, unmounting sets the dark style, whatever was set before.
    if (!canControlledColorStatusBar) return
    StatusBar.setNewStyle(STATUS_BAR_STYLES.LIGHT)
    return () => StatusBar.setNewStyle(STATUS_BAR_STYLES.DARK)
  }, [canControlledColorStatusBar])

  const { file = '', featured_type } = item
  const key = getItemKey(item)
  // This is a text key, not the text itself. It is undefined for a type that isn't in the table,
  // and then no badge is drawn.
  const badge = featured_type && FEATURED_TYPES_LOCALIZATION[featured_type]
  return (
    <Animated.View style={[styles.layer, { height }, motion.layer]}>
      {top > 0 && <Animated.View style={[styles.strip, { height: top + dh(20) }, motion.strip]} />}
      <Animated.View style={[styles.picture, { top }, motion.picture]}>
        <SharedElement id={ID.EMPTY_PREVIEW + key} style={styles.fill} />
        <SharedElement id={ID.IMAGE + key} style={styles.fill}>
          <Picture item={item} />
        </SharedElement>
      </Animated.View>
      {describeUrl(file).video && (
        <View style={[styles.play, { paddingTop: top }]}>
          <PlayButton />
        </View>
      )}
      {badge ? (
        <Animated.View style={[styles.badge, motion.badge]}>
          <SharedElement id={ID.BADGE + key}>
            <Badge text={t(badge)} color={BADGE_COLORS[featured_type]} />
          </SharedElement>
        </Animated.View>
      ) : null}
    </Animated.View>
  )
})

function Picture({ item }: Pick<Props, 'item'>) {
  // Uses `||` so that an empty string also falls through to the next candidate.
  const address = getPictureFile(item) || item.preview || item.carousel_preview || ''
  // Only a podcast without any picture gets the icon below. Other types pass the empty address on
  // to `ContentPicture`.
  if (address || item.type !== INSIGHT_TYPES.PODCAST) return <ContentPicture source={address} />
  return (
    <View style={styles.podcast}>
      <Image source={IMAGES.ICON_PODCAST} resizeMode="contain" style={styles.podcastIcon} />
    </View>
  )
}

/** How far the body with its round corners overlaps the picture. */
const OVERLAP = dh(15)
/** Small offsets are ignored, because they are only the start of a bounce. */
const PULL = { from: -16, to: dh(-100), growth: dh(100) }

/**
 * The strip is opaque at a `panValue` of 0 and gone from 0.001, so it vanishes as soon as the page
 * starts to be pulled down.
 */
function getMotion(y: Animated.Value, panValue: Animated.Value, height: number) {
  // Half the speed of the page: an offset of 100 moves the layer up by 50. The clamp on the left
  // keeps it in place during a pull.
  const up = y.interpolate({ inputRange: [0, 2], outputRange: [0, -1], extrapolateLeft: 'clamp' })
  // Goes from the second output at -16 to the first at dh(-100) and continues at the same rate
  // beyond that. The input range has to ascend, so the far end of the pull comes first. With no
  // inset, the scale makes the picture dh(100) higher at that point.
  const pulled = (outputRange: number[]) =>
    y.interpolate({ inputRange: [PULL.to, PULL.from], outputRange, extrapolateRight: 'clamp' })
  // Has no clamp on the right, but the badge is already transparent after dh(43).
  const shrink = y.interpolate({ inputRange: [0, HEIGHT_PREVIEW], outputRange: [1, 0.7], extrapolateLeft: 'clamp' })
  return {
    layer: { transform: [{ translateY: up }] },
    picture: { transform: [{ scale: pulled([1 + PULL.growth / height, 1]) }] },
    strip: { opacity: panValue.interpolate({ inputRange: [0, 0.001], outputRange: [1, 0], extrapolate: 'clamp' }) },
    badge: {
      opacity: y.interpolate({ inputRange: [0, dh(43)], outputRange: [1, 0], extrapolate: 'clamp' }),
      // The layer already moves up with the page.
      transform: [{ translateY: pulled([PULL.growth, 0]) }, { scale: shrink }],
    },
  }
}

/**
 * Has the same keys as FEATURED_TYPES_LOCALIZATION. A type added there needs a color here too,
 * because the badge is drawn as soon as its text key exists.
 */
const BADGE_COLORS: Partial<Record<string, string>> = {
  [FEATURED_TYPES.IDEAS_FOR_HABITS]: COLORS.SILVER,
  [FEATURED_TYPES.EXPERTS_SAY]: COLORS.SANDY_BROWN,
  [FEATURED_TYPES.FAQS_WITH_EXPERTS]: COLORS.VERY_LIGHT_PINK_FIVE,
}

const CORNERS = { borderTopLeftRadius: dw(15), borderTopRightRadius: dw(15) }

/**
 * The layer takes no touches, so they reach the page. The origin at the top makes the picture grow
 * downwards only. The bottom padding of dh(42) lifts the play icon by half of that, dh(21), above
 * the middle of the picture.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
  strip: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: COLORS.PROPER_BLACK },
  picture: { position: 'absolute', left: 0, right: 0, bottom: 0, transformOrigin: 'top' },
  fill: { ...StyleSheet.absoluteFill, ...CORNERS, overflow: 'hidden' },
  play: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', paddingBottom: dh(42) },
  badge: { position: 'absolute', left: dw(20), bottom: dh(28) },
  podcast: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.LIGHT_PEACH },
  podcastIcon: { width: dw(38), height: dw(56) },
})
