import type { StackCardInterpolationProps, StackCardStyleInterpolator } from '@react-navigation/stack'
import { useEffect, useEffectEvent, useLayoutEffect, useMemo, useRef, useState } from 'react'
import { Animated, type View } from 'react-native'
import { filmCard, readLook, type Curve } from './card-look.web'
import { startWay, type CardWay } from './card-way.web'
import { offerCard } from '../prepared-card.web'
import { listen, type Moving } from './moving-values.web'

export type MotionProps = {
  /** False for a card that comes and goes at once. */
  animated: boolean
  opening: boolean
  closing: boolean
  /** Made ready, but not opened yet. */
  preloaded: boolean
  /** How far the card is away in pixels, and the same from 0 for out of sight to 1 for open. */
  gesture: Animated.Value
  current: Moving
  /** Of the card that comes over this one. */
  next?: Moving
  gestureDirection: string
  layout: { width: number; height: number }
  insets: StackCardInterpolationProps['insets']
  interpolationIndex: number
  transitionSpec: { open: { config: Curve }; close: { config: Curve } }
  styleInterpolator: StackCardStyleInterpolator
  onTransition: (event: { closing: boolean; gesture: boolean }) => void
  onOpen: () => void
  onClose: () => void
}

const STILL = new Animated.Value(0)
const DOWN = new Animated.Value(1)

/** The browser moves the card; the script only keeps the time for whoever goes along with it. */
export function useCardMotion(props: MotionProps) {
  const { opening, closing, preloaded, gesture, current, next, layout, insets, interpolationIndex: index } = props
  const { styleInterpolator, transitionSpec } = props
  const card = useRef<View>(null)
  const shade = useRef<View>(null)
  const [isPrepared] = useState(preloaded)
  const [isClosing] = useState(() => new Animated.Value(0))
  const movement = useMemo(() => {
    const progress = { current: { progress: current }, next: next && { progress: next } }
    const others = { closing: isClosing, swiping: STILL, inverted: DOWN, layouts: { screen: layout }, insets }
    return { index, ...progress, ...others } as unknown as StackCardInterpolationProps
    // The insets are the same in a new object each time.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [index, current, next, isClosing, layout, insets.top, insets.bottom])
  const look = useMemo(() => styleInterpolator(movement), [styleInterpolator, movement])

  const way = useRef<CardWay>(null)
  /** It is on its way, and the navigator has not heard of it yet. */
  const hasSetOff = useRef(false)

  const getElements = () => [card.current, shade.current] as unknown as (HTMLElement | null)[]
  const show = useEffectEvent(() => {
    const styles = readLook(look)
    const visibility = preloaded && !way.current ? 'hidden' : ''
    getElements().forEach((element, part) => Object.assign(element?.style ?? {}, styles[part], { visibility }))
  })
  useLayoutEffect(() => show(), [look, preloaded])
  useLayoutEffect(() => next && listen(next, () => show()), [next])

  const away = props.gestureDirection.startsWith('vertical') ? layout.height : layout.width
  const arrive = useEffectEvent((isGone: boolean) => {
    isClosing.setValue(Number(isGone))
    const films = way.current?.films
    way.current = null
    show()
    films?.forEach(film => film.cancel())
    if (isGone) props.onClose()
    else props.onOpen()
  })
  const setOff = useEffectEvent((isGoing: boolean) => {
    const { config } = transitionSpec[isGoing ? 'close' : 'open']
    const duration = props.animated ? config.duration : 0
    const former = way.current
    // A card that turns back keeps the look of its first way, or it would jump.
    if (!former) isClosing.setValue(Number(isGoing))

    const ends = { from: current.__getValue(), to: isGoing ? 0 : 1, curve: config }
    const pictures = ends.from === ends.to ? [] : filmCard(styleInterpolator, movement, ends)
    way.current = startWay(getElements(), pictures, gesture, { ...config, duration, toValue: isGoing ? away : 0 })
    former?.films.forEach(film => film.cancel())
  })
  const move = useEffectEvent(() => {
    props.onTransition({ closing, gesture: false })
    if (hasSetOff.current) hasSetOff.current = false
    else setOff(closing)
    const own = way.current
    void own?.end.then(() => own === way.current && arrive(closing))
  })
  const former = useRef({ opening, closing: null as boolean | null })
  useEffect(() => {
    if (preloaded) return
    const before = former.current
    former.current = { opening, closing }
    const comesAgain = before.closing === closing && opening && !before.opening
    if (before.closing === closing && !comesAgain) return
    if (comesAgain) gesture.setValue(away)
    if (isPrepared || before.closing !== null) return move()
    // A new screen first has time to draw itself.
    requestAnimationFrame(() => requestAnimationFrame(() => card.current && move()))
  }, [preloaded, opening, closing, gesture, away, isPrepared])
  const goAhead = useEffectEvent((isGoing: boolean) => {
    // While this one still lies ready, it is another card that goes.
    if (isGoing && preloaded) return
    hasSetOff.current = true
    setOff(isGoing)
    show()
  })
  const isOffered = isPrepared && !closing
  useEffect(() => (isOffered ? offerCard(isGoing => goAhead(isGoing)) : undefined), [isOffered])
  useEffect(() => {
    // A value stops when all that follows it is drawn anew, as when the navigator hears of a card that has set off.
    const letGo = listen(Animated.add(gesture, 0) as Moving, () => {})
    return () => {
      // A card that goes on its way, with its whole navigator, neither opens nor closes any more.
      way.current = null
      gesture.stopAnimation()
      letGo()
    }
  }, [gesture])
  return { card, shade, movement }
}
