/*
 * Opens an action sheet for one habit through a ref handle and turns the chosen index into an
 * event and an action. Edit navigates by itself, while Delete only tells the parent. If the
 * selector finds no habit, the handle's `show` and the press handler do nothing.
 */
import { memo, useState, useImperativeHandle, useRef, type Ref } from 'react'
import { AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { setOnboardingDataAC } from '@/features/onboarding/state/slice'
import { ActionSheet, type ActionSheetHandle } from '@/ui/dialogs/ActionSheet'
import { getEventTarget } from '../state/event-target'
import { navigateToHabitEdit } from '../state/habit-navigation'
import { selectUserHabitEvenDeleted } from '../state/selectors'

type Props = {
  ref?: Ref<ActionSheetHandle>
  currentUserHabitId: number | null
  /** Called on "Delete". The parent must ask for confirmation. */
  onDelete?: () => void
  /** The transition of the edit screen. */
  withSlideAnimation?: boolean
  sourceAnalytics?: string
}

/**
 * The sheet reports a position, so this order gives it its meaning: 0 is Edit, 1 Delete, 2 Cancel.
 * The texts and both special button indexes are derived from the same list and stay in step with
 * it.
 */
const OPTIONS = ['EDIT', 'DELETE', 'CANCEL'] as const

/** The menu to edit or delete a habit. */
export const HabitActionSheetComponent = memo(function HabitActionSheetComponent(props: Props) {
  const { ref, currentUserHabitId, onDelete, withSlideAnimation = false, sourceAnalytics = '' } = props
  const dispatch = useAppDispatch()
  // Hooks can't be skipped, so a null id is looked up as -1.
  const habit = useAppSelector(state => selectUserHabitEvenDeleted(state, { userHabitId: currentUserHabitId ?? -1 }))
  const [options] = useState(() => OPTIONS.map(option => t(`ACTION_SHEET.HABIT.${option}`)))
  const sheet = useRef<ActionSheetHandle>(null)
  const { menu } = AE.HABIT_ROUTINE

  // Has no dependency list, so the handle is renewed after each render and `show` sees the current
  // habit and source.
  useImperativeHandle(ref, () => ({
    show() {
      if (!habit) return
      const { category, ids } = getEventTarget(habit)
      trackEvent(category, menu.open, { ...ids, source: sourceAnalytics })
      sheet.current?.show()
    },
  }))

  const handleEditAction = (index: number) => {
    if (!habit) return
    const option = OPTIONS[index]
    const { category } = getEventTarget(habit)
    if (option === 'EDIT') {
      trackEvent(category, menu.edit)
      dispatch(setOnboardingDataAC({ lastStep: null }))
      dispatch(navigateToHabitEdit(habit.id, withSlideAnimation, sourceAnalytics))
    } else if (option === 'DELETE') {
      trackEvent(category, menu.delete)
      onDelete?.()
    } else {
      // Reached with each index other than 0 and 1, thus also with 2 for Cancel.
      trackEvent(category, menu.close)
    }
  }
  return (
    <ActionSheet
      ref={sheet}
      title={t('ACTION_SHEET.HABIT.TITLE', { name: habit?.name ?? '' })}
      options={options}
      destructiveButtonIndex={OPTIONS.indexOf('DELETE')}
      cancelButtonIndex={OPTIONS.indexOf('CANCEL')}
      onPress={handleEditAction}
    />
  )
})
