import type { PageProps } from './page-props'
import { StandInPage } from './StandInPage'

export function HabitReminderPageComponent(props: PageProps<'habit_reminder'>) {
  return <StandInPage {...props} />
}
