import type { PageProps } from './page-props'
import { StandInPage } from './StandInPage'

export function ShareBonusPage(props: PageProps<'share_bonus'>) {
  return <StandInPage {...props} />
}
