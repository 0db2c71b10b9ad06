import type { PageProps } from './page-props'
import { StandInPage } from './StandInPage'

export function PickerPageComponent(props: PageProps<'picker'>) {
  return <StandInPage {...props} />
}
