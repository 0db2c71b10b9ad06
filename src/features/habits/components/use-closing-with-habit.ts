import { useEffect } from 'react'
import { navigationService } from '@/core/navigation/navigation-service'
import { useIsScreenFocused } from '@/ui/hooks/use-is-screen-focused'
import type { UserHabit } from '../state/records'

/** Closes the screen of a habit that another device has deleted, as soon as no other screen covers it. */
export function useClosingWithHabit(habit: Pick<UserHabit, 'is_deleted'> | null) {
  const isFocused = useIsScreenFocused()
  const isDeleted = Boolean(habit?.is_deleted)
  useEffect(() => {
    if (isFocused && isDeleted) navigationService.goBack()
  }, [isFocused, isDeleted])
}
