import type { AppDispatch, AppState } from '@/app/store/state'
import { today } from '@/core/dates/date'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { STATUS_STEP } from '@/core/store/flow-state'
import type { FlowStepConfig } from '@/core/store/flow-steps'
import { setVisibleTrackHabitTutorialAC } from '@/features/coach/state/slice'
import { getDailyHabitItemInToday } from '@/features/courses/state/daily-selectors'
import { selectChapterToSetup } from '@/features/courses/state/journey-selectors'
import { getModules } from '@/features/courses/state/position-selectors'
import { getSuperStory, selectFirstUserHabitIdWithSuperstory } from '@/features/discover/state/story-selectors'
import { setActiveDay } from '@/features/habits/state/calendar-slice'
import { selectIsGoalCompleted } from '@/features/habits/state/goal-selectors'
import { selectFirstHabitId } from '@/features/habits/state/selectors'
import { setIdHabitForChoice } from '@/features/habits/state/slice'
import { selectFirstHabitIdOfToday } from '@/features/habits/state/today-selectors'
import { setHasGoalStepAC, setIsShowGoalModalAC } from '@/features/onboarding/state/first-session-slice'
import {
  FIRST_SESSION_FLOW_STEPS,
  FIRST_SESSION_STORE_NAME,
  type FirstSessionStep,
} from '@/features/onboarding/state/first-session-steps'
import { openSetupChapter } from './open-setup-chapter'

const STEPS = FIRST_SESSION_FLOW_STEPS

type Reading = { getState: () => AppState }

const hasFirstHabit = ({ getState }: Reading) => selectFirstHabitId(getState()) !== null

const goToToday = () => navigationService.resetToRoute(navigationService.prepareRoute(ROUTES.TODAY))

/** A step may have waited for days. Nobody is taken away from another screen when it can begin at last. */
function isOnToday() {
  const name = navigationService.getCurrentRoute()?.name ?? ''
  return name === ROUTES.BOTTOM_TAB_NAVIGATOR || navigationService.prepareRouteName(name) === ROUTES.TODAY
}

type OpenForHabit = (userHabitId: number, dispatch: AppDispatch) => void

/** A step about one habit: it waits until there is one, and begins when the person is on Today. */
const stepWith = (selectHabit: (state: AppState) => number | null, open: OpenForHabit): FlowStepConfig => ({
  canShow: ({ getState }) => selectHabit(getState()) !== null,
  canStart: isOnToday,
  onOpen({ getState, dispatch }) {
    const userHabitId = selectHabit(getState())
    if (userHabitId !== null) open(userHabitId, dispatch)
  },
})
const stepWithFirstHabit = (open: OpenForHabit) => stepWith(selectFirstHabitId, open)
/** Only what is planned for today can be done and checked off. */
const stepWithHabitOfToday = (open: OpenForHabit) => stepWith(selectFirstHabitIdOfToday, open)

/** The tip about the sheet was put aside. */
const isSheetUnwanted = ({ getState }: Reading) =>
  getState()[FIRST_SESSION_STORE_NAME].statuses[STEPS.TRACK_LIST] === STATUS_STEP.SKIP

const isDoneToday = ({ getState }: Reading) =>
  getDailyHabitItemInToday(getState(), { userHabitId: selectFirstHabitIdOfToday(getState()) })?.is_completed === true

/** The coach explains a part of Today, with the first habit in the middle. */
const coachStep = (isAboutToday = true): FlowStepConfig => ({
  ...stepWithFirstHabit((userHabitId, dispatch) => {
    if (isAboutToday) dispatch(setActiveDay(today()))
    goToToday()
    dispatch(setIdHabitForChoice(userHabitId))
  }),
  onClose: ({ dispatch }) => void dispatch(setIdHabitForChoice(null)),
})

/** The first habit gets the banner on Today, and there is a story behind it. */
function hasBanner({ getState }: Reading) {
  const userHabitId = selectFirstHabitId(getState())
  return (
    selectFirstUserHabitIdWithSuperstory(getState()) === userHabitId &&
    getSuperStory(getState(), { userHabitId }) !== null
  )
}

/** Without the list of modules there may still be a chapter to set up: the step itself loads the list. */
function isSetUp({ getState }: Reading) {
  const of = { userHabitId: selectFirstHabitId(getState()) }
  return getModules(getState(), of).length > 0 && !selectChapterToSetup(getState(), of)
}

/** When each step may begin, when it is skipped, and what it opens. The opened screen or tip finishes the step. */
export const firstSessionSteps: Record<FirstSessionStep, FlowStepConfig> = {
  [STEPS.START]: {
    canSkip: hasFirstHabit,
    onStart({ getState, dispatch }) {
      if (getState()[FIRST_SESSION_STORE_NAME].flow.includes(STEPS.GOAL)) dispatch(setHasGoalStepAC(true))
    },
  },

  [STEPS.SELECT_PRESET]: {
    canSkip: hasFirstHabit,
    onOpen: () => navigationService.navigate(ROUTES.SELECT_FIRST_HABIT),
    // After a refusal the proposal stays open below the list of habits.
    onClose: options => void (hasFirstHabit(options) && goToToday()),
  },
  [STEPS.SELECT_LIST]: {
    canSkip: hasFirstHabit,
    onOpen() {
      navigationService.navigate(ROUTES.SELECT_FIRST_HABIT)
      navigationService.navigate(ROUTES.HABIT_TOP_LIST)
    },
    onClose: (_, __, isFinished) => void (isFinished && goToToday()),
  },

  [STEPS.SETUP]: {
    ...stepWithFirstHabit((userHabitId, dispatch) => void dispatch(openSetupChapter(userHabitId))),
    // The chapter takes a while to load. Whoever opens another screen meanwhile is not taken away from it.
    canShow: options => hasFirstHabit(options) && (isOnToday() || navigationService.isOpen(ROUTES.CHAPTER)),
    canSkip: isSetUp,
    onClose: () => void (navigationService.isOpen(ROUTES.CHAPTER) && goToToday()),
  },
  [STEPS.ACT]: {
    ...stepWithHabitOfToday(userHabitId => navigationService.navigate(ROUTES.ACT, { userHabitId })),
    canSkip: isDoneToday,
    onClose: goToToday,
  },

  [STEPS.TRACK_LIST]: {
    ...stepWithHabitOfToday((userHabitId, dispatch) => {
      dispatch(setActiveDay(today()))
      goToToday()
      dispatch(setIdHabitForChoice(userHabitId))
    }),
    canSkip: isDoneToday,
  },
  [STEPS.TRACK_MODAL_AND_REWARD]: {
    ...stepWithHabitOfToday((userHabitId, dispatch) => {
      dispatch(setVisibleTrackHabitTutorialAC(true))
      dispatch(setActiveDay(today()))
      navigationService.navigate(ROUTES.TRACK_HABIT_MODAL, { userHabitId, isModeMany: false })
    }),
    canSkip: options => isDoneToday(options) || isSheetUnwanted(options),
    onClose({ dispatch }) {
      goToToday()
      dispatch(setVisibleTrackHabitTutorialAC(false))
    },
  },

  [STEPS.MILESTONE]: {
    ...stepWithHabitOfToday((userHabitId, dispatch) => void dispatch(setIdHabitForChoice(userHabitId))),
    onClose: ({ dispatch }) => void dispatch(setIdHabitForChoice(null)),
  },
  [STEPS.GOAL]: {
    canSkip: ({ getState }) => selectIsGoalCompleted(getState()),
    onOpen: ({ dispatch }) => void dispatch(setIsShowGoalModalAC(true)),
    // The dialog's button has closed it already; ending the whole session has to close it too.
    onClose: ({ dispatch }) => void dispatch(setIsShowGoalModalAC(false)),
  },
  [STEPS.PROMISE]: {
    ...stepWithFirstHabit(() => navigationService.navigate(ROUTES.PROMISE)),
    onClose: goToToday,
  },

  [STEPS.COACH_1]: coachStep(),
  [STEPS.COACH_2]: { ...coachStep(), canSkip: options => !hasBanner(options) },
  [STEPS.COACH_3]: coachStep(false),
}
