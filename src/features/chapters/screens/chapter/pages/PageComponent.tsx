import { memo, type ComponentType } from 'react'
import { useAppSelector } from '@/core/store/hooks'
import { selectPageDraft } from '@/features/courses/state/text-selectors'
import { HabitReminderPageComponent } from '../../../components/habit-reminder/HabitReminderPageComponent'
import { PickerPageComponent } from '../../../components/PickerPageComponent'
import { ArticlePage } from './ArticlePage'
import { AnimationPage } from './AnimationPage'
import { BonusArticleMainScreen, QuizMain } from './BonusPage'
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

/** Renders a page by its type, with the stored answer. */
export const PageComponent = memo(function PageComponent(props: Omit<PageProps, 'draft'>) {
  const { data, userHabitId, chapterType } = props
  const draft = useAppSelector(state =>
    selectPageDraft(state, { userHabitId, page: data, pageId: data.id, chapterType }),
  )
  const Page = PAGE_COMPONENTS[data.type] as ComponentType<PageProps>
  return <Page {...props} draft={draft} />
})
