import { useVideoPlayer, VideoView, type VideoPlayer } from 'expo-video'
import { useEffect, useEffectEvent, useImperativeHandle, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { describeSize, type VideoProps } from './types'
import { useVideoAudioMode } from './use-video-audio-mode'

/** A video without controls of its own. */
export function Video({ ref, uri, isPaused, isMuted, isRepeated = false, ...props }: VideoProps) {
  const { fit = 'contain', poster, style, onSeeked } = props
  const player = useVideoPlayer(uri, setUp)
  const [shownUri, setShownUri] = useState('')
  useVideoAudioMode()
  useReports(player, props)
  useInterruptions(player, isPaused, props.onInterrupted)

  useImperativeHandle(ref, () => ({
    seek(seconds) {
      player.currentTime = seconds
      // The player does not report the end of a seek.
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
        <Image source={{ uri: poster }} style={StyleSheet.absoluteFill} resizeMode="cover" />
      ) : null}
    </View>
  )
}

function setUp(player: VideoPlayer) {
  player.timeUpdateEventInterval = 0.25
  player.audioMixingMode = 'auto' // With other modes even a muted video stops the music of other apps.
  player.bufferOptions = { minBufferForPlayback: 5, preferredForwardBufferDuration: 50 }
}

function useReports(player: VideoPlayer, props: Partial<VideoProps>) {
  const tell = useEffectEvent((report: (props: Partial<VideoProps>) => void) => report(props))
  useEffect(() => {
    tell(({ onLoadStart }) => onLoadStart?.())
    let lastTime = -1
    const subscriptions = [
      player.addListener('sourceLoad', ({ duration, availableVideoTracks: [track] }) => {
        if (player.status === 'error') return // iOS reports a load even after an error.
        const size = describeSize(track?.size.width, track?.size.height)
        tell(({ onLoaded }) =>
          onLoaded?.({ currentTime: player.currentTime, duration: Math.max(0, duration || 0), size }),
        )
      }),
      player.addListener('timeUpdate', ({ currentTime }) => {
        // Android also sends these updates while the video is paused.
        if (currentTime !== lastTime) tell(({ onProgress }) => onProgress?.(currentTime))
        lastTime = currentTime
      }),
      player.addListener('playToEnd', () => tell(({ onEnded }) => onEnded?.())),
      player.addListener('statusChange', ({ status }) => {
        if (status === 'error') tell(({ onFailed }) => onFailed?.())
      }),
    ]
    return () => subscriptions.forEach(subscription => subscription.remove())
  }, [player])
}

/** Loading and the end of the video pause it for a moment too. A longer pause is an interruption, such as a call. */
const INTERRUPTION_MS = 300

function useInterruptions(player: VideoPlayer, isPaused: boolean, onInterrupted?: () => void) {
  const tell = useEffectEvent(() => onInterrupted?.())
  useEffect(() => {
    if (isPaused) return
    let timer: ReturnType<typeof setTimeout> | undefined
    let hasEnded = false
    const check = () => {
      if (!player.playing && player.status === 'readyToPlay' && !hasEnded) tell()
    }
    const subscriptions = [
      player.addListener('playToEnd', () => (hasEnded = true)),
      player.addListener('playingChange', ({ isPlaying }) => {
        clearTimeout(timer)
        if (isPlaying) hasEnded = false
        else timer = setTimeout(check, INTERRUPTION_MS)
      }),
    ]
    return () => {
      clearTimeout(timer)
      subscriptions.forEach(subscription => subscription.remove())
    }
  }, [player, isPaused])
}
