/*
 * Fills a page with a video whose playback follows two flags: whether the page is the open one and
 * whether the screen has focus. The first start comes from `autoplay`; later changes of `isDummy`
 * call the player through its ref. Player events are sent to analytics with the item's parameters.
 * The controls are drawn by the player through `renderControls`, inside a view that fades while
 * the page is swiped or pulled.
 */
import { useEffect, useRef } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { getItemKey, SHARED_ELEMENTS_ID as ID } from '@/core/navigation/shared-elements'
import { VideoPlayerComponent } from '@/ui/players/VideoPlayerComponent'
import type { VideoPlayerHandle } from '@/ui/players/use-video-player'
import { SharedElement } from '@/ui/shared-elements/SharedElement'
import { UnseenText } from '@/ui/text/UnseenText'
import { ContentPicture } from '../../components/ContentPicture'
import { Controls } from '../../components/video-controls/Controls'
import { getContentParams } from '../../state/content-params'
import { useControlsOpacity } from './PageControls'
import type { PageProps } from './page-props'

const { media } = AE.CONTENT

/** A full-screen video. It plays while its page is open. */
export function VideoLayout({ item: video, ...props }: PageProps) {
  const { isDummy, isFocus, onPressLike, onPressShare, onPressBookmark } = props
  const player = useRef<VideoPlayerHandle>(null)
  const inBackground = useRef(false)
  // The opacity is applied to the controls alone, so the picture and the video stay visible during
  // a swipe.
  const opacity = useControlsOpacity(props)
  const track = (event: string, times = {}) => {
    const source = props.getSourceForAnalytics(video)
    trackEvent(AC.CONTENT, event, { ...getContentParams(video, source, event), ...times })
  }

  // Holds the last value that was acted upon. On the first run both are equal and the effect
  // returns, which leaves the start to `autoplay`. After a swipe to this page the value goes from
  // true to false and the video plays; after a swipe away it stops.
  const wasDummy = useRef(isDummy)
  useEffect(() => {
    if (wasDummy.current === isDummy) return
    wasDummy.current = isDummy
    if (isDummy) player.current?.stop()
    else player.current?.play()
  }, [isDummy])
  // Stops the video when another screen covers the viewer. Nothing here resumes it when the focus
  // returns.
  useEffect(() => {
    if (!isFocus) player.current?.stop()
  }, [isFocus])

  return (
    <View style={styles.page}>
      <UnseenText role="heading">{video.title}</UnseenText>
      {/* The card's picture expands into the page and stays behind the video until that starts. */}
      <SharedElement id={ID.VIDEO + getItemKey(video)} style={styles.fill}>
        <ContentPicture source={video.preview ?? ''} />
      </SharedElement>
      <VideoPlayerComponent
        ref={player}
        uri={video.file ?? ''}
        autoplay={!isDummy}
        poster={video.preview}
        resizeMode="cover"
        styleContainer={styles.fill}
        styleWrapper={styles.fill}
        styleVideo={styles.video}
        onPlay={play_time => track(media.play, { play_time })}
        onPause={pause_time => track(media.pause, { pause_time })}
        onEnd={() => {
          track(media.fullplay)
          props.trackEventSuccess()
        }}
        onBackground={background_time => {
          // Repeated calls are ignored until the video has come back to the foreground, so the
          // background and foreground events alternate. A neighbour page changes neither the flag
          // nor the reports.
          if (isDummy || inBackground.current) return
          inBackground.current = true
          track(media.background, { background_time })
        }}
        onForeground={foreground_time => {
          // Without a reported background event there is nothing to return from.
          if (isDummy || !inBackground.current) return
          inBackground.current = false
          track(media.foreground, { foreground_time })
        }}
        renderControls={params => (
          <Animated.View style={[styles.fill, { opacity }]}>
            <Controls
              {...params}
              onPressLike={onPressLike}
              onPressShare={onPressShare}
              onPressBookmark={onPressBookmark}
              inBookmarks={video.in_bookmarks}
              isLiked={video.is_liked}
              likesCount={video.likes_count}
              onPressClose={() => {
                // Reports that the player was closed; the viewer tracks the closing of the content
                // itself when it is left.
                track(media.close)
                props.onPressClose()
              }}
            />
          </Animated.View>
        )}
      />
    </View>
  )
}

/**
 * The page clips its content, so a video scaled to cover doesn't reach into a neighbouring page.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  fill: StyleSheet.absoluteFill,
  video: { width: '100%', height: '100%' },
})
