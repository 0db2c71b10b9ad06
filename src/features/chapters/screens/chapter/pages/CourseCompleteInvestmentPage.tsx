import type { PageProps } from './page-props'
import { StandInPage } from './StandInPage'

export function CourseCompleteInvestmentPage(props: PageProps<'course_complete_investment'>) {
  return <StandInPage {...props} />
}
