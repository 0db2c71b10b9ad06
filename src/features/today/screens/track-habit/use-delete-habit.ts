import { useAppDispatch } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { deleteUserHabit } from '@/features/habits/state/deletion'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { showNotificationError } from '@/ui/dialogs/banner'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'

/** Deletes the habit and closes its sheet without waiting. A failure is shown on whatever screen is open by then. */
export function useDeleteHabit(habit: UserHabitMerged | null, goBack: () => void) {
  const dispatch = useAppDispatch()
  return useLatestCallback(() => {
    // A habit is either from the catalogue or custom; an inconsistent record is left alone.
    if (!habit || habit.is_custom === Boolean(habit.habit_id)) return
    dispatch(deleteUserHabit(habit.id)).catch(() => showNotificationError({ text: t('HABIT_ERRORS.NOT_DELETED') }))
    goBack()
  })
}
