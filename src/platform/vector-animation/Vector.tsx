import LottieView from 'lottie-react-native'
import { useEffect, useEffectEvent, useMemo, useRef, type ComponentProps, type Ref } from 'react'
import { Animated, Platform, View } from 'react-native'
import { getSpeed, isVectorData, type VectorData, type VectorProps } from './types'

type DrawingProps = Omit<ComponentProps<typeof LottieView>, 'source'> & { source: VectorData; ref?: Ref<LottieView> }

/**
 * Rounds `progress` to the frames of the file, so that the package renders once for each of these and not for each
 * frame of the screen. It would also turn the whole file into text at every render, but passes on a finished text in
 * `sourceJson` if `source` is neither an object nor a name.
 */
function Drawing({ source, progress, ...props }: DrawingProps) {
  const sourceJson = useMemo(() => JSON.stringify(source), [source])
  const finished = { source: true, sourceJson } as unknown as Pick<ComponentProps<typeof LottieView>, 'source'>
  const frameCount = Number(source.op) - Number(source.ip)
  const step = progress === undefined ? undefined : Math.round(progress * frameCount) / frameCount
  return <LottieView {...props} {...finished} progress={step} />
}

const AnimatedDrawing = Animated.createAnimatedComponent(Drawing)

export function Vector(props: VectorProps) {
  const { source, progress, isPaused, isLooped = false, duration, fit, style, onReady, onEnded } = props
  const player = useRef<LottieView>(null)
  const isValid = isVectorData(source)
  const isPlaying = progress === undefined && !isPaused && isValid
  const end = useEffectEvent(() => onEnded?.())
  const beReady = useEffectEvent(() => onReady?.())
  const rewind = useEffectEvent(() => progress === undefined && player.current?.reset())

  useEffect(() => {
    if (!isValid) end()
  }, [isValid])
  useEffect(() => {
    if (!isValid || Platform.OS !== 'ios') return
    // iOS reuses views, and a reused one may show the last frame of its former animation. It also does not call
    // `onAnimationLoaded` for the first file, which it shows at once.
    rewind()
    const frame = requestAnimationFrame(() => beReady())
    return () => cancelAnimationFrame(frame)
  }, [isValid, source])
  useEffect(() => {
    if (isPlaying) player.current?.play()
    else player.current?.pause()
  }, [isPlaying, source])

  if (!isValid) return <View style={style} />
  return (
    <AnimatedDrawing
      ref={player}
      source={source}
      progress={progress as number | undefined}
      loop={isLooped}
      speed={getSpeed(source, duration)}
      autoPlay={false}
      resizeMode={fit}
      style={style}
      onAnimationLoaded={Platform.OS === 'ios' ? undefined : onReady}
      onAnimationFinish={isCancelled => !isCancelled && onEnded?.()}
    />
  )
}
