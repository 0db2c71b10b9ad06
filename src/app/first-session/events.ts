import type { AppState } from '@/app/store/state'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { STATUS_STEP } from '@/core/store/flow-state'
import {
  FIRST_SESSION_FLOW_STEPS_LOCAL,
  FIRST_SESSION_STORE_NAME,
  LOCAL_TO_FIRST_FLOW_STEPS,
  REMOTE_TO_FIRST_FLOW_STEPS,
} from '@/features/onboarding/state/first-session-steps'

type OfStep = { getState: () => AppState; step: string }

const { step: EVENTS } = AE.FIRST_SESSION

/** Statistics count groups of steps. The start belongs to none. */
const COUNTED_GROUPS = Object.entries({
  [FIRST_SESSION_FLOW_STEPS_LOCAL.SELECT]: LOCAL_TO_FIRST_FLOW_STEPS.select,
  ...REMOTE_TO_FIRST_FLOW_STEPS,
}) as [group: string, steps: string[]][]

function findGroup({ getState, step }: OfStep) {
  const found = COUNTED_GROUPS.find(([, steps]) => steps.includes(step))
  if (!found) return null
  const [group, steps] = found
  const { statuses } = getState()[FIRST_SESSION_STORE_NAME]
  const before = steps.slice(0, steps.indexOf(step))
  return {
    group,
    isLast: steps.at(-1) === step,
    /** Whoever has been led through one of the steps before has begun with the group. */
    isBegun: before.some(earlier => statuses[earlier] !== STATUS_STEP.SKIP),
  }
}

export function trackOpen(of: OfStep) {
  const found = findGroup(of)
  if (found && !found.isBegun) trackEvent(AC.FIRST_SESSION, EVENTS.open(found.group))
}

export function trackSuccess(of: OfStep) {
  const found = findGroup(of)
  if (found?.isLast) trackEvent(AC.FIRST_SESSION, EVENTS.success(found.group))
}

/** A group that was left out altogether was no success. */
export function trackSuccessOfSkipped(of: OfStep) {
  if (findGroup(of)?.isBegun) trackSuccess(of)
}
