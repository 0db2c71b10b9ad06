import type { AppThunk } from '@/app/store/state'
import { AP } from '@/core/analytics/names'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES, type RouteName } from '@/core/navigation/routes'
import type { ModuleData } from '@/features/courses/state/records'
import { selectHabitDraftForEdit } from '@/features/habits/state/edit-draft'
import { getUserHabitDraft } from '@/features/habits/state/getters'
import { userHabitIsHabit } from '@/features/habits/state/predicates'
import { createUserHabitDraftAC } from '@/features/habits/state/slice'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { EMPTY_TIME, getOrderTimes } from '@/features/habits/state/time-slots'

const { CHAPTER, HABIT_STATISTICS, JOURNEY, INSIGHT_STORY, HABIT_EDIT, SETTINGS_HABIT_TIME } = ROUTES

/** The screen of the pressed button, and its habit. */
export type HabitContext = {
  route: { name: RouteName; params?: { isModuleCompleted?: boolean } }
  userHabit: UserHabitMerged
  module?: Pick<ModuleData, 'module_number' | 'version'>
  /** The source for the events of the habit's settings. */
  source?: string
}

/** Opens the map or the statistics. They replace a chapter, but are opened on top of a story. */
function openProgress(target: typeof JOURNEY | typeof HABIT_STATISTICS, context: HabitContext) {
  const { route, userHabit, module } = context
  const isFromChapter = route.name === CHAPTER
  const params = {
    userHabitId: userHabit.id,
    from: route.name,
    showTutorial: isFromChapter && !route.params?.isModuleCompleted,
    courseNumberModule: module?.module_number,
    sourceAnalytics: isFromChapter
      ? AP.STATS.open.source.course_module_n(module?.module_number ?? 0)
      : AP.STATS.open.source.superstory,
  }
  navigationService.modifyStack([CHAPTER, HABIT_STATISTICS, JOURNEY], [{ name: target, params }])
}

/** Opens the map, or the statistics until the coach has shown the way from there to the map. */
export const openJourney =
  (context: HabitContext): AppThunk =>
  (_, getState) => {
    const knowsWay = getState().coach.finishOpenJourneyTutorial || context.route.name !== CHAPTER
    openProgress(knowsWay ? JOURNEY : HABIT_STATISTICS, context)
  }

export const openHabitStats = (context: HabitContext) => openProgress(HABIT_STATISTICS, context)

const LEFT_FOR_SETTINGS = [CHAPTER, HABIT_STATISTICS, JOURNEY, INSIGHT_STORY]

/**
 * Fills the draft for the habit's settings. An edit screen below keeps its own, with what was changed there. Returns
 * whether there is one.
 */
const prepareDraft =
  (userHabitId: number): AppThunk<boolean> =>
  (dispatch, getState) => {
    const isEdited = navigationService.isOpen(HABIT_EDIT) && getUserHabitDraft(getState())?.id === userHabitId
    if (!isEdited) dispatch(createUserHabitDraftAC(selectHabitDraftForEdit(getState(), { userHabitId })))
    return isEdited
  }

export const editHabit =
  ({ userHabit, source = '' }: HabitContext): AppThunk =>
  dispatch => {
    dispatch(prepareDraft(userHabit.id))
    const params = { currentUserHabitId: userHabit.id, withSlideAnimation: true, source }
    navigationService.modifyStack(LEFT_FOR_SETTINGS, [{ name: HABIT_EDIT, params }])
  }

/**
 * Opens the screen for a time and its reminder, which saves at once, unless an edit screen below will. If the habit has
 * a time for each time a day, one of them is changed, so that it doesn't become more frequent.
 */
export const setHabitReminder =
  ({ userHabit, source = '' }: HabitContext): AppThunk =>
  (dispatch, getState) => {
    const autoSave = !dispatch(prepareDraft(userHabit.id))
    const slots = getOrderTimes(getUserHabitDraft(getState())?.times ?? [])
    const slot = slots.find(({ time }) => !time) ?? slots.find(({ reminder }) => !reminder) ?? slots[0]
    const params = {
      currentUserHabitId: userHabit.id,
      time: slot ?? EMPTY_TIME,
      timeIndex: slot && slots.indexOf(slot),
      source,
      autoSave,
      nameTranslate: userHabitIsHabit(userHabit) ? 'HABIT' : 'ROUTINE',
    }
    navigationService.modifyStack(LEFT_FOR_SETTINGS, [{ name: SETTINGS_HABIT_TIME, params }])
  }
