import { memo, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { dw } from '@/ui/theme/dimensions'

type Props = {
  pictures: string[]
  currentIndex: number
  height: number
  /** Called when the current picture is loaded or has failed. */
  onSettled: (index: number) => void
}

/** The story continues without pictures that take longer. */
const LONGEST_WAIT = 10_000

/** The words of the slides begin below it. What else is too high for a low window is cut off at the foot. */
const FREE_TOP = dw(40)

/** The current slide, with the next one already rendered behind it. */
export const SlidePictures = memo(function SlidePictures({ pictures, currentIndex, height, onSettled }: Props) {
  const [settled, setSettled] = useState<Record<number, true>>({})
  const settle = useLatestCallback((index: number) =>
    setSettled(known => (index in known ? known : { ...known, [index]: true })),
  )
  const isSettled = currentIndex in settled || !pictures[currentIndex]
  useEffect(() => {
    if (isSettled) return onSettled(currentIndex)
    const timer = setTimeout(settle, LONGEST_WAIT, currentIndex)
    return () => clearTimeout(timer)
  }, [isSettled, currentIndex, settle, onSettled])

  const pictureHeight = Math.max(height, dw(667))
  const place = { height: pictureHeight, top: Math.max((height - pictureHeight) / 2, -FREE_TOP) }

  return (
    <View style={[styles.frame, { height }]}>
      {pictures.map((uri, index) =>
        Math.abs(index - currentIndex) > 1 ? null : (
          <CachedImage
            key={index}
            source={{ uri }}
            resizeMode="cover"
            onLoad={() => settle(index)}
            onError={() => settle(index)}
            style={[styles.picture, place, index !== currentIndex && styles.hidden]}
          />
        ),
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  frame: { width: dw(375), borderRadius: dw(15), overflow: 'hidden' },
  picture: { position: 'absolute', left: 0, right: 0 },
  hidden: { opacity: 0 },
})
