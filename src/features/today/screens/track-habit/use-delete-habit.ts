import { useAppDispatch } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { deleteUserHabit } from '@/features/habits/state/deletion'
import { canBeDeleted } from '@/features/habits/state/predicates'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { showNotificationError } from '@/ui/dialogs/banner'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

/** Deletes the habit and closes its sheet without waiting. A failure is shown on whatever screen is open by then. */
export function useDeleteHabit(habit: UserHabitMerged | null, goBack: () => void) {
  const dispatch = useAppDispatch()
  return useLatestCallback(() => {
    if (!habit || !canBeDeleted(habit)) return
    dispatch(deleteUserHabit(habit.id)).catch(() => showNotificationError({ text: t('HABIT_ERRORS.NOT_DELETED') }))
    goBack()
  })
}
