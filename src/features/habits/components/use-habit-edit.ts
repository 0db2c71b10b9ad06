import { useRoute } from '@react-navigation/native'
import { useMemo, useState } from 'react'
import { navigationService } from '@/core/navigation/navigation-service'
import { EMPTY_ARR } from '@/core/store/empty'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { hideNotificationError } from '@/ui/dialogs/banner'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { updateFullUserHabit } from '../state/editing'
import { getUserHabitDraft } from '../state/getters'
import type { UserHabitTimeDraft } from '../state/records'
import { updateUserHabitDraft } from '../state/slice'
import { getOrderTimes, putTime } from '../state/time-slots'

/** The slots of the edited habit, and saving it. */
export function useHabitEdit() {
  const dispatch = useAppDispatch()
  const { key } = useRoute()
  const times: UserHabitTimeDraft[] = useAppSelector(state => getUserHabitDraft(state)?.times) ?? EMPTY_ARR
  const orderTimes = useMemo(() => getOrderTimes(times), [times])
  const [isSaving, setIsSaving] = useState(false)

  const updateTimes = useLatestCallback((slots: UserHabitTimeDraft[]) =>
    dispatch(updateUserHabitDraft({ times: slots })),
  )
  const updateTime = useLatestCallback((time: UserHabitTimeDraft, index?: number) =>
    updateTimes(putTime(times, time, index)),
  )
  /** Saves the habit and closes the screen. Resolves to false if saving has failed; the draft is kept. */
  const saveTime = useLatestCallback(async () => {
    setIsSaving(true)
    hideNotificationError()
    const isSaved = await dispatch(updateFullUserHabit(false))
    // A tapped notification may have opened another screen meanwhile.
    if (!isSaved) setIsSaving(false)
    else if (await navigationService.waitUntilOnTop(key)) navigationService.goBack()
    return isSaved
  })
  return { orderTimes, isSaving, updateTime, updateTimes, saveTime }
}
