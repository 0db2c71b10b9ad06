/*
 * Combines the controls over a video and decides which set is shown: the finished controls at the
 * end, otherwise the bottom bar, with the top controls in both cases. All of them share one
 * animated value from `useHidingControls`, so they appear and hide together. Playback state flows
 * down through the props, and presses come back through callbacks.
 */
import { StyleSheet, View } from 'react-native'
import type { VideoControlParams } from '@/ui/players/use-video-player'
import { useHidingControls } from '@/ui/players/use-hiding-controls'
import { BottomControls } from './BottomControls'
import { FinishedControlsComponent } from './FinishedControlsComponent'
import { TopControls } from './TopControls'

export type ContentActions = {
  inBookmarks?: boolean
  isLiked?: boolean
  likesCount?: number
  onPressLike: () => void
  onPressShare: () => void
  onPressBookmark: () => void
}

type Props = VideoControlParams & ContentActions & { onPressClose: () => void }

/** The controls over a video. They hide by themselves during playback; a tap shows them again. */
export function Controls({ onPressClose, ...props }: Props) {
  const { paused, loading, finished } = props
  // While paused or loading, the controls are held.
  const { value: animValue, stay, toggle } = useHidingControls({ isHeld: paused || loading, duration: FADE_MS })
  // Runs the action first and then `stay`, so that using a button counts as activity just like
  // touching the bar.
  const withStay = (act: () => void) => () => {
    act()
    stay()
  }
  // Spread after `props` below, so these wrapped callbacks replace the plain ones of the same
  // names.
  const actions = {
    inBookmarks: props.inBookmarks,
    isLiked: props.isLiked,
    likesCount: props.likesCount,
    onPressLike: withStay(props.onPressLike),
    onPressShare: withStay(props.onPressShare),
    onPressBookmark: withStay(props.onPressBookmark),
  }
  /** Reacts to touches outside the buttons without claiming them, so that the page can still be swiped. */
  const handleTouch = () => {
    // Only touches that no control has claimed get here. While paused, a tap changes nothing.
    if (!paused) toggle()
    return false
  }
  return (
    <View collapsable={false} onStartShouldSetResponder={handleTouch} style={styles.layer}>
      {finished ? (
        <FinishedControlsComponent
          {...actions}
          animValue={animValue}
          play={props.play}
          setCurrentTime={props.setCurrentTime}
        />
      ) : (
        <BottomControls {...props} {...actions} animValue={animValue} mute={withStay(props.mute)} onTouch={stay} />
      )}
      <TopControls animValue={animValue} onPressClose={onPressClose} />
    </View>
  )
}

const FADE_MS = 250

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, overflow: 'hidden' } })
