import { useAppDispatch } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { deleteUserHabit } from '@/features/habits/state/deletion'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { showNotificationError } from '@/ui/dialogs/banner'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'

type Options = {
  currentUserHabit: UserHabitMerged | null
  goBack: () => void
  setIsDeleteModalVisible: (isVisible: boolean) => void
}

/** Deletes the habit and closes its sheet without waiting. A failure is shown on whatever screen is open by then. */
export function useDeleteHabit({ currentUserHabit, goBack, setIsDeleteModalVisible }: Options) {
  const dispatch = useAppDispatch()
  return useLatestCallback(() => {
    setIsDeleteModalVisible(false)
    // A habit is either from the catalogue or custom; an inconsistent record is left alone.
    if (!currentUserHabit || currentUserHabit.is_custom === Boolean(currentUserHabit.habit_id)) return
    dispatch(deleteUserHabit(currentUserHabit.id)).catch(() =>
      showNotificationError({ text: t('HABIT_ERRORS.NOT_DELETED') }),
    )
    goBack()
  })
}
