/*
 * Renders a video with its loader, mute area, controls and failure message, while `useVideoPlayer`
 * holds the state and the logic. The hook's `params` decide what is shown and are also handed to
 * the caller's controls, so both act on the same state. The hook's event handlers go straight to
 * `Video`, which closes the circle. The order of the layers matters, because each one may take
 * touches from those below.
 */
import { memo, type ReactNode, type Ref } from 'react'
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { t } from '@/core/texts'
import { Video } from '@/platform/video/Video'
import { DoubleBounceLoader } from '@/ui/animations/DoubleBounceLoader'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { TextComponent } from '@/ui/text/TextComponent'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { useVideoPlayer, type VideoControlParams, type VideoPlayerHandle, type VideoReports } from './use-video-player'

type AnimatedStyle = React.ComponentProps<typeof Animated.View>['style']

/**
 * The props go to `useVideoPlayer` as a whole, so `ref`, `autoplay` and the report callbacks take
 * effect there and are not read in this component.
 */
export type VideoPlayerProps = VideoReports & {
  ref?: Ref<VideoPlayerHandle>
  /** A remote address, or the path of a local copy. */
  uri: string
  autoplay?: boolean
  /** Shown until the first frame of the video. */
  poster?: string | null
  /**
   * Passed on to `Video` as `fit`; by default the whole picture is shown.
   */
  resizeMode?: 'contain' | 'cover'
  repeat?: boolean
  /** A tap on the video mutes or unmutes it. */
  muteOnTouch?: boolean
  /**
   * Styles the outermost box, and so moves or fades the controls and the failure message as well.
   */
  styleContainer?: AnimatedStyle
  /**
   * Styles only the box around the video, its loader and the mute area. The controls and the
   * failure message lie outside it and stay in place when it is animated.
   */
  styleWrapper?: AnimatedStyle
  styleVideo?: StyleProp<ViewStyle>
  /** Rendered above the video. */
  renderControls?: (params: VideoControlParams) => ReactNode
}

/**
 * The app's video player. It is muted until the person unmutes it, pauses in the background, and offers to try again.
 */
export const VideoPlayerComponent = memo(function VideoPlayerComponent(props: VideoPlayerProps) {
  const { uri, poster = null, resizeMode = 'contain', repeat = false, muteOnTouch = false, renderControls } = props
  // `attempt` is the key of `Video`, so a new value discards the old player and mounts a fresh one
  // instead of reviving one that has failed. What is left in `events` are the handlers that
  // `Video` calls, such as `onLoaded`, `onProgress` and `onFailed`.
  const { params, attempt, video, ...events } = useVideoPlayer(props)
  return (
    <Animated.View style={[styles.container, props.styleContainer]}>
      <Animated.View style={[styles.wrapper, props.styleWrapper]}>
        <Video
          key={attempt}
          ref={video}
          uri={uri}
          isPaused={params.paused}
          isMuted={params.muted}
          isRepeated={repeat}
          fit={resizeMode}
          poster={poster}
          style={[styles.video, props.styleVideo]}
          {...events}
        />
        {params.loading && (
          <View style={styles.layer}>
            <DoubleBounceLoader size={dw(20)} color={COLORS.WHITE} />
          </View>
        )}
        {muteOnTouch && (
          <TouchableComponent
            onPress={params.mute}
            hasOpacity={false}
            accessibilityLabel={t(params.muted ? 'CONTROLS.UNMUTE' : 'CONTROLS.MUTE')}
            style={StyleSheet.absoluteFill}
          />
        )}
      </Animated.View>
      {renderControls?.(params)}
      {/* Above the controls, which may hear every touch on the video. */}
      {params.failed && (
        <View style={[styles.layer, styles.failed]}>
          <TextComponent role="alert" style={styles.message}>
            {t('NOT_LOADED.MESSAGE')}
          </TextComponent>
          <TouchableTextComponent
            text={t('NOT_LOADED.TRY_AGAIN')}
            textStyle={styles.again}
            onPress={() => params.play()}
            style={styles.againArea}
          />
        </View>
      )}
    </Animated.View>
  )
})

/**
 * `layer` lets touches through, so the loader does not block the mute area or the controls.
 * `failed` must stay after it in the style array: its 'box-none' replaces 'none' and makes the
 * button for another try tappable, while touches beside the button still pass.
 */
const styles = StyleSheet.create({
  container: { width: '100%' },
  wrapper: { alignItems: 'center', justifyContent: 'center', width: '100%' },
  video: { width: '100%' },
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  failed: { pointerEvents: 'box-none' },
  message: {
    ...FONT_STYLE.SEMI_BOLD,
    paddingHorizontal: dw(16),
    paddingVertical: dw(8),
    borderRadius: dw(10),
    backgroundColor: getColorAlpha(COLORS.PROPER_BLACK, 0.75),
    color: COLORS.WHITE,
    fontSize: dw(16),
    lineHeight: dw(22),
    textAlign: 'center',
  },
  againArea: {
    marginTop: dw(12),
    paddingHorizontal: dw(24),
    paddingVertical: dw(10),
    borderRadius: dw(22),
    backgroundColor: COLORS.WHITE,
  },
  again: { ...FONT_STYLE.BOLD, color: COLORS.BLUE_GREEN, fontSize: dw(16), lineHeight: dw(22) },
})
