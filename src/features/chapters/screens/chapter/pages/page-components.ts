import type { ComponentType } from 'react'
import { HabitReminderPageComponent } from '../../../components/habit-reminder/HabitReminderPageComponent'
import { PickerPageComponent } from '../../../components/PickerPageComponent'
import { ArticlePage } from './ArticlePage'
import { AnimationPage } from './AnimationPage'
import { BonusArticleMainScreen } from './BonusArticleMainScreen'
import { CourseCompleteInvestmentPage } from './CourseCompleteInvestmentPage'
import { CourseCompletePage } from './CourseCompletePage'
import { DayWeekPageComponent } from './DayWeekPageComponent'
import { ExerciseCompletePage } from './ExerciseCompletePage'
import { FormPage } from './form/FormPage'
import { InfographicPage } from './InfographicPage'
import { LetterPage } from './LetterPage'
import { LoaderPage } from './LoaderPage'
import { ModuleEndPage } from './ModuleEndPage'
import type { PageProps, PageType } from './page-props'
import { QuizMain } from './QuizMain'
import { ReminderPage } from './ReminderPage'
import { SelectorPage } from './SelectorPage'
import { SelectorResultPage } from './SelectorResultPage'
import { ShareBonusPage } from './ShareBonusPage'
import { TransitionPage } from './TransitionPage'
import { VideoPage } from './video/VideoPage'

/** The component of each page type. */
export const PAGE_COMPONENTS: { [Type in PageType]: ComponentType<PageProps<Type>> } = {
  form_multiple: FormPage,
  form_single: FormPage,
  course_article: ArticlePage,
  selector: SelectorPage,
  selector_result: SelectorResultPage,
  bonus_article: BonusArticleMainScreen,
  exercise_complete: ExerciseCompletePage,
  infographic: InfographicPage,
  module_complete: ModuleEndPage,
  letter: LetterPage,
  habit_reminder: HabitReminderPageComponent,
  reminder: ReminderPage,
  transition: TransitionPage,
  video: VideoPage,
  animation: AnimationPage,
  share_bonus: ShareBonusPage,
  loader: LoaderPage,
  course_complete: CourseCompletePage,
  course_complete_investment: CourseCompleteInvestmentPage,
  bonus_quiz: QuizMain,
  week_days: DayWeekPageComponent,
  picker: PickerPageComponent,
}
