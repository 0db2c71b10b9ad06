import type { PageProps } from './page-props'
import { StandInPage } from './StandInPage'

export function SelectorPage(props: PageProps<'selector'>) {
  return <StandInPage {...props} />
}
