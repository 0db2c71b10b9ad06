import type { PageProps } from './page-props'
import { StandInPage } from './StandInPage'

export function ReminderPage(props: PageProps<'reminder'>) {
  return <StandInPage {...props} />
}
