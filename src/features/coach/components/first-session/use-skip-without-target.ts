import { useEffect } from 'react'
import { firstSessionFlowManager } from '@/features/onboarding/state/first-session-flow-manager'
import type { FirstSessionStep } from '@/features/onboarding/state/first-session-steps'

/** The target of a tip may still be loading. */
const WAIT_MS = 3000

/** Skips a step of the tour whose target is missing, otherwise the first session would wait for it forever. */
export function useSkipWithoutTarget(step: FirstSessionStep, isWaiting: boolean) {
  useEffect(() => {
    if (!isWaiting) return
    const timer = setTimeout(() => firstSessionFlowManager.skipCurrStep(step), WAIT_MS)
    return () => clearTimeout(timer)
  }, [isWaiting, step])
}
