import type { PageProps } from './page-props'
import { StandInPage } from './StandInPage'

export function QuizMain(props: PageProps<'bonus_quiz'>) {
  return <StandInPage {...props} />
}
