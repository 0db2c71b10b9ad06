import { useRef, useState } from 'react'
import { useAppSelector } from '@/core/store/hooks'
import { selectNotDeletedUserHabits } from '@/features/habits/state/selectors'
import { getCountOfReflection } from '@/features/journal/state/slice'
import { ExitModal, type ExitModalAction } from '@/ui/dialogs/ExitModal'

/**
 * Guests who sign in to another account lose their habits and their journal. `askFirst` runs a sign-in once they have
 * agreed to that.
 */
export function useLossQuestion() {
  const count = useAppSelector(state => selectNotDeletedUserHabits(state).length + getCountOfReflection(state))
  const [isAsking, setIsAsking] = useState(false)
  // They are not asked again after a wrong password.
  const [hasAgreed, setHasAgreed] = useState(false)
  const signIn = useRef<() => void>(undefined)

  const askFirst = (start: () => void) => {
    if (!count || hasAgreed) return start()
    signIn.current = start
    setIsAsking(true)
  }
  const close = () => setIsAsking(false)
  const onModalHide = ({ action }: { action: ExitModalAction }) => {
    if (action !== ExitModal.ACTIONS.ACCEPT) return
    setHasAgreed(true)
    signIn.current?.()
  }
  return { askFirst, question: { visible: isAsking, onAccept: close, onCancel: close, onModalHide } }
}
