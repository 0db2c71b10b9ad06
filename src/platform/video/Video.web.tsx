import { useEffect, useImperativeHandle, useRef, type CSSProperties } from 'react'
import { View } from 'react-native'
import { describeSize, type VideoProps } from './types'

/** A video without controls of its own. */
export function Video({
  ref,
  uri,
  isPaused,
  isMuted,
  isRepeated,
  fit = 'contain',
  poster,
  style,
  ...tell
}: VideoProps) {
  const video = useRef<HTMLVideoElement>(null)
  useImperativeHandle(ref, () => ({
    seek(seconds) {
      video.current!.currentTime = seconds
    },
  }))
  useEffect(() => {
    const element = video.current!
    element.muted = isMuted
    if (isPaused) return element.pause()
    return play(element)
  }, [uri, isPaused, isMuted])

  return (
    <View style={style} pointerEvents="none">
      <video
        ref={video}
        src={uri}
        poster={poster ?? undefined}
        loop={isRepeated}
        playsInline
        preload="metadata"
        style={{ ...FILL, objectFit: fit }}
        onLoadStart={() => tell.onLoadStart?.()}
        onLoadedMetadata={({ currentTarget: { currentTime, duration, videoWidth, videoHeight } }) =>
          tell.onLoaded?.({ currentTime, duration, size: describeSize(videoWidth, videoHeight) })
        }
        onTimeUpdate={event => tell.onProgress?.(event.currentTarget.currentTime)}
        onSeeked={event => tell.onSeeked?.(event.currentTarget.currentTime)}
        onPause={event => !isPaused && !event.currentTarget.ended && tell.onInterrupted?.()}
        onEnded={() => tell.onEnded?.()}
        onError={() => tell.onFailed?.()}
      />
    </View>
  )
}

const FILL: CSSProperties = { position: 'absolute', inset: 0, width: '100%', height: '100%' }

/** Before the first touch browsers refuse to play videos with sound. The video then starts with that touch. */
function play(element: HTMLVideoElement): () => void {
  const retry = () => void element.play().catch(() => undefined)
  element.play().catch(error => {
    if (error.name === 'NotAllowedError') addEventListener('pointerup', retry, { once: true })
  })
  return () => removeEventListener('pointerup', retry)
}
