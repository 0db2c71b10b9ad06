import { useEffect, useState } from 'react'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'

type Callbacks = { onOpenModal?: () => void; onCloseModal?: () => void }

/** The state of a card's sheet. Lists have many cards, so the sheet is only mounted while it is open. */
export function useCardSheet({ onOpenModal, onCloseModal }: Callbacks) {
  const [phase, setPhase] = useState<'none' | 'open' | 'leaving'>('none')
  const isOpen = phase === 'open'
  const notify = useLatestCallback(() => {
    if (isOpen) onOpenModal?.()
    else onCloseModal?.()
  })
  const [wasOpened, setWasOpened] = useState(false)
  useEffect(() => {
    if (wasOpened) notify()
  }, [isOpen, wasOpened, notify])

  return {
    isOpen,
    isMounted: phase !== 'none',
    open() {
      setWasOpened(true)
      setPhase('open')
    },
    close: () => setPhase(now => (now === 'open' ? 'leaving' : now)),
    /** Unmounts the sheet. Call it after the closing animation. */
    remove: () => setPhase('none'),
  }
}
