import type { RefObject } from 'react'
import type { AppDispatch } from '@/app/store/state'
import type { RouteName } from '@/core/navigation/routes'
import type { ActionButton } from '@/features/courses/state/button-constants'
import type { BonusArticle, BonusQuiz } from '@/features/courses/state/page-records'
import type { ModuleData, PageDraftContent } from '@/features/courses/state/records'
import type { UserHabitMerged } from '@/features/habits/state/records'
import type { MotivationPicsHandle } from '@/features/statistics/components/motivation/VisualMotivationPicsModalComponent'

/** What a page hands over when it is done. */
export type PageResult = { draft?: PageDraftContent; article?: BonusArticle; quiz?: BonusQuiz }

/** What an action needs to know of the screen on which its button was pressed. */
export type ButtonActionContext = {
  route: { name: RouteName; params?: { isModuleCompleted?: boolean } }
  userHabit: UserHabitMerged
  module?: Pick<ModuleData, 'module_number'>
  /** What was typed for this page before: the person goes on writing there. */
  typedText?: string
  /** The picture to share. */
  file?: string
  appLink?: string
  coreEventParams?: { course_id?: number; course_version?: number }
  /** Lets the person choose a motivation picture, and then opens its screen through the owner. */
  refVisualization?: RefObject<MotivationPicsHandle | null>
  /** Where the settings of the habit say that they were opened. */
  source?: string
  finishOpenJourneyTutorial?: boolean
}

export type ActionOwner = {
  dispatch: AppDispatch
  /** Hears the events of the owner's screen; answers with what ends that. */
  addListener: (event: 'focus', handler: () => void) => () => void
  getRouteParams: () => object | undefined
  /** The action is done. Animate the change when the person never left the owner's screen. */
  callback: (animate: boolean, extra?: PageResult) => unknown
  /** The person came back without finishing. */
  cancelCallback?: () => unknown
  /** An action begins; without arguments: the person came back without finishing. */
  trackEvent?: (action?: ActionButton, extra?: PageResult) => void
  /** The answer that goes onto the motivation picture. */
  getFormTextForMotivation?: () => string | undefined
  handleFocus?: () => void
}
