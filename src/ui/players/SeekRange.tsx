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

/** Whoever drags to the end wants to see it, not what comes after. */
const LAST_PIECE = 0.25

/** Moves a video to another place. It rests while the finger looks for one. */
export const SeekRange = memo(function SeekRange(props: Props) {
  const { paused, duration, currentTime, play, pause, setCurrentTime, ...styles } = props
  const didPlay = useRef(false)
  return (
    <Range
      {...styles}
      max={duration - LAST_PIECE}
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
