import LottieView, { type AnimationObject } from 'lottie-react-native'
import { useEffect, useEffectEvent, useRef } from 'react'
import { Animated, View } from 'react-native'
import { isVectorData, type VectorProps } from './types'

const AnimatedLottie = Animated.createAnimatedComponent(LottieView)

export function Vector(props: VectorProps) {
  const { source, progress, isPaused, isLooped = false, frames, fit, style, onReady, onEnded } = props
  const player = useRef<LottieView>(null)
  const isValid = isVectorData(source)
  const isPlaying = progress === undefined && !isPaused && isValid
  const [from, to] = frames ?? []
  const end = useEffectEvent(() => onEnded?.())

  useEffect(() => {
    if (!isValid) end()
  }, [isValid])
  useEffect(() => {
    if (isPlaying) player.current?.play(from, to)
    else player.current?.pause()
  }, [isPlaying, source, from, to])

  if (!isValid) return <View style={style} />
  return (
    <AnimatedLottie
      ref={player}
      source={source as unknown as AnimationObject}
      progress={progress as number | undefined}
      loop={isLooped}
      autoPlay={false}
      resizeMode={fit}
      style={style}
      onAnimationLoaded={onReady}
      onAnimationFinish={isCancelled => !isCancelled && onEnded?.()}
    />
  )
}
