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

type StepContext = { getState: () => AppState; step: string }

const { step: EVENTS } = AE.FIRST_SESSION

/** Events are reported for groups of steps. The start belongs to no group. */
const REPORTED_GROUPS = Object.entries({
  [FIRST_SESSION_FLOW_STEPS_LOCAL.SELECT]: LOCAL_TO_FIRST_FLOW_STEPS.select,
  ...REMOTE_TO_FIRST_FLOW_STEPS,
}) as [group: string, steps: string[]][]

function findGroup({ getState, step }: StepContext) {
  const found = REPORTED_GROUPS.find(([, steps]) => steps.includes(step))
  if (!found) return null
  const [group, steps] = found
  const { statuses } = getState()[FIRST_SESSION_STORE_NAME]
  const before = steps.slice(0, steps.indexOf(step))
  return {
    group,
    isLast: steps.at(-1) === step,
    /** An earlier step of the group was shown, not skipped. */
    isBegun: before.some(earlier => statuses[earlier] !== STATUS_STEP.SKIP),
  }
}

export function trackOpen(context: StepContext) {
  const found = findGroup(context)
  if (found && !found.isBegun) trackEvent(AC.FIRST_SESSION, EVENTS.open(found.group))
}

export function trackSuccess(context: StepContext) {
  const found = findGroup(context)
  if (found?.isLast) trackEvent(AC.FIRST_SESSION, EVENTS.success(found.group))
}

/** A group of which every step was skipped is not reported as a success. */
export function trackSuccessOfSkipped(context: StepContext) {
  if (findGroup(context)?.isBegun) trackSuccess(context)
}
