import type { PageProps } from './page-props'
import { StandInPage } from './StandInPage'

export function DayWeekPageComponent(props: PageProps<'week_days'>) {
  return <StandInPage {...props} />
}
