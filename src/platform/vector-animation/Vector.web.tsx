import type { AnimationItem } from 'lottie-web'
import {
  useCallback,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type Ref,
  type RefObject,
} from 'react'
import { Animated, View } from 'react-native'
import { isVectorData, type VectorProps } from './types'

/** What an animated value looks for, to bring its changes here without drawing the component again. */
type Driven = { setNativeProps: (props: { progress?: number }) => void }
type PlayerProps = Omit<VectorProps, 'progress'> & { progress?: number; ref?: Ref<Driven> }

function Player({ ref, progress, isPaused, frames, style, ...file }: PlayerProps) {
  const box = useRef<View>(null)
  const player = usePlayer(box, file)
  const position = useRef(0)
  const [from, to] = frames ?? []
  const isDriven = progress !== undefined

  const show = useCallback(
    (part = position.current) => {
      position.current = part
      player?.goToAndStop(part * (player.totalFrames - 1), true)
    },
    [player],
  )
  const latestShow = useRef(show)
  useLayoutEffect(() => void (latestShow.current = show), [show])
  // The same for good: a value looks for it only when the component is drawn, and the player may come later.
  useImperativeHandle(ref, () => ({ setNativeProps: props => latestShow.current(props.progress) }), [])
  useEffect(() => show(progress), [show, progress])
  useEffect(() => {
    if (isDriven) return show()
    if (isPaused) player?.pause()
    else if (from !== undefined && to !== undefined) player?.playSegments([from, to], true)
    else player?.play()
  }, [player, show, isDriven, isPaused, from, to])

  return <View ref={box} style={style} />
}

type File = Pick<VectorProps, 'source' | 'isLooped' | 'fit' | 'onReady' | 'onEnded'>

function usePlayer(box: RefObject<View | null>, { source, isLooped = false, fit = 'contain', onReady, onEnded }: File) {
  const [player, setPlayer] = useState<AnimationItem | null>(null)
  const end = useEffectEvent(() => onEnded?.())
  const beReady = useEffectEvent(() => onReady?.())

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
      // Pictures inside the file are drawn a moment after it.
      requestAnimationFrame(() => requestAnimationFrame(() => isWanted && beReady()))
    })
    return () => {
      isWanted = false
      loaded?.destroy()
      setPlayer(null)
    }
  }, [box, source, isLooped, fit])
  return player
}

const AnimatedPlayer = Animated.createAnimatedComponent(Player)

export function Vector(props: VectorProps) {
  return <AnimatedPlayer {...(props as PlayerProps)} />
}
