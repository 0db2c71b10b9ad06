import type { PageProps } from './page-props'
import { StandInPage } from './StandInPage'

export function ExerciseCompletePage(props: PageProps<'exercise_complete'>) {
  return <StandInPage {...props} />
}
