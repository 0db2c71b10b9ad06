import type { PageProps } from './page-props'
import { StandInPage } from './StandInPage'

export function LoaderPage(props: PageProps<'loader'>) {
  return <StandInPage {...props} />
}
