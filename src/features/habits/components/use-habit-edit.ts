import { useNavigation } from '@react-navigation/native'
import { useMemo, useState } from 'react'
import { EMPTY_ARR } from '@/core/store/empty'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { hideNotificationError } from '@/ui/dialogs/banner'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'
import { updateFullUserHabit } from '../state/editing'
import { getUserHabitDraft } from '../state/getters'
import type { UserHabitTimeDraft } from '../state/records'
import { updateUserHabitDraft } from '../state/slice-actions'
import { getOrderTimes, putTime } from '../state/time-slots'

/** The slots of the habit that is being edited, and the way to save it. */
export function useHabitEdit() {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const times: UserHabitTimeDraft[] = useAppSelector(state => getUserHabitDraft(state)?.times) ?? EMPTY_ARR
  const orderTimes = useMemo(() => getOrderTimes(times), [times])
  const [isSaving, setIsSaving] = useState(false)

  const updateTimes = useLatestCallback((slots: UserHabitTimeDraft[]) =>
    dispatch(updateUserHabitDraft({ times: slots })),
  )
  const updateTime = useLatestCallback((time: UserHabitTimeDraft, index?: number) =>
    updateTimes(putTime(times, time, index)),
  )
  /** Leaves the screen once the server has the habit. Resolves to false when everything stays as it was typed. */
  const saveTime = useLatestCallback(async () => {
    setIsSaving(true)
    hideNotificationError()
    const isSaved = await dispatch(updateFullUserHabit(false))
    // Somebody may have gone on to another screen meanwhile, by a notification.
    if (isSaved && navigation.isFocused()) navigation.goBack()
    else setIsSaving(false)
    return isSaved
  })
  return { orderTimes, isSaving, updateTime, updateTimes, saveTime }
}
