/*
 * Turns a parent's `visible` into phases with animations. One effect watches `visible`: it asks
 * the queue for a turn, which opens the dialog, and later sets the phase to leaving. A second
 * effect watches the phase, plays its animation and calls the parent; the end of the closing
 * animation sets the phase to gone. The turn is kept until then, so a queued dialog cannot open
 * during the closing.
 */
import { useContext, useEffect, useRef, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { parallel, timing } from '@/ui/animations/combinators'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { askForTurn, InsideOverlayContext } from './overlay-queue'

export type PhaseCallbacks = {
  /** The opening animation starts, and has ended. */
  onModalWillShow?: () => void
  onModalShow?: () => void
  /** The closing animation starts, and has ended. Use `onModalHide` to open what follows the dialog. */
  onModalWillHide?: () => void
  onModalHide?: () => void
}

type Phase = 'gone' | 'open' | 'leaving'

type Durations = { content: number; backdropIn: number; backdropOut: number }

/** The phases of a dialog: it waits for its turn, opens, and closes. */
export function useOverlayPhases(visible: boolean, durations: Durations, callbacks: PhaseCallbacks) {
  const [phase, setPhase] = useState<Phase>('gone')
  const [values] = useState(() => ({ content: new Animated.Value(0), backdrop: new Animated.Value(0) }))
  const tell = useLatestCallback((name: keyof PhaseCallbacks): void => {
    callbacks[name]?.()
  })
  const giveTurnBack = useTurn(visible, setPhase, tell)

  const createMotion = useLatestCallback((isOpening: boolean) => {
    const toValue = isOpening ? 1 : 0
    const easing = isOpening ? Easing.out(Easing.cubic) : Easing.in(Easing.quad)
    const backdropDuration = isOpening ? durations.backdropIn : durations.backdropOut
    return parallel([
      timing(values.content, { toValue, easing, duration: durations.content }),
      timing(values.backdrop, { toValue, easing: Easing.linear, duration: backdropDuration }),
    ])
  })
  // Tells the "gone" that follows a closing from the initial one, which must neither give back a
  // turn nor call `onModalHide`.
  const isLeaving = useRef(false)
  useEffect(() => {
    if (phase === 'gone') {
      if (!isLeaving.current) return
      isLeaving.current = false
      giveTurnBack()
      tell('onModalHide')
      return
    }
    const isOpening = phase === 'open'
    isLeaving.current = !isOpening
    tell(isOpening ? 'onModalWillShow' : 'onModalWillHide')
    const motion = createMotion(isOpening)
    motion.start(({ finished }) => {
      // A change of phase stops the running animation, which then ends here unfinished. A dialog
      // reopened while leaving is thus not set to "gone" by its old animation.
      if (!finished) return
      if (isOpening) tell('onModalShow')
      else setPhase('gone')
    })
    return () => motion.stop()
  }, [phase, tell, createMotion, giveTurnBack])

  return { phase, ...values }
}

/** Opens the dialog once it is visible and its turn has come. Returns a function that ends the turn. */
function useTurn(visible: boolean, setPhase: (phase: Phase) => void, tell: (name: keyof PhaseCallbacks) => void) {
  const isInside = useContext(InsideOverlayContext)
  const place = useRef<{ leave: () => void; isTaken: boolean } | null>(null)

  const giveBack = useLatestCallback(() => {
    place.current?.leave()
    place.current = null
  })
  const open = useLatestCallback(() => {
    if (place.current) place.current.isTaken = true
    setPhase('open')
  })
  useEffect(() => {
    const { current } = place
    if (visible && !current) {
      // Stored before asking, because a free queue may call `open` at once, and `open` marks the
      // turn as taken in this object.
      place.current = { leave: () => undefined, isTaken: false }
      if (isInside) open()
      else place.current.leave = askForTurn(open)
    } else if (visible) {
      // If it was leaving, the turn is still held, so it simply opens again. A dialog that is
      // still queued keeps its place.
      if (current?.isTaken) open()
    } else if (current?.isTaken) {
      setPhase('leaving')
    } else if (current) {
      // Hidden before its turn came: it was never drawn, but a parent that continues in
      // `onModalHide` is still told.
      giveBack()
      tell('onModalHide')
    }
  }, [visible, isInside, open, giveBack, setPhase, tell])
  // If a dialog unmounted without returning its turn, the queue would stay blocked behind it.
  useEffect(() => giveBack, [giveBack])
  return giveBack
}
