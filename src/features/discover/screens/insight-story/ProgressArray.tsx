import { memo, useEffect, useState } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'
import { dh, dw } from '@/ui/theme/dimensions'
import { SlideTimer } from './SlideTimer'
import { StoriesProgressBar, STATUS } from './StoriesProgressBar'

type Props = {
  /** How many slides the story has. */
  length: number
  currentIndex: number
  /** Of the current slide, in seconds. */
  duration: number
  /** False on the pages beside the story that is shown. */
  isCurrentStory: boolean
  isRunning: boolean
  /** The time of the slide is up. */
  next: () => void
  backgroundStyle?: StyleProp<ViewStyle>
  progressStyle?: StyleProp<ViewStyle>
}

/** One bar for each slide. It also keeps the time of the current one. */
export const ProgressArray = memo(function ProgressArray(props: Props) {
  const { length, currentIndex, duration, isCurrentStory, isRunning, backgroundStyle, progressStyle } = props
  const next = useLatestCallback(props.next)
  const [timer] = useState(() => new SlideTimer(next))

  // Every slide begins anew, also one that the person comes back to.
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
          {...{ backgroundStyle, progressStyle }}
        />
      ))}
    </View>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: dh(4), marginTop: dh(10), paddingHorizontal: dw(10) },
})
