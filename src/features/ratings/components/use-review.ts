import { useEffect } from 'react'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { askForReview } from '@/platform/review/review'
import { askForTurn } from '@/ui/dialogs/overlay-queue'
import { getIsReviewDue, setIsReviewDueAC } from '../state/slice'

/**
 * Opens the system's review dialog when it is due. It is queued with the app's own dialogs, so that only one is open at
 * a time.
 */
export function useReview(isQuiet: boolean) {
  const dispatch = useAppDispatch()
  const mayAsk = useAppSelector(getIsReviewDue) && isQuiet
  useEffect(() => {
    if (!mayAsk) return
    dispatch(setIsReviewDueAC(false))
    const giveTurnBack = askForTurn(() => void askForReview().finally(() => giveTurnBack()))
  }, [mayAsk, dispatch])
}
