import type { PageProps } from './page-props'
import { StandInPage } from './StandInPage'

export function ArticlePage(props: PageProps<'course_article'>) {
  return <StandInPage {...props} />
}
