import { memo, useCallback, useState, type Ref } from 'react'
import type { ActionSheetHandle } from '@/ui/dialogs/ActionSheet'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import type { UserHabitMerged } from '../state/records'
import { DeleteHabitModal } from './DeleteHabitModal'
import { HabitActionSheetComponent } from './HabitActionSheetComponent'

type Props = {
  ref?: Ref<ActionSheetHandle>
  habit: UserHabitMerged
  /** The transition of the edit screen. */
  withSlideAnimation?: boolean
  /** For analytics: where the menu was opened, and where the habit was deleted. */
  menuSource: string
  deletionSource: string
  /** Called once the person has confirmed it. */
  onDelete: () => void
}

/** The menu to edit or delete a habit, with the question whether to delete it. */
export const HabitMenu = memo(function HabitMenu(props: Props) {
  const { ref, habit, withSlideAnimation, menuSource, deletionSource, onDelete } = props
  const [isAsking, setIsAsking] = useState(false)
  const ask = useCallback(() => setIsAsking(true), [])
  const keepHabit = useCallback(() => setIsAsking(false), [])
  const deleteHabit = useLatestCallback(() => {
    keepHabit()
    onDelete()
  })
  return (
    <>
      <HabitActionSheetComponent
        ref={ref}
        withSlideAnimation={withSlideAnimation}
        currentUserHabitId={habit.id}
        sourceAnalytics={menuSource}
        onDelete={ask}
      />
      <DeleteHabitModal
        visible={isAsking}
        userHabit={habit}
        source={deletionSource}
        onClose={keepHabit}
        onDeleteHabit={deleteHabit}
      />
    </>
  )
})
