import type { PageProps } from './page-props'
import { StandInPage } from './StandInPage'

export function AnimationPage(props: PageProps<'animation'>) {
  return <StandInPage {...props} />
}
