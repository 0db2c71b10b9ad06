/*
 * Shows a podcast's picture with an audio player below it and reports what the player does. Player
 * callbacks run through `track`, which adds the item's parameters and drops the events of a
 * neighbour page. Both close buttons, in the header and on the picture, use the local `close`, so
 * leaving is reported the same way from either.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { HeaderComponent } from '@/ui/headers/HeaderComponent'
import { AudioPlayerComponent } from '@/ui/players/AudioPlayerComponent'
import { dh } from '@/ui/theme/dimensions'
import { FeedLayout } from '../../components/content-layout/FeedLayout'
import { getContentParams } from '../../state/content-params'
import { PageControls } from './PageControls'
import type { PageProps } from './page-props'

const { media } = AE.CONTENT

/** The player of a podcast below its picture. */
export function PodcastLayout({ item: podcast, ...props }: PageProps) {
  const { isDummy, panValue, scrollValue, onPressLike, onPressShare, onPressBookmark } = props
  // Remembers that the player went to the background, so a return to the foreground is reported
  // only after that.
  const inBackground = useRef(false)
  // The times are spread last, so they would win over a content parameter of the same name.
  const track = (event: string, times = {}) => {
    if (isDummy) return
    const source = props.getSourceForAnalytics(podcast)
    trackEvent(AC.CONTENT, event, { ...getContentParams(podcast, source, event), ...times })
  }
  // The event goes out before the page is closed, while the podcast is still the open item.
  const close = () => {
    track(media.close)
    props.onPressClose()
  }
  return (
    <>
      <FeedLayout
        ref={props.ref}
        item={podcast}
        header={<HeaderComponent onClosePress={close} />}
        alwaysBounceVertical={false}
        canControlledColorStatusBar={false}
        onScroll={props.onScroll}
        content={
          <View style={styles.player}>
            <AudioPlayerComponent
              podcast={podcast}
              title={podcast.title}
              isDummy={isDummy}
              onPlay={play_time => track(media.play, { play_time })}
              onPause={pause_time => track(media.pause, { pause_time })}
              onEnd={() => {
                // The end is reported twice on purpose: as a media event of the player and as the
                // success event that the viewer tracks for its content.
                track(media.fullplay)
                props.trackEventSuccess()
              }}
              onBackground={background_time => {
                inBackground.current = true
                track(media.background, { background_time })
              }}
              onForeground={foreground_time => {
                // The flag is cleared in any case, so a second foreground call without a new
                // background call reports nothing.
                if (inBackground.current) track(media.foreground, { foreground_time })
                inBackground.current = false
              }}
            />
          </View>
        }
        panValue={panValue}
        scrollValue={scrollValue}
        onPressLike={onPressLike}
        onPressShare={onPressShare}
        onPressBookmark={onPressBookmark}
      />
      <PageControls {...props} onPressClose={close} />
    </>
  )
}

const styles = StyleSheet.create({ player: { flex: 1, paddingTop: dh(28) } })
