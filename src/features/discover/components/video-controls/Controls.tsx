import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { VideoControlParams } from '@/ui/players/use-video-player'
import { useHidingControls } from '@/ui/players/use-hiding-controls'
import { BottomControls } from './BottomControls'
import { FinishedControlsComponent } from './FinishedControlsComponent'
import { TopControls } from './TopControls'

export type ContentActions = {
  inBookmarks: boolean
  isLiked: boolean
  likesCount: number
  onPressLike: () => void
  onPressShare: () => void
  onPressBookmark: () => void
}

type Props = VideoControlParams & ContentActions & { onPressClose: () => void }

/** Lies over a video of the feed. It goes away by itself while the video plays; a tap brings it back. */
export const Controls = memo(function Controls({ onPressClose, ...props }: Props) {
  const { paused, finished } = props
  const { value: animValue, stay, toggle } = useHidingControls({ isHeld: paused, duration: FADE_MS })
  const andStay = (act: () => void) => () => {
    act()
    stay()
  }
  const actions = {
    inBookmarks: props.inBookmarks,
    isLiked: props.isLiked,
    likesCount: props.likesCount,
    onPressLike: andStay(props.onPressLike),
    onPressShare: andStay(props.onPressShare),
    onPressBookmark: andStay(props.onPressBookmark),
  }
  /** Hears each touch that no button takes, and leaves it to the page, which may be swiped away. */
  const hearTouch = () => {
    if (!paused) toggle()
    return false
  }
  return (
    <View collapsable={false} onStartShouldSetResponder={hearTouch} style={styles.layer}>
      {finished ? (
        <FinishedControlsComponent
          {...actions}
          animValue={animValue}
          play={props.play}
          setCurrentTime={props.setCurrentTime}
        />
      ) : (
        <BottomControls {...props} {...actions} animValue={animValue} mute={andStay(props.mute)} onTouch={stay} />
      )}
      <TopControls animValue={animValue} onPressClose={onPressClose} />
    </View>
  )
})

const FADE_MS = 250

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, overflow: 'hidden' } })
