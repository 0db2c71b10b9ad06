import type { AppThunk } from '@/app/store/state'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { getHasGoalStep, setHasGoalStepAC, setIsShowGoalModalAC } from '@/features/onboarding/state/first-session-slice'
import { selectHabitDraftForEdit } from './edit-draft'
import { getUserHabitDraft } from './getters'
import { selectIsGoalCompleted } from './goal-selectors'
import { selectNotDeletedUserHabits } from './selectors'
import { createUserHabitDraftAC } from './slice'

/** Opens the catalogue, unless the goal of three full days must be reached before adding a second habit. */
export const goHabitCreation =
  (source: string): AppThunk =>
  (dispatch, getState) => {
    trackEvent(AC.TODAY, AE.TODAY.habit.add_click, { source })
    const state = getState()
    const isGoalOpen = getHasGoalStep(state) && !selectIsGoalCompleted(state)
    if (isGoalOpen && selectNotDeletedUserHabits(state).length) dispatch(setIsShowGoalModalAC(true))
    else navigationService.navigate(ROUTES.HABIT_SELECT_TYPE)
  }

/** Full days are only counted on the device, so people who sign in with existing habits skip the goal. */
export const dropGoalOfReturningUser = (): AppThunk => (dispatch, getState) => {
  if (selectNotDeletedUserHabits(getState()).length) dispatch(setHasGoalStepAC(false))
}

export const navigateToHabitEdit =
  (userHabitId: number, withSlideAnimation?: boolean, source?: string): AppThunk =>
  (dispatch, getState) => {
    const interruptedDraft = getUserHabitDraft(getState()) ?? undefined
    const draft = selectHabitDraftForEdit(getState(), { userHabitId })
    dispatch(createUserHabitDraftAC(draft))
    const currentUserHabitId = draft.id ?? -1
    navigationService.navigate(ROUTES.HABIT_EDIT, { currentUserHabitId, withSlideAnimation, source, interruptedDraft })
  }
