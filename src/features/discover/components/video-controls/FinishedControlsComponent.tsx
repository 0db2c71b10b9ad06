/*
 * Lays a tinted panel over its parent with a large replay button and, below it, a row to like,
 * share and save. The panel holds no state: the icons, labels and like count follow from the
 * props, so a press shows a new state once the parent passes new values. The parent also drives
 * the fade through `animValue`, which is used directly as the opacity.
 */
import { Animated, StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { IMAGES } from '@/ui/pictures/images'
import type { VideoControlParams } from '@/ui/players/use-video-player'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { formatCountNumber } from '../format-count-number'
import type { ContentActions } from './Controls'
import { FinishedButtonComponent } from './FinishedButtonComponent'

type Props = ContentActions &
  Pick<VideoControlParams, 'play' | 'setCurrentTime'> & {
    animValue: Animated.Value
  }

/** The actions after the end of a video. */
export function FinishedControlsComponent(props: Props) {
  const { animValue, isLiked, likesCount, inBookmarks, play, setCurrentTime } = props
  // The position returns to 0 before playback starts; in the other order the player would be told
  // to play while still at the end of the video.
  const replay = () => {
    setCurrentTime(0)
    play()
  }
  return (
    <Animated.View style={[styles.panel, { opacity: animValue }]}>
      <FinishedButtonComponent
        isBig
        icon={require('./icon-replay.png')}
        text={t('VIDEO_FINISHED.REPLAY')}
        onPress={replay}
        style={styles.replay}
      />
      <View style={styles.row}>
        <FinishedButtonComponent
          icon={isLiked ? IMAGES.ICON_LIKE_ORANGE : IMAGES.ICON_LIKE_WHITE_SHADOW}
          label={t(isLiked ? 'CONTROLS.UNLIKE' : 'CONTROLS.LIKE')}
          text={formatCountNumber(likesCount)}
          onPress={props.onPressLike}
        />
        <FinishedButtonComponent
          icon={IMAGES.ICON_SHARE_SHADOW}
          text={t('VIDEO_FINISHED.SHARE')}
          onPress={props.onPressShare}
        />
        <FinishedButtonComponent
          icon={inBookmarks ? IMAGES.ICON_BOOKMARK_FULL : IMAGES.ICON_BOOKMARK_SHADOW}
          label={t(inBookmarks ? 'CONTROLS.UNSAVE' : 'CONTROLS.SAVE')}
          text={t('VIDEO_FINISHED.SAVE')}
          onPress={props.onPressBookmark}
        />
      </View>
    </Animated.View>
  )
}

/**
 * The background has an alpha of 0.45, so the last frame stays visible behind the buttons.
 */
const styles = StyleSheet.create({
  panel: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    backgroundColor: getColorAlpha(COLORS.DARK_TAUPE, 0.45),
  },
  replay: { marginTop: dh(119), marginBottom: dh(40) },
  row: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: dw(80) },
})
