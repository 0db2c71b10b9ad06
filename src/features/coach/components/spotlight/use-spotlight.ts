import { useEffect, useRef, useState } from 'react'
import type { AnimationHandle } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import type { ModalProps } from '@/ui/dialogs/Modal'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

export type SpotlightCallbacks = {
  /** Called on a press outside the highlighted view, and on going back. */
  onClose?: () => void
  onModalWillShow?: () => void
  onModalShow?: () => void
  /** Called after the spotlight has gone; start here what follows. Not called if it was never shown. */
  onModalHide?: () => void
}

type Options = SpotlightCallbacks & {
  visible: boolean
  /** Measures the target before the spotlight fades in. */
  aim: () => Promise<void>
  turnOn: () => AnimationHandle
  turnOff: () => AnimationHandle
  /** Resolves when the current touch has ended. Otherwise its end would press the view below. */
  lifted?: () => Promise<void> | undefined
  end: () => void
}

/** Controls how a spotlight opens and closes. Returns the props for the modal that contains it. */
export function useSpotlight(options: Options): ModalProps {
  const { visible } = options
  const controller = useAnimationController()
  const [isOpen, setIsOpen] = useState(false)
  const hasBegun = useRef(false)
  const canReject = useRef(false)
  const isWanted = useLatestCallback(() => visible)

  const enter = useLatestCallback(async () => {
    await options.aim()
    if (!isWanted()) return
    await controller.start(options.turnOn())
    if (!isWanted()) return
    // Also after an animation that was stopped on its way, or nobody could close the spotlight.
    canReject.current = true
    options.onModalShow?.()
  })
  const leave = useLatestCallback(async () => {
    const { finished } = await controller.start(options.turnOff())
    if (!finished) return
    await options.lifted?.()
    if (isWanted()) return
    setIsOpen(false)
  })
  useEffect(() => {
    if (isOpen) void (visible ? enter() : leave())
  }, [isOpen, visible, enter, leave])

  // A spotlight that isn't visible yet can't be rejected.
  const reject = () => {
    if (canReject.current) options.onClose?.()
  }
  return {
    visible: visible || isOpen,
    onClose: reject,
    onBackdropPress: reject,
    onModalWillShow: () => {
      hasBegun.current = true
      options.onModalWillShow?.()
    },
    onModalShow: () => setIsOpen(true),
    onModalHide: () => {
      options.end()
      if (hasBegun.current) options.onModalHide?.()
    },
    ...MODAL_PROPS,
  }
}

/** The modal itself is invisible, and only the component that opened the spotlight can close it. */
const MODAL_PROPS = {
  childrenWithoutWrapper: true,
  fogging: false,
  backdropTransitionInTiming: 1,
  backdropTransitionOutTiming: 1,
  canHiddenOnSwipe: false,
  canHiddenOnBackdropPress: false,
  disableAnimation: true,
  // A slide animation would falsify the measured positions.
  animationIn: 'fadeIn',
  animationOut: 'fadeOut',
  avoidKeyboard: false,
} as const satisfies Partial<ModalProps>
