import type { PageProps } from './page-props'
import { StandInPage } from './StandInPage'

export function SelectorResultPage(props: PageProps<'selector_result'>) {
  return <StandInPage {...props} />
}
