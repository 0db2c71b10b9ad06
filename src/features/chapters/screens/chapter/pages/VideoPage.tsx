import type { PageProps } from './page-props'
import { StandInPage } from './StandInPage'

export function VideoPage(props: PageProps<'video'>) {
  return <StandInPage {...props} />
}
