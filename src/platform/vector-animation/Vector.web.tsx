import type { AnimationItem } from 'lottie-web'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Animated, View } from 'react-native'
import { isVectorData, type VectorProps } from './types'

type PlayerProps = Omit<VectorProps, 'progress'> & { progress?: number }

/** Draws again for each picture that `progress` asks for; nothing but the player is in here. */
function Player({
  source,
  progress,
  isPaused,
  isLooped = false,
  frames,
  fit = 'contain',
  style,
  onEnded,
}: PlayerProps) {
  const box = useRef<View>(null)
  const [player, setPlayer] = useState<AnimationItem | null>(null)
  const [from, to] = frames ?? []
  const isDriven = progress !== undefined
  const end = useEffectEvent(() => onEnded?.())

  useEffect(() => {
    if (!isVectorData(source)) return end()
    let loaded: AnimationItem | undefined
    let isWanted = true
    // Loaded when first needed: it would make up a good part of the first page.
    void import('lottie-web/build/player/lottie_light').then(({ default: lottie }) => {
      if (!isWanted) return
      loaded = lottie.loadAnimation({
        container: box.current as unknown as Element,
        renderer: 'svg',
        loop: isLooped,
        autoplay: false,
        animationData: structuredClone(source), // it changes what it gets
        rendererSettings: { preserveAspectRatio: `xMidYMid ${fit === 'cover' ? 'slice' : 'meet'}` },
      })
      loaded.addEventListener('complete', () => end())
      setPlayer(loaded)
    })
    return () => {
      isWanted = false
      loaded?.destroy()
      setPlayer(null)
    }
  }, [source, isLooped, fit])

  useEffect(() => {
    if (player && isDriven) player.goToAndStop(progress * (player.totalFrames - 1), true)
  }, [player, isDriven, progress])

  useEffect(() => {
    if (!player || isDriven) return
    if (isPaused) player.pause()
    else if (from !== undefined && to !== undefined) player.playSegments([from, to], true)
    else player.play()
  }, [player, isDriven, isPaused, from, to])

  return <View ref={box} style={style} />
}

const AnimatedPlayer = Animated.createAnimatedComponent(Player)

export function Vector(props: VectorProps) {
  return <AnimatedPlayer {...(props as PlayerProps)} />
}
