import type { AppState, AppStore } from '@/app/store/state'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { createFlowManage } from '@/core/store/flow-manager'
import { selectDidStartedCourse } from '@/features/courses/state/journey-selectors'
import { selectNotDeletedUserHabits } from '@/features/habits/state/selectors'
import { FIRST_SESSION_FLOW_STEPS, FIRST_SESSION_STORE_NAME } from '@/features/onboarding/state/first-session-steps'
import { openTodayRateUsAction } from '@/features/ratings/state/rate-us'
import { getProfileStats } from '@/features/statistics/state/selectors'
import { trackOpen, trackSuccess, trackSuccessOfSkipped } from './events'
import { firstSessionSteps } from './steps'

/** People who already track habits, on another device or from an earlier installation, need no guide. */
function hasPast(state: AppState) {
  const habits = selectNotDeletedUserHabits(state)
  if (!habits.length) return false
  return (
    Boolean(getProfileStats(state).activeDays) ||
    habits.some(({ id }) => selectDidStartedCourse(state, { userHabitId: id }))
  )
}

/** Leads a new person through the first session, from the first tap on Today until the whole app is open to them. */
export function createFirstSessionGuide(store: AppStore) {
  const { getState, dispatch } = store
  const manager = createFlowManage()({
    store,
    reducerName: FIRST_SESSION_STORE_NAME,
    flow: firstSessionSteps,
    onStartFlow: () => trackEvent(AC.FIRST_SESSION, AE.FIRST_SESSION.start),
    onStartStep: trackOpen,
    onSkipStep: trackSuccessOfSkipped,
    onFinishStep: trackSuccess,
    onFinishFlow() {
      trackEvent(AC.FIRST_SESSION, AE.FIRST_SESSION.complete)
      dispatch(openTodayRateUsAction())
    },
  })

  /** Their habits may load late. Until then they cannot be told from a new person. */
  function endForReturningPerson() {
    const { isStarted } = getState()[FIRST_SESSION_STORE_NAME]
    const hasNotBegun = !isStarted || manager.getCurrStep() === FIRST_SESSION_FLOW_STEPS.START
    if (hasNotBegun && hasPast(getState())) manager.finishFlow()
  }

  return {
    ...manager,
    init(steps: string[]) {
      endForReturningPerson()
      manager.init(steps)
    },
    /** For developers: shows the first session also to those who already track habits. */
    restart(steps: string[]) {
      manager.reset()
      manager.init(steps)
    },
    goOn() {
      endForReturningPerson()
      manager.goOn()
    },
  }
}
