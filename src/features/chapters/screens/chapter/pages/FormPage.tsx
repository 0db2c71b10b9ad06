import type { PageProps } from './page-props'
import { StandInPage } from './StandInPage'

export function FormPage(props: PageProps<'form_single' | 'form_multiple'>) {
  return <StandInPage {...props} />
}
