import { useEffect, useRef, useState } from 'react'
import type { AnimationHandle } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import type { ModalProps } from '@/ui/dialogs/Modal'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'

export type SpotlightCallbacks = {
  /** Somebody pressed beside the light, or wants to go back. */
  onClose?: () => void
  onModalWillShow?: () => void
  onModalShow?: () => void
  /** Nothing is left. Start here what follows. It is not told of a light that never came. */
  onModalHide?: () => void
}

type Options = SpotlightCallbacks & {
  visible: boolean
  /** Finds out where the light falls, before it goes on. */
  aim: () => Promise<void>
  turnOn: () => AnimationHandle
  turnOff: () => AnimationHandle
  /** Waits for a finger that still rests on the lit thing, else its end would press what lies below. */
  lifted?: () => Promise<void> | undefined
  end: () => void
}

/** Leads a spotlight through its life. The answer is for the dialog frame that holds it. */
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
    const { finished } = await controller.start(options.turnOn())
    // Stopped means that it goes out already, or that its screen is gone.
    if (!finished && isWanted()) return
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

  // What nobody has seen yet cannot be refused.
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
    ...FRAME,
  }
}

/** Nothing of the frame itself is seen, and only who lit the light can put it out. */
const FRAME = {
  childrenWithoutWrapper: true,
  fogging: false,
  backdropTransitionInTiming: 1,
  backdropTransitionOutTiming: 1,
  canHiddenOnSwipe: false,
  canHiddenOnBackdropPress: false,
  disableAnimation: true,
  // Sliding in would shift the places that are measured.
  animationIn: 'fadeIn',
  animationOut: 'fadeOut',
  avoidKeyboard: false,
} as const satisfies Partial<ModalProps>
