import { useEffect } from 'react'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { askForReview } from '@/platform/review/review'
import { askForTurn } from '@/ui/dialogs/overlay-queue'
import { getIsReviewDue, setIsReviewDueAC } from '../state/slice'

/** Brings up the system's rating dialog when it is due, alone on the screen like one of the app's own. */
export function useReview(isQuiet: boolean) {
  const dispatch = useAppDispatch()
  const mayAsk = useAppSelector(getIsReviewDue) && isQuiet
  useEffect(() => {
    if (!mayAsk) return
    dispatch(setIsReviewDueAC(false))
    const giveTurnBack = askForTurn(() => void askForReview().finally(() => giveTurnBack()))
  }, [mayAsk, dispatch])
}
