import { useEffect } from 'react'
import { firstSessionFlowManager } from '@/features/onboarding/state/first-session-flow-manager'
import type { FirstSessionStep } from '@/features/onboarding/state/first-session-steps'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'

/** What a tip points at may still be on its way from the server. */
const PATIENCE_MS = 3000

/** Ends a step of the tour that has nothing to point at, or the first session would wait for it forever. */
export function useSkipWithoutTarget(step: FirstSessionStep, isWaiting: boolean, onSkip?: () => void) {
  const skip = useLatestCallback(() => {
    onSkip?.()
    firstSessionFlowManager.finishCurrStep(step)
  })
  useEffect(() => {
    if (!isWaiting) return
    const timer = setTimeout(skip, PATIENCE_MS)
    return () => clearTimeout(timer)
  }, [isWaiting, skip])
}
