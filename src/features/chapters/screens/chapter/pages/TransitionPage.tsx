import type { PageProps } from './page-props'
import { StandInPage } from './StandInPage'

export function TransitionPage(props: PageProps<'transition'>) {
  return <StandInPage {...props} />
}
