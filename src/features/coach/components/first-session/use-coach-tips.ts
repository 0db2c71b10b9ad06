/*
 * Matches the current step of the tour with what the coach's area shows, and hands steps without a
 * target to the skip timer.
 */
import { useAppSelector } from '@/core/store/hooks'
import {
  getIsFirstSessionSecondCoach,
  getIsFirstSessionThirdCoach,
} from '@/features/onboarding/state/first-session-selectors'
import { FIRST_SESSION_FLOW_STEPS } from '@/features/onboarding/state/first-session-steps'
import { useTodayIsStill } from '../../state/today-phase'
import type { useGetAnimation } from '../today-area/use-get-animation'
import { useSkipWithoutTarget } from './use-skip-without-target'

const { COACH_1, COACH_2 } = FIRST_SESSION_FLOW_STEPS

/** Which part of the coach's area the first session explains now. None during animations. */
export function useCoachTips(isFirstStep: boolean, area: ReturnType<typeof useGetAnimation>) {
  const isSecondStep = useTodayIsStill(useAppSelector(getIsFirstSessionSecondCoach))
  const isThirdStep = useAppSelector(getIsFirstSessionThirdCoach)
  const isStill = !area.inProgress
  const isOnLarge = isFirstStep && isStill && area.isLargeShown
  // A banner rules out the small bubble, so with no large one the first step then has no target.
  const isOnSmall = isFirstStep && isStill && !area.isLargeShown && area.isSmallShown && !area.banner
  const isOnBanner = isSecondStep && isStill && area.banner !== null

  // An animation counts as a missing target too, but one that ends in time cancels the skip.
  useSkipWithoutTarget(COACH_1, isFirstStep && !isOnLarge && !isOnSmall)
  useSkipWithoutTarget(COACH_2, isSecondStep && !isOnBanner)
  // `isSecondStep` rather than `isOnBanner`, so she is away even before the banner is ready.
  return { isOnLarge, isOnSmall, isOnBanner, isCoachAway: isOnLarge || isSecondStep || isThirdStep }
}
