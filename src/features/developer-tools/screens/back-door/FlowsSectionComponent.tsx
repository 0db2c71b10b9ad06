import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { useAppSelector } from '@/core/store/hooks'
import { firstSessionFlowManager } from '@/features/onboarding/state/first-session-flow-manager'
import { selectFirstSessionFlow } from '@/features/onboarding/state/first-session-selectors'
import { SettingsRow } from '@/ui/lists/SettingsRow'

/** Begins the guided first session anew, with its first step that may start. */
export function FlowsSectionComponent() {
  const flow = useAppSelector(selectFirstSessionFlow)
  const restart = () => {
    firstSessionFlowManager.restart(flow)
    // Most steps begin only there.
    navigationService.resetToRoute(navigationService.prepareRoute(ROUTES.TODAY))
  }
  return <SettingsRow title="Reset First Session Flow" onPress={restart} />
}
