import type { Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export type VideoHandle = { seek: (seconds: number) => void }

export type VideoSize = { width: number; height: number; orientation: 'landscape' | 'portrait' }

/** Times are in seconds. */
export type VideoProps = {
  ref?: Ref<VideoHandle>
  uri: string
  isPaused: boolean
  isMuted: boolean
  isRepeated?: boolean
  fit?: 'contain' | 'cover'
  /** Address of a picture that is shown until the first frame of the video. */
  poster?: string | null
  style?: StyleProp<ViewStyle>
  onLoadStart?: () => void
  onLoaded?: (details: { currentTime: number; duration: number; size: VideoSize }) => void
  onProgress?: (currentTime: number) => void
  onSeeked?: (currentTime: number) => void
  onEnded?: () => void
  onFailed?: () => void
  /** The system has paused the video, for example for a call. It does not continue by itself, so show it as paused. */
  onInterrupted?: () => void
}

export const describeSize = (width = 0, height = 0): VideoSize => ({
  width,
  height,
  orientation: height > width ? 'portrait' : 'landscape',
})
