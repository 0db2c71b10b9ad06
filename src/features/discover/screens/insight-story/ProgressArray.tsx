import { memo, useEffect, useState } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { dh, dw } from '@/ui/theme/dimensions'
import { SlideTimer } from './SlideTimer'
import { StoriesProgressBar, STATUS } from './StoriesProgressBar'

type Props = {
  /** Number of slides. */
  length: number
  currentIndex: number
  /** Duration of the current slide in seconds. */
  duration: number
  /** False for the neighbours of the shown story. */
  isCurrentStory: boolean
  isRunning: boolean
  /** Called when the slide's time is over. */
  next: () => void
  backgroundStyle?: StyleProp<ViewStyle>
  progressStyle?: StyleProp<ViewStyle>
}

/** The progress bars of the slides. Also runs the timer of the current one. */
export const ProgressArray = memo(function ProgressArray(props: Props) {
  const { length, currentIndex, duration, isCurrentStory, isRunning, backgroundStyle, progressStyle } = props
  const next = useLatestCallback(props.next)
  const [timer] = useState(() => new SlideTimer(next))

  // Every slide starts from the beginning, even when the person returns to it.
  useEffect(() => () => timer.reset(), [timer, currentIndex, isCurrentStory])
  useEffect(() => {
    if (!isRunning || !isCurrentStory) return
    timer.run(duration * 1000)
    return () => timer.hold()
  }, [timer, currentIndex, isCurrentStory, isRunning, duration])

  const statusOf = (index: number) =>
    index === currentIndex ? STATUS.ACTIVE : index < currentIndex ? STATUS.WATCHED : STATUS.UNWATCHED
  return (
    <View style={styles.row}>
      {Array.from({ length }, (_, index) => (
        <StoriesProgressBar
          key={index}
          status={statusOf(index)}
          animProgress={index === currentIndex ? timer.progress : undefined}
          backgroundStyle={backgroundStyle}
          progressStyle={progressStyle}
        />
      ))}
    </View>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: dh(4), marginTop: dh(10), paddingHorizontal: dw(10) },
})
