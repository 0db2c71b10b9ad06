import type { PageProps } from './page-props'
import { StandInPage } from './StandInPage'

export function LetterPage(props: PageProps<'letter'>) {
  return <StandInPage {...props} />
}
