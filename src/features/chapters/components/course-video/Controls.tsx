/*
 * Draws the control bar of a course video from the state and callbacks that its player passes in,
 * and keeps no state of its own. The box reaches up over whatever is laid out above it: the mute
 * button lies in that overlapping part, the row with play, progress and time below it. Colours and
 * icons come from one of two looks, chosen by `theme`. The exported sizes let the surrounding
 * layouts reserve room for the bar or move it out of sight, so they must change together with the
 * styles at the end.
 */
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { formatLength } from '@/core/dates/time'
import { t } from '@/core/texts'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { IMAGES } from '@/ui/pictures/images'
import { SeekRange } from '@/ui/players/SeekRange'
import type { VideoControlParams } from '@/ui/players/use-video-player'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

/**
 * Both looks need the same keys, because the component reads them without knowing which look it
 * has. The names of the looks are also the allowed values of the `theme` prop, so a new entry here
 * becomes selectable at once.
 */
const THEMES = {
  green: {
    play: IMAGES.ICON_PLAY_GREEN,
    pause: IMAGES.ICON_PAUSE_GREEN,
    muted: IMAGES.ICON_MUTE_BROWN,
    heard: IMAGES.ICON_SPEAKER_BROWN,
    time: COLORS.COCOA,
    track: COLORS.DUST_STORM,
    progress: COLORS.BLUE_GREEN,
    muteBackground: COLORS.VERY_LIGHT_PINK_FIVE,
  },
  white: {
    play: IMAGES.ICON_PLAY_WHITE,
    pause: IMAGES.ICON_PAUSE_WHITE,
    muted: IMAGES.ICON_MUTE_WHITE,
    heard: IMAGES.ICON_SPEAKER_WHITE,
    time: COLORS.WHITE,
    track: getColorAlpha(COLORS.WHITE, 0.4),
    progress: COLORS.WHITE,
    muteBackground: getColorAlpha(COLORS.COCOA, 0.8),
  },
}

/** Height of the area above the controls, which contains the mute button. */
export const MUTE_TOP_POSITION = dw(60)
/**
 * A gap of dh(10), the row of dw(34) and the overlap for the mute button. The negative top margin
 * takes the overlap back, so in the layout the bar adds only dh(10) + dw(34) below the preceding
 * content. The row's height is repeated in its style and has to stay equal to the dw(34) here.
 */
export const HEIGHT_CONTROLS = dh(10) + dw(34) + MUTE_TOP_POSITION
/**
 * Must fit into MUTE_TOP_POSITION: 44 of 60 leaves dw(16) between the button and the lower edge of
 * the content that it overlaps.
 */
export const MUTE_SIZE_CONTAINER = dw(44)

type Props = VideoControlParams & { theme?: keyof typeof THEMES; style?: StyleProp<ViewStyle> }

/** Play button, progress and remaining time, with a mute button above them. */
export function Controls({ theme = 'green', style, ...params }: Props) {
  // The label counts down: with a duration of 90 and a current time of 30 it formats 60. Once
  // finished it formats the full 90 instead of 0, the length that a replay would have.
  const { paused, loading, finished, muted, duration, currentTime, play, pause, mute, setCurrentTime } = params
  const look = THEMES[theme]
  // Shared by the played part of the track and its thumb, so that they look like one piece.
  const colored = { backgroundColor: look.progress }
  return (
    <View style={[styles.controls, style]}>
      <TouchableComponent
        onPress={mute}
        disabled={loading}
        vibration={false}
        accessibilityLabel={t(muted ? 'CONTROLS.UNMUTE' : 'CONTROLS.MUTE')}
        style={[styles.mute, { backgroundColor: look.muteBackground }]}
      >
        <Image source={muted ? look.muted : look.heard} style={styles.muteIcon} />
      </TouchableComponent>
      <View style={styles.row}>
        <TouchableComponent
          onPress={() => (paused ? play() : pause())}
          disabled={loading}
          vibration={false}
          accessibilityLabel={t(paused ? 'CONTROLS.PLAY' : 'CONTROLS.PAUSE')}
        >
          <Image source={paused ? look.play : look.pause} style={styles.play} />
        </TouchableComponent>
        <View style={styles.range}>
          <SeekRange
            paused={paused}
            duration={duration}
            currentTime={currentTime}
            play={play}
            pause={pause}
            setCurrentTime={setCurrentTime}
            styleTrack={{ backgroundColor: look.track }}
            styleProgress={colored}
            styleThumb={colored}
          />
        </View>
        <TextComponent style={[styles.time, { color: look.time }]}>
          {formatLength(finished ? duration : duration - currentTime)}
        </TextComponent>
      </View>
    </View>
  )
}

/**
 * With `box-none` the box itself takes no touches, only its children do. Otherwise its empty part
 * beside the mute button would block touches meant for the video under it.
 */
const styles = StyleSheet.create({
  controls: {
    justifyContent: 'flex-end',
    width: '100%',
    height: HEIGHT_CONTROLS,
    marginTop: -MUTE_TOP_POSITION,
    pointerEvents: 'box-none',
  },
  mute: {
    position: 'absolute',
    top: 0,
    right: dw(20),
    alignItems: 'center',
    justifyContent: 'center',
    width: MUTE_SIZE_CONTAINER,
    height: MUTE_SIZE_CONTAINER,
    borderRadius: MUTE_SIZE_CONTAINER / 2,
  },
  muteIcon: { width: dw(24), height: dw(24) },
  row: { flexDirection: 'row', alignItems: 'center', height: dw(34), paddingHorizontal: dw(15) },
  play: { width: dw(34), height: dw(34) },
  range: { flex: 1, flexDirection: 'row', marginHorizontal: dw(15) },
  time: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(15) },
})
