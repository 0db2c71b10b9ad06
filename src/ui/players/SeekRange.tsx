import { memo, useRef } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { formatLength } from '@/core/dates/time'
import { Range } from './Range'
import type { VideoControlParams } from './use-video-player'

type Props = Pick<VideoControlParams, 'paused' | 'duration' | 'currentTime' | 'play' | 'pause' | 'setCurrentTime'> & {
  styleTrack?: StyleProp<ViewStyle>
  styleProgress?: StyleProp<ViewStyle>
  styleThumb?: StyleProp<ViewStyle>
}

/** The slider ends shortly before the end of the video, so that dragging it there does not finish the video. */
const LAST_SECONDS = 0.25

/** Seeks in a video. The video is paused while the slider is dragged. */
export const SeekRange = memo(function SeekRange(props: Props) {
  const { paused, duration, currentTime, play, pause, setCurrentTime, ...styles } = props
  const didPlay = useRef(false)
  return (
    <Range
      {...styles}
      max={duration - LAST_SECONDS}
      value={currentTime}
      valueText={formatLength(currentTime)}
      onChangeValueStart={() => {
        didPlay.current = !paused
        if (!paused) pause()
      }}
      onChangeValue={setCurrentTime}
      onChangeValueFinish={seconds => {
        setCurrentTime(seconds)
        if (didPlay.current) play()
      }}
    />
  )
})
