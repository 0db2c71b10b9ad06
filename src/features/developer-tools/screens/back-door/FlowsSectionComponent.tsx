import { useAppSelector } from '@/core/store/hooks'
import { firstSessionFlowManager } from '@/features/onboarding/state/first-session-flow-manager'
import { selectFirstSessionFlow } from '@/features/onboarding/state/first-session-selectors'
import { SettingsRow } from '@/ui/lists/SettingsRow'

/** Begins the guided first session anew, with its first step that may start. */
export function FlowsSectionComponent() {
  const flow = useAppSelector(selectFirstSessionFlow)
  const restart = () => {
    firstSessionFlowManager.reset()
    firstSessionFlowManager.init(flow)
  }
  return <SettingsRow title="Reset First Session Flow" onPress={restart} />
}
