/*
 * Draws the lower controls of a video and passes presses on to the callbacks from its props; it
 * keeps no state itself. `animValue` is 1 when the controls are shown and 0 when they are hidden,
 * and it moves both rows. The button row sits inside the moving container, so its own shift adds
 * to that of the container, and it fades as well.
 */
import { Animated, Image, StyleSheet, View } from 'react-native'
import { formatLength } from '@/core/dates/time'
import { t } from '@/core/texts'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { IMAGES } from '@/ui/pictures/images'
import { SeekRange } from '@/ui/players/SeekRange'
import type { VideoControlParams } from '@/ui/players/use-video-player'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { BOTTOM_OFFSET, dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HIT_SLOP_10, HIT_SLOP_15 } from '@/ui/theme/hit-slops'
import { TEXT_SHADOW } from '@/ui/theme/shadow'
import { BookmarkIcon, ShareIcon } from '../ContentIcons'
import { formatCountNumber } from '../format-count-number'
import type { ContentActions } from './Controls'

type Props = VideoControlParams & ContentActions & { animValue: Animated.Value; onTouch: () => void }

/** The like, share and bookmark buttons above a bar with play, progress and sound. They slide out together. */
export function BottomControls(props: Props) {
  // The time at the end of the bar counts down during playback: a duration of 90 at a current time
  // of 30 passes 60 to `formatLength`.
  const { animValue, paused, finished, muted, duration, currentTime, play, pause, mute, onTouch } = props
  // Shifts down by the whole distance at 0 and not at all at 1; a distance of 80 gives 40 halfway.
  // The button row uses its own height plus its bottom margin, dw(44) and dh(15), so it leaves the
  // screen together with the bar. Changing either size means changing that distance too.
  const slideOut = (distance: number) => ({
    transform: [{ translateY: animValue.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] }) }],
  })
  // Runs when a touch on the bar is claimed by nothing inside it. Returning true claims it for the
  // bar, so it doesn't reach the layer in `Controls`, where a tap toggles the controls. The bar
  // also refuses to hand the touch over, so a parent can't take it for a swipe.
  const takeTouch = () => {
    onTouch()
    return true
  }
  return (
    // Further than it is high, because its buttons can be touched a little beside them.
    <Animated.View style={[styles.bottom, slideOut(BAR_HEIGHT + HIT_SLOP_15.top)]}>
      <Animated.View style={[styles.buttons, { opacity: animValue }, slideOut(dh(15) + dw(44))]}>
        <Actions {...props} />
      </Animated.View>
      <View style={styles.bar} onStartShouldSetResponder={takeTouch} onResponderTerminationRequest={() => false}>
        <TouchableComponent
          onPress={() => (paused ? play() : pause())}
          hitSlop={HIT_SLOP_15}
          accessibilityLabel={t(paused ? 'CONTROLS.PLAY' : 'CONTROLS.PAUSE')}
        >
          <Image source={paused ? IMAGES.ICON_PLAY_WHITE : IMAGES.ICON_PAUSE_WHITE} style={styles.play} />
        </TouchableComponent>
        <View style={styles.range}>
          <SeekRange
            paused={paused}
            duration={duration}
            currentTime={currentTime}
            play={play}
            pause={pause}
            setCurrentTime={props.setCurrentTime}
            styleTrack={styles.track}
            styleProgress={styles.white}
            styleThumb={styles.white}
          />
        </View>
        <TextComponent style={styles.time}>{formatLength(finished ? duration : duration - currentTime)}</TextComponent>
        <TouchableComponent
          onPress={mute}
          hitSlop={HIT_SLOP_15}
          accessibilityLabel={t(muted ? 'CONTROLS.UNMUTE' : 'CONTROLS.MUTE')}
        >
          <Image source={muted ? IMAGES.ICON_MUTE_WHITE : IMAGES.ICON_SPEAKER_WHITE} style={styles.speaker} />
        </TouchableComponent>
      </View>
    </Animated.View>
  )
}

/**
 * Gets all props of `BottomControls` but reads only these six. The label names what a press will
 * do, while the icon shows the present state. A missing `likesCount` is shown as 0 through the
 * default in `formatCountNumber`.
 */
const Actions = ({ isLiked, likesCount, inBookmarks, onPressLike, onPressShare, onPressBookmark }: ContentActions) => (
  <>
    <TouchableComponent
      onPress={onPressLike}
      hitSlop={HIT_SLOP_10}
      accessibilityLabel={t(isLiked ? 'CONTROLS.UNLIKE' : 'CONTROLS.LIKE')}
      style={styles.pill}
    >
      <Image source={isLiked ? IMAGES.ICON_LIKE_ORANGE : IMAGES.ICON_LIKE_WHITE_SHADOW} style={styles.like} />
      <TextComponent style={styles.likes}>{formatCountNumber(likesCount)}</TextComponent>
    </TouchableComponent>
    <View style={styles.right}>
      <ShareIcon onPress={onPressShare} style={styles.disc} />
      <BookmarkIcon isInBookmark={inBookmarks} onPress={onPressBookmark} style={styles.disc} />
    </View>
  </>
)

/**
 * Includes the offset at the bottom of the screen, which the bar also has as padding, so dh(55)
 * remains for its content. This and the constants below must stay above `styles`, which reads them
 * as soon as the module loads.
 */
const BAR_HEIGHT = dh(55) + BOTTOM_OFFSET
const BACKGROUND = getColorAlpha(COLORS.PINKISH_GREY, 0.8)
const WHITE_TEXT = { ...FONT_STYLE.SEMI_BOLD, ...TEXT_SHADOW, color: COLORS.WHITE, fontSize: dw(15) }
/**
 * The radius is half the height, which rounds the ends completely. The disc adds an equal width
 * and becomes a circle, while the pill grows with its count. `as const` keeps the literal types
 * that the style properties demand.
 */
const ROUND_BUTTON = { alignItems: 'center', justifyContent: 'center', height: dw(44), borderRadius: dw(22) } as const

/**
 * With `box-none` the gaps between the buttons let touches through to the layer behind, while the
 * buttons still work. The bar lacks it on purpose, because it has to catch touches beside its
 * buttons.
 */
const styles = StyleSheet.create({
  bottom: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: dw(15),
    marginBottom: dh(15),
    pointerEvents: 'box-none',
  },
  pill: { ...ROUND_BUTTON, flexDirection: 'row', paddingHorizontal: dw(14), backgroundColor: BACKGROUND },
  like: { width: dw(24), height: dw(24), resizeMode: 'contain' },
  likes: { ...WHITE_TEXT, marginLeft: dw(8) },
  right: { flexDirection: 'row', gap: dw(10), pointerEvents: 'box-none' },
  disc: { ...ROUND_BUTTON, width: dw(44), backgroundColor: BACKGROUND },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: BAR_HEIGHT,
    paddingHorizontal: dw(15),
    paddingBottom: BOTTOM_OFFSET,
    backgroundColor: BACKGROUND,
  },
  play: { width: dw(34), height: dw(34) },
  range: { flex: 1, flexDirection: 'row', marginHorizontal: dw(12) },
  track: { backgroundColor: getColorAlpha(COLORS.WHITE, 0.4) },
  white: { backgroundColor: COLORS.WHITE },
  time: { ...WHITE_TEXT, marginRight: dw(12) },
  speaker: { width: dw(24), height: dw(24) },
})
