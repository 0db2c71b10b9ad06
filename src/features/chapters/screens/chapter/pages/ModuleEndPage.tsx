import type { PageProps } from './page-props'
import { StandInPage } from './StandInPage'

export function ModuleEndPage(props: PageProps<'module_complete'>) {
  return <StandInPage {...props} />
}
