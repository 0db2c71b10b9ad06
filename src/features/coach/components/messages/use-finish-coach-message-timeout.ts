import { useEffect } from 'react'
import { parseDate } from '@/core/dates/date'
import { useAppDispatch } from '@/core/store/hooks'
import type { MentalCoachMessageType } from '../../state/constants'
import type { CoachMessageItem } from '../../state/records'
import { timeOutMessage } from '../../state/timed-messages'
import { callAt } from './call-at'

/** Ends an open message when its time has passed, even if that was while the app was closed. */
export function useFinishCoachMessageTimeout(type: MentalCoachMessageType, item: CoachMessageItem | null) {
  const dispatch = useAppDispatch()
  useEffect(() => {
    if (!item || item.isFinish) return
    return callAt(parseDate(item.dateEnd), () => dispatch(timeOutMessage(type, item)))
  }, [dispatch, type, item])
}
