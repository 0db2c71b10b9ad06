import type { PageProps } from './page-props'
import { StandInPage } from './StandInPage'

export function BonusArticleMainScreen(props: PageProps<'bonus_article'>) {
  return <StandInPage {...props} />
}
