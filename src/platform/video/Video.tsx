import { useVideoPlayer, VideoView, type VideoPlayer } from 'expo-video'
import { useEffect, useEffectEvent, useImperativeHandle, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { describeSize, type VideoProps } from './types'

/** A video without controls of its own. */
export function Video({ ref, uri, isPaused, isMuted, isRepeated = false, ...props }: VideoProps) {
  const { fit = 'contain', poster, posterFit = 'cover', style, onSeeked } = props
  const player = useVideoPlayer(uri, setUp)
  const [shownUri, setShownUri] = useState('')
  useReports(player, props)

  useImperativeHandle(ref, () => ({
    seek(seconds) {
      player.currentTime = seconds
      // The player does not tell when it is there.
      setTimeout(() => onSeeked?.(seconds))
    },
  }))
  useEffect(() => {
    player.muted = isMuted
    player.loop = isRepeated
    if (isPaused) player.pause()
    else player.play()
  }, [player, isPaused, isMuted, isRepeated])

  return (
    <View style={style} pointerEvents="none">
      <VideoView
        player={player}
        style={StyleSheet.absoluteFill}
        contentFit={fit}
        nativeControls={false}
        surfaceType="textureView" // the other one ignores opacity and rounded corners
        useExoShutter={false}
        onFirstFrameRender={() => setShownUri(uri)}
      />
      {poster && shownUri !== uri ? (
        <Image source={{ uri: poster }} style={StyleSheet.absoluteFill} resizeMode={posterFit} />
      ) : null}
    </View>
  )
}

function setUp(player: VideoPlayer) {
  player.timeUpdateEventInterval = 0.25
  player.bufferOptions = { minBufferForPlayback: 5, preferredForwardBufferDuration: 50 }
}

function useReports(player: VideoPlayer, props: Partial<VideoProps>) {
  const tell = useEffectEvent((report: (props: Partial<VideoProps>) => void) => report(props))
  useEffect(() => {
    tell(({ onLoadStart }) => onLoadStart?.())
    const subscriptions = [
      player.addListener('sourceLoad', ({ duration, availableVideoTracks: [track] }) => {
        const size = describeSize(track?.size.width, track?.size.height)
        tell(({ onLoaded }) => onLoaded?.({ currentTime: player.currentTime, duration, size }))
      }),
      player.addListener('timeUpdate', ({ currentTime }) => tell(({ onProgress }) => onProgress?.(currentTime))),
      player.addListener('playToEnd', () => tell(({ onEnded }) => onEnded?.())),
      player.addListener('statusChange', ({ status }) => {
        if (status === 'error') tell(({ onFailed }) => onFailed?.())
      }),
    ]
    return () => subscriptions.forEach(subscription => subscription.remove())
  }, [player])
}
