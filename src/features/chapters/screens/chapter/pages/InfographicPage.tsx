import type { PageProps } from './page-props'
import { StandInPage } from './StandInPage'

export function InfographicPage(props: PageProps<'infographic'>) {
  return <StandInPage {...props} />
}
