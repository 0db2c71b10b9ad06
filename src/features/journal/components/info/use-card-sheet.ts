import { useEffect, useRef, useState } from 'react'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

type Callbacks = { onOpenModal?: () => void; onCloseModal?: () => void }

/** The state of a card's sheet. Lists have many cards, so the sheet is only mounted while it is open. */
export function useCardSheet({ onOpenModal, onCloseModal }: Callbacks) {
  const [phase, setPhase] = useState<'none' | 'open' | 'leaving'>('none')
  const isOpen = phase === 'open'
  const tellOpened = useLatestCallback(() => onOpenModal?.())
  const tellClosed = useLatestCallback(() => onCloseModal?.())
  useEffect(() => {
    if (!isOpen) return
    tellOpened()
    // Runs also when a reload removes the card while its sheet is open.
    return tellClosed
  }, [isOpen, tellOpened, tellClosed])

  const isMounted = phase !== 'none'
  const next = useRef<() => void>(undefined)
  useEffect(() => {
    if (!isMounted) return
    return () => {
      next.current?.()
      next.current = undefined
    }
  }, [isMounted])

  return {
    isOpen,
    isMounted,
    open: () => setPhase('open'),
    /** `then` is called once the sheet has gone, for what would remove the card and cut off the animation. */
    close(then?: () => void) {
      next.current ??= then
      setPhase(now => (now === 'open' ? 'leaving' : now))
    },
    /** Unmounts the sheet. Call it after the closing animation. */
    remove: () => setPhase('none'),
  }
}
