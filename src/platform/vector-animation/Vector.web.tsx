import type { AnimationItem } from 'lottie-web'
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type Ref, type RefObject } from 'react'
import { Animated, View } from 'react-native'
import { getSpeed, isVectorData, type VectorProps } from './types'

type PlayerProps = Omit<VectorProps, 'progress'> & { progress?: number; ref?: Ref<View> }

function Player({ ref, progress, isPaused, style, ...file }: PlayerProps) {
  const box = useRef<View>(null)
  const player = usePlayer(box, file)
  // Animated values work only with a component that accepts a ref.
  useImperativeHandle(ref, () => box.current!, [])

  useEffect(() => {
    if (progress !== undefined) player?.goToAndStop(progress * (player.totalFrames - 1), true)
    else if (isPaused) player?.pause()
    else player?.play()
  }, [player, progress, isPaused])

  return <View ref={box} aria-hidden style={style} />
}

type File = Pick<VectorProps, 'source' | 'isLooped' | 'duration' | 'fit' | 'onReady' | 'onEnded'>

function usePlayer(box: RefObject<View | null>, file: File) {
  const { source, isLooped = false, duration, fit = 'contain', onReady, onEnded } = file
  const [player, setPlayer] = useState<AnimationItem | null>(null)
  const end = useEffectEvent(() => onEnded?.())
  const beReady = useEffectEvent(() => onReady?.())

  useEffect(() => {
    if (!isVectorData(source)) return end()
    let loaded: AnimationItem | undefined
    let isWanted = true
    const play = ({ default: lottie }: typeof import('lottie-web/build/player/lottie_light')) => {
      if (!isWanted) return
      loaded = lottie.loadAnimation({
        container: box.current as unknown as Element,
        renderer: 'svg',
        loop: isLooped,
        autoplay: false,
        animationData: structuredClone(source), // the package changes its input
        rendererSettings: { preserveAspectRatio: `xMidYMid ${fit === 'cover' ? 'slice' : 'meet'}` },
      })
      loaded.setSpeed(getSpeed(source, duration))
      loaded.addEventListener('complete', () => end())
      setPlayer(loaded)
      // Images inside the file are rendered a moment later.
      requestAnimationFrame(() => requestAnimationFrame(() => isWanted && beReady()))
    }
    // Loaded when first needed, because the package is large.
    import('lottie-web/build/player/lottie_light').then(play, () => isWanted && end())
    return () => {
      isWanted = false
      loaded?.destroy()
      setPlayer(null)
    }
  }, [box, source, isLooped, duration, fit])
  return player
}

const AnimatedPlayer = Animated.createAnimatedComponent(Player)

export function Vector(props: VectorProps) {
  return <AnimatedPlayer {...(props as PlayerProps)} />
}
