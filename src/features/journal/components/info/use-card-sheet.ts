import { useEffect, useState } from 'react'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'

type Callbacks = { onOpenModal?: () => void; onCloseModal?: () => void }

/** The sheet of a card. Lists have many cards, so a sheet is there only while it is open. */
export function useCardSheet({ onOpenModal, onCloseModal }: Callbacks) {
  const [phase, setPhase] = useState<'none' | 'open' | 'leaving'>('none')
  const isOpen = phase === 'open'
  const tell = useLatestCallback(() => {
    if (isOpen) onOpenModal?.()
    else onCloseModal?.()
  })
  const [wasOpened, setWasOpened] = useState(false)
  useEffect(() => {
    if (wasOpened) tell()
  }, [isOpen, wasOpened, tell])

  return {
    isOpen,
    isMounted: phase !== 'none',
    open() {
      setWasOpened(true)
      setPhase('open')
    },
    close: () => setPhase(now => (now === 'open' ? 'leaving' : now)),
    /** It has gone. */
    remove: () => setPhase('none'),
  }
}
