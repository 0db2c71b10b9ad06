import { useEffect, useState } from 'react'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'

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

  return {
    isOpen,
    isMounted: phase !== 'none',
    open: () => setPhase('open'),
    close: () => setPhase(now => (now === 'open' ? 'leaving' : now)),
    /** Unmounts the sheet. Call it after the closing animation. */
    remove: () => setPhase('none'),
  }
}
