import type { PageProps } from './page-props'
import { StandInPage } from './StandInPage'

export function CourseCompletePage(props: PageProps<'course_complete'>) {
  return <StandInPage {...props} />
}
