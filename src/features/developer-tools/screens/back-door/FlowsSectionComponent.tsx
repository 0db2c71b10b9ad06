/*
 * Offers one row that restarts the first session flow taken from the store and then resets
 * navigation to Today.
 */
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { useAppSelector } from '@/core/store/hooks'
import { firstSessionFlowManager } from '@/features/onboarding/state/first-session-flow-manager'
import { selectFirstSessionFlow } from '@/features/onboarding/state/first-session-selectors'
import { SettingsRow } from '@/ui/lists/SettingsRow'

/** Restarts the guided first session. */
export function FlowsSectionComponent() {
  const flow = useAppSelector(selectFirstSessionFlow)
  const restart = () => {
    // The manager gets the flow as it was at the last render, and restarts it before the
    // navigation to Today begins.
    firstSessionFlowManager.restart(flow)
    // Most steps only start on Today.
    navigationService.resetToRoute(navigationService.prepareRoute(ROUTES.TODAY))
  }
  return <SettingsRow title="Reset First Session Flow" onPress={restart} />
}
